namespace Quenmara;

/// <summary>The rules and the state of the one combat that there can be. It is worked out without a picture; whoever shows it listens.</summary>
public sealed partial class CombatManager
{
    public const int LaneCount = 3;
    public const int RowCount = 3;

    /// <summary>Cards that are offered when a minion is due.</summary>
    public const int MinionSelectionCount = 3;

    /// <summary>The share of the score that a lost combat of spells must reach to pay.</summary>
    public const float MinScoreToGainRewardsInPercentage = 80;

    /// <summary>Changes that are to be seen at once. Those of a clash stand in its schedule.</summary>
    public Action<CombatStep>? Show;

    public CombatResult combatResult;

    /// <summary>None while there is no combat.</summary>
    public Player? player;

    public Bot? opponent;
    public CombatTrait[]? combatTraits;

    /// <summary>The story goes on only past this enemy.</summary>
    public bool mandatory;

    /// <summary>By row, then by lane.</summary>
    public readonly CombatField[] combatFields;

    /// <summary>By lane.</summary>
    public readonly CombatOpponentMinion[] combatOpponentMinions;

    public GameRules rules = null!;

    public CombatManager()
    {
        combatFields = [.. Enumerable.Range(0, LaneCount * RowCount).Select(i => new CombatField(this, (uint)i % LaneCount, (uint)i / LaneCount))];
        combatOpponentMinions = [.. Enumerable.Range(0, LaneCount).Select(lane => new CombatOpponentMinion(this, (uint)lane))];
    }

    public void OnStart(GameRules rules) => this.rules = rules;

    public IEnumerable<CombatOpponentMinion> livingOpponents => combatOpponentMinions.Where(lane => lane.minion?.IsAlive() == true);

    public IEnumerable<CombatField> livingFields => combatFields.Where(place => place.minion?.IsAlive() == true);

    public bool IsCombatInProgress() => player != null;

    /// <summary>With board and minions, not with spells alone.</summary>
    public bool IsClassicCombat() => !CombatTrait.IsSymbolDrawingOnly(combatTraits);

    public bool IsStoryCombat() => opponent is not (null or BotPvp);

    public bool IsRiftCombat() => IsStoryCombat() && player!.storyInfo.IsRiftChapter();

    /// <summary>Count for the enemies of the story.</summary>
    public BotPvp.Difficulty GetDifficulty() => opponent is BotPvp bot ? bot.difficulty : BotPvp.Difficulty.Count;

    /// <summary>Which enemy it is, for the server's log.</summary>
    public uint GetCombatUniqueId() =>
        opponent is BotPvp bot ? bot.uniqueId : (rules.storyManager.clickedStoryTile?.storyTileExtension as StoryTileEnemy)?.uniqueId ?? uint.MaxValue;

    /// <summary>What kind a combat is follows from its opponent, not from what was last clicked on the map.</summary>
    public void CreateCombat(Player player, Bot opponent, CombatTrait[]? combatTraits, bool mandatory)
    {
        (this.player, this.opponent, this.combatTraits, this.mandatory) = (player, opponent, combatTraits, mandatory);
        if (opponent is BotPvp) rules.storyManager.clickedStoryTile = null;
        board = null;
        handMinions.Clear();
        (spawnCombatField, ultimateCombatField, playedUltimate) = (null, null, Item.Ultimate.None);
        (currentHealthPoints, currentWave, currentRound, currentRoundForOpponentMinion) = (0, 0, 0, 0);
        (currentMatchThreeScore, currentMatchThreeSwapCounter) = (0, 0);
        Array.Clear(currentMatchThreePieceCounts);
        (currentSymbol, currentSymbolEval, symbolScore, isAutoSpell) = (null, 0, 0, false);
        ResetCounters();
    }

    /// <summary>Only the cards of rifts tire, and all of them must be able to fight.</summary>
    public bool IsFullTeam() =>
        !IsClassicCombat() || !IsRiftCombat() || player!.minionInfo.GetHandCards(forRifts: true).TrueForAll(card => card.GetFitness() > 0);

    /// <summary>Takes what the combat costs, and tells whether there was enough. In the tutorial only a win costs something.</summary>
    public bool PayEntry(DateTime now)
    {
        if (!rules.advisorManager.IsTutorialCompleted()) return true;
        bool isPaid = IsStoryCombat()
            ? PayStamina(now, opponent!.heroLevel, opponent.leader.rankType)
            : player!.pvpInfo.GetTicket(now) > 0 && player.pvpInfo.OnStartCombat();
        if (isPaid) rules.saves.SaveDelayed();
        return isPaid;
    }

    bool PayStamina(DateTime now, uint level, OpponentMinionCard.RankType rankType) =>
        player!.storyInfo.HasStamina(now, StoryInfo.GetStoryCombatCost(level, rankType)) && player.storyInfo.OnStartCombat(level, rankType);

    /// <summary>Lays the board, draws the hand and sets up the first wave.</summary>
    public void StartClassicCombat(IBoardView? view = null)
    {
        LayBoard(view);
        bool useFitness = IsRiftCombat();
        handMinions.Clear();
        handMinions.AddRange(PlayerMinionPool.GetInitialMinions(player!, combatTraits, useFitness));
        Array.Clear(perElementHandMinionCounts);
        // The first combats bring minions that aren't the player's; as many count as he has.
        foreach (var minion in handMinions.Take(player!.minionInfo.GetHandCards(useFitness).Count))
            perElementHandMinionCounts[(int)minion.card.GetDesc().elementType]++;
        currentHealthPoints = player.maxHealthPoints;
        StartFirstRound();
        SetupOpponentMinions();
        SetupCombatFields();
    }

    public void StartSymbolDrawingOnlyCombat() => StartFirstRound();

    public void CleanUp()
    {
        if (IsClassicCombat()) board?.CleanUp();
        board = null;
        (player, opponent) = (null, null);
        DestroyAnimations();
        foreach (var field in combatFields) field.Init(CombatField.Type.Default);
        foreach (var lane in combatOpponentMinions) lane.minion = null;
    }

    public void Play(CombatStep? step)
    {
        if (step != null) Show?.Invoke(step);
    }

    /// <summary>From the front.</summary>
    public IEnumerable<CombatField> GetLane(uint lane) => combatFields.Where(field => field.lane == lane);

    public void HealHero(uint healthPoints)
    {
        uint healed = Math.Min(currentHealthPoints + healthPoints, player!.maxHealthPoints);
        if (healed == currentHealthPoints) return;
        currentHealthPoints = healed;
        Play(new CombatStep.Value(null, CombatStep.Stat.Health, healed));
    }

    void StartFirstRound()
    {
        currentRound = 1;
        startTime = rules.clock.CurrentRealtimeSinceStartup;
        opponent!.isReady = false;
    }

    void LayBoard(IBoardView? view)
    {
        board = new Board(rules.random, view) { tutorialCombat = GetTutorialCombat() };
        if (CombatTrait.HasTrait(combatTraits, CombatTrait.Type.ForbidsSpecificElementFlasks, out uint[]? forbidden))
            board.forbiddenPieceType = (Piece.Type)forbidden[0];
        board.Init(opponent!.predefinedTiles, forceNoActions: true);
    }

    Board.TutorialCombat GetTutorialCombat()
    {
        var advisor = rules.advisorManager;
        if (advisor.IsTutorialCompleted()) return Board.TutorialCombat.None;
        if (!advisor.IsFirstTutorialCombatCompleted()) return Board.TutorialCombat.First;
        if (!advisor.IsSecondTutorialCombatCompleted()) return Board.TutorialCombat.Second;
        return advisor.IsUnguidedPvpCombatCompleted() ? Board.TutorialCombat.SpecialStory : Board.TutorialCombat.UnguidedPvp;
    }

    /// <summary>The opponent's special fields: those that have their place, then the others on any that are left.</summary>
    void SetupCombatFields()
    {
        var given = opponent!.predefinedCombatFields;
        var free = combatFields.Where(field => given?.ContainsKey((field.lane, field.row)) != true).ToArray();
        rules.random.ShuffleArray<CombatField>(free, free.Length);
        foreach (var field in combatFields) field.Init(given?.GetValueOrDefault((field.lane, field.row)) ?? CombatField.Type.Default);
        foreach (var (field, type) in free.Zip(opponent.randomCombatFields ?? [])) field.Init(type);
    }

    void SetupOpponentMinions()
    {
        foreach (var lane in combatOpponentMinions)
        {
            var minion = OpponentMinionPool.GetMinion(opponent!.opponentMinionCards[(int)currentWave][(int)lane.lane], opponent);
            minion.Spawn(boosted: false);
            lane.Init(minion);
        }
    }
}
