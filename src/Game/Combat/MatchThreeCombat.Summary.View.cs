/*
 * Builds the panel that shows the result of a combat and fills it for each one. BuildSummary puts
 * the nodes together; PrepareSummary has the large pictures made while the combat is still ending;
 * ShowSummary then takes the CombatRewards and fills in the result, either the story or the duel
 * half, the reward lines, the rift team and the ways out. The nodes are fields used again for each
 * combat, so the Show methods must set whatever an earlier combat may have left different. Bars
 * and fades are started from the values before the combat and joined, so that others can wait for
 * them.
 */
using SkiaSharp;

namespace Quenmara;

public sealed partial class MatchThreeCombat
{
    const float DisabledChestAlpha = 0.5f;
    const uint RegionRankCount = 10;

    static readonly SKColor victoryLight = new(0xFF, 0xE9, 0xA0), defeatLight = new(0xA9, 0x9B, 0xE8);
    static readonly SKColor victoryOutline = new(0x3E, 0x08, 0x18), defeatOutline = new(0x1A, 0x14, 0x38);

    /// <summary>
    /// Shared by BuildSummary and PrepareSummary, so that the panel made ahead has the size of the
    /// one shown.
    /// </summary>
    static readonly Box panelPlace = new(320, 402, 1280, 560);

    /// <summary>Lies over everything else; hidden during the combat.</summary>
    readonly Node resultSummaryPanel = new() { Size = Stage.Size, Active = false };

    readonly Image summaryScenery = new() { Size = Stage.Size };
    readonly Rays rays = new() { Place = new(960, 210, 0, 0) };
    readonly Image combatResultIcon = new() { Place = new(620, 8, 680, 476) };
    readonly Label combatResultText = new() { Align = TextAlign.Middle, Lines = 1, Place = new(740, 340, 440, 92) };

    readonly Button exitButton = new() { Look = Theme.GoldButton, Size = new(380, 100), Breathes = true };
    readonly Label exitButtonText = new() { Style = Theme.Outlined(46), Lines = 1 };
    readonly Button skipRiftButton = new() { Look = Theme.BlueButton, Size = new(380, 100) };
    readonly Label skipRiftButtonText = new() { Style = Theme.Outlined(46), Lines = 1 };

    /// <summary>The tutorial's hand at the way out.</summary>
    readonly Image exitPointer = new("Combat/Hand") { Place = new(1060, 1000, 120, 120), Touchable = false };

    // A combat of the story: the hero's level.
    readonly Node storySummary = new();
    readonly Node levelBadge = new() { Size = new(170) };
    readonly Image heroLevelImage = new() { Fills = true };
    readonly Label level = new() { Style = Theme.Outlined(58), Align = TextAlign.Middle, Lines = 1, Place = new(0, 0, 110, 84) };
    readonly Fade levelAlpha = new() { Place = new(30, 42, 110, 84) };
    /// <summary>
    /// Two beats, to 1.5 and then 1.2 times the size. The track begins and ends at 1, which leaves
    /// the number as large as it was.
    /// </summary>
    readonly ClipPlayer levelAnimator = new(new Clip("TextBlink", 0.9f, ClipEnd.Rest)
    {
        Tracks = [new(Channel.Scale, [new(0, 1), new(0.2f, 1.5f), new(0.45f, 1), new(0.65f, 1.2f), new(0.9f, 1)])],
    });
    readonly Node xpRewardPanel = new();
    readonly Label xpGainedText = new() { Style = Theme.Outlined(46) with { Colour = Theme.Gold }, Lines = 1, Place = new(676, 512, 232, 72) };
    readonly FillBar levelUpFillbar = SummaryBar("Kit/BarGold", new(593, 599, 307, 39));
    readonly Node levelUpChestPanel = new();
    readonly Fade levelUpChestAlpha = new();
    readonly Node levelUpShine = new();
    readonly Image levelUpChest = new() { Place = new(571, 676, 170, 170) };
    readonly Label levelUpChestText = new() { Style = Theme.Outlined(38), Align = TextAlign.Middle, Lines = 1, Place = new(436, 846, 440, 56) };

    // A duel: victory points, the region's rank, and two chests that fill.
    readonly Node pvpSummary = new();
    readonly Label vpGainedText = new() { Style = Theme.Outlined(46), Lines = 1, Place = new(486, 514, 190, 72) };
    readonly Image currentRegionRankImage = new() { Place = new(394, 600, 104, 104) };
    readonly Label nextRegionRank = new() { Style = Theme.Outlined(30), Lines = 1, Place = new(512, 606, 398, 44) };
    readonly FillBar regionRankProgressBar = SummaryBar("Kit/BarBlue", new(515, 659, 386, 32));
    readonly CombatSummaryChest playedChest = new("UI/ChestCommon") { Position = new(392, 718) };
    readonly CombatSummaryChest winsChest = new("UI/ChestUncommon") { Position = new(662, 718) };

    /// <summary>
    /// Belongs to neither half of the summary: ShowStory and ShowPvp each place it, fill it and
    /// decide whether it is seen.
    /// </summary>
    readonly Node staminaRewardPanel = new() { Size = new(220, 78) };
    readonly Label staminaText = new() { Style = Theme.Outlined(46), Lines = 1, Place = new(92, 2, 128, 72) };

    readonly Column rewardsPanel = new() { Gap = 8, Across = Across.Stretch };
    readonly ScrollView rewardsView = new() { Place = new(978, 516, 528, 376) };

    /// <summary>The team of a won rift combat, beside the panel.</summary>
    readonly Node combatSummaryMinionsPanel = new() { Place = new(44, 392, 252, 580) };
    /// <summary>
    /// One slot for each minion a hand can hold, made once and filled by ShowRiftTeam.
    /// </summary>
    readonly CombatSummaryMinion[] combatSummaryMinions = [.. Enumerable.Range(0, (int)MinionInfo.HandMinionCount).Select(_ => new CombatSummaryMinion())];

    /// <summary>
    /// The label reaches 6 above and 6 below the bar, so its text keeps the bar's middle but has
    /// more height: a bar at 599, 39 high, gets a label at 593, 51 high.
    /// </summary>
    static FillBar SummaryBar(string pictureName, Box place) => new(
        new Image(pictureName) { Slice = Slice.Sideways(16), Place = place },
        new Label { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = place with { Y = place.Y - 6, Height = place.Height + 12 } });

    /// <summary>
    /// Has to run once, before the first ShowSummary; a second call would add another Breathing to
    /// exitPointer.
    /// </summary>
    void BuildSummary()
    {
        exitButton.Pressed = OnExitButton;
        exitButton.Children = [exitButtonText];
        skipRiftButton.Pressed = OnSkipRiftButton;
        skipRiftButton.Children = [skipRiftButtonText];
        exitPointer.Add(new Breathing());
        rewardsView.Content = rewardsPanel;
        staminaRewardPanel.Children = [new Image("UI/Stamina") { Size = new(78) }, staminaText];
        combatSummaryMinionsPanel.Children =
        [
            new Image("Kit/Glass") { Slice = Slice.All(32), Fills = true },
            new Column { Place = new(16, 14, 220, 552), Gap = 8, Children = combatSummaryMinions },
        ];
        BuildStorySummary();
        BuildPvpSummary();
        // The list runs from back to front: scenery and veil, then the panel with its contents, at
        // last the pointer. The story and duel halves lie in the same inset, which works because
        // ShowSummary activates just one of them.
        resultSummaryPanel.Children =
        [
            new Kept { Size = Stage.Size, Children = [summaryScenery, new Image("Combat/SummaryVeil") { Size = Stage.Size, Solid = true }] },
            rays,
            Theme.Panel(panelPlace),
            combatResultIcon, combatResultText,
            Theme.Stretched("Kit/Inset", new(376, 500, 560, 408)), storySummary, pvpSummary, staminaRewardPanel,
            Theme.Stretched("Kit/Inset", new(962, 500, 582, 408)), rewardsView, new ScrollBar(rewardsView) { Place = new(1510, 520, 24, 368) },
            combatSummaryMinionsPanel,
            new Row { Place = new(320, 966, 1280, 100), Gap = 40, Along = Along.Middle, Children = [skipRiftButton, exitButton] }, exitPointer,
        ];
    }

    void BuildStorySummary()
    {
        // The fade holds the number alone, so that the badge's picture stays when the number
        // disappears.
        levelAlpha.Children = [level, levelAnimator];
        levelBadge.Children = [heroLevelImage, levelAlpha];
        xpRewardPanel.Children =
        [
            new Image("Combat/Experience") { Place = new(586, 508, 76, 76) }, xpGainedText,
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(582, 588, 328, 60) }, levelUpFillbar,
        ];
        levelUpShine.Children =
        [
            new Image("Kit/Halo") { Place = new(530, 650, 252, 252) },
            new Sparkle(530, 690, 56), new Sparkle(740, 676, 66), new Sparkle(748, 802, 48), new Sparkle(514, 810, 42),
        ];
        // Shine and chest fade together; the text beneath is outside and stays readable while the
        // chest is dim.
        levelUpChestAlpha.Children = [levelUpShine, levelUpChest];
        levelUpChestPanel.Children = [levelUpChestAlpha, levelUpChestText];
        storySummary.Children = [levelBadge, xpRewardPanel, levelUpChestPanel];
    }

    void BuildPvpSummary() => pvpSummary.Children =
    [
        new Image("UI/VictoryPointsIcon") { Place = new(398, 514, 76, 76) }, vpGainedText,
        currentRegionRankImage, nextRegionRank,
        new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(506, 650, 404, 50) }, regionRankProgressBar,
        playedChest, winsChest,
    ];

    /// <summary>While the last ones fall, the large pictures are made.</summary>
    void PrepareSummary()
    {
        var panel = Theme.Panel(panelPlace);
        panel.Patient = true;
        // The same pictures and sizes as in the summary, marked Patient. No rewards are at hand
        // here, so the outcome is read from the health left: anything above 0 picks the victory
        // picture.
        wings.Children =
        [
            new Image("Combat/SummaryVeil") { Size = Stage.Size, Patient = true },
            new Image(ResultPicture(combatManager.currentHealthPoints > 0)) { Size = combatResultIcon.Size, Patient = true },
            panel,
        ];
    }

    static string ResultPicture(bool isWinner) => isWinner ? "Combat/ResultVictory" : "Combat/ResultDefeat";

    // ---- one combat's

    void ShowSummary(CombatRewards rewards)
    {
        mainScreen.Active = symbolDrawingScreen.Active = false;
        // Takes over what SetupSymbolDrawing chose, so a classic combat keeps its own background
        // and a combat of spells the spell scenery.
        summaryScenery.PictureName = drawingScenery.PictureName;
        ShowResult(rewards);
        storySummary.Active = rewards.isStory;
        pvpSummary.Active = !rewards.isStory;
        if (rewards.isStory) ShowStory(rewards);
        else ShowPvp(rewards);
        ShowRewardLines(rewards);
        ShowRiftTeam(rewards);
        ShowExits(rewards);
        // Shown only when all parts are filled, so that nothing of an earlier combat can be seen;
        // the icon arrives after that.
        resultSummaryPanel.Active = true;
        combatResultIcon.Arrive();
    }

    void ShowResult(CombatRewards rewards)
    {
        // The enum's number is the index, so texts.combatResult has to keep the order of
        // CombatResult.
        int result = rewards.isWinner ? (int)CombatManager.CombatResult.Win : (int)CombatManager.CombatResult.Lost;
        combatResultText.Text = texts.combatResult[result];
        combatResultText.Style = Theme.Outlined(62) with { Outline = rewards.isWinner ? victoryOutline : defeatOutline };
        combatResultIcon.PictureName = ResultPicture(rewards.isWinner);
        rays.Colour = rewards.isWinner ? victoryLight : defeatLight;
    }

    void ShowStory(CombatRewards rewards)
    {
        level.Text = $"{rewards.levelBefore}";
        // An earlier level-up has left the fade at 0. This stands before the return below because
        // the number is shown at the top level too.
        levelAlpha.Init(1, 1);
        // Whole-number division: if a picture served 5 levels, 10 to 14 would share picture 2.
        heroLevelImage.PictureName = $"UI/Level{rewards.levelBefore / ResourceManager.LevelsPerLevelImage}";
        // Null means that the combat had no stamina cost to show; the text is then empty and the
        // panel hidden.
        staminaRewardPanel.Active = rewards.staminaCost != null;
        staminaRewardPanel.Position = new(396, 700);
        staminaText.Text = $"{rewards.staminaCost}";
        bool isAtTop = rewards.levelBefore >= Experience.MaxLevel; // nothing is left to earn: the badge has the panel to itself
        // Alone, the badge moves to the middle of the left inset: 571 + 170 / 2 is 656, as is 376
        // + 560 / 2.
        levelBadge.Position = isAtTop ? new(571, 615) : new(396, 512);
        levelBadge.Scale = isAtTop ? 1.9f : 1;
        xpRewardPanel.Active = levelUpChestPanel.Active = !isAtTop;
        // The bar and the chest are hidden now, and starting their animations would only make
        // others wait for them.
        if (isAtTop) return;

        xpGainedText.Text = NumberUtil.NumberWithSeparator(rewards.xpGained);
        // Progress is a fraction and the bar counts whole per cents, cut off and not rounded:
        // 0.257 becomes 25.
        levelUpFillbar.Init((uint)(rewards.levelProgressBefore * 100), 100, new() { CurrentValuePostfix = "%", TimeToFill = 1 });
        levelUpChest.PictureName = $"UI/Chest{rewards.levelUpChestType}";
        levelUpChestText.Text = texts.levelUpChest;
        // Dim at first, also after a combat that left it bright; only a level-up below raises it
        // to 1.
        levelUpChestAlpha.Init(DisabledChestAlpha, 1);
        levelUpShine.Active = rewards.isLevelUp;
        // Init has set the bar to the progress before the combat, so this makes it move to the
        // progress after.
        levelUpFillbar.SetValue((uint)(rewards.levelProgressAfter * 100), 0);
        levelUpFillbar.Join();
        if (!rewards.isLevelUp) return;
        levelUpChestAlpha.SetAlpha(1);
        // The old number fades out while the chest lights up. Both are joined like the bar, so
        // that IsJoined tells when they are done.
        levelAlpha.SetAlpha(0);
        levelUpChestAlpha.Join();
        levelAlpha.Join();
    }

    void ShowPvp(CombatRewards rewards)
    {
        vpGainedText.Text = $"{rewards.vpGained}";
        // Said outright, as a story combat without a cost may have hidden it.
        staminaRewardPanel.Active = true;
        staminaRewardPanel.Position = new(690, 512);
        staminaText.Text = $"{rewards.staminaGained}";
        nextRegionRank.Text = texts.nextRegionRank;
        ShowRegionRank(rewards);
        // Both chests get the count before this combat and whether it adds to it: the first goes
        // by isGained, the second by a victory.
        playedChest.Show(texts.playedChest, rewards.combatsBefore, rewards.isGained, rewards.isCombatChestGained);
        winsChest.Show(texts.winsChest, rewards.winsBefore, rewards.isWinner, rewards.isWinChestGained);
    }

    void ShowRegionRank(CombatRewards rewards)
    {
        // Ranks count from 1 and the bar's levels from 0. Ranks 0 and 1 both give level 0, and
        // rank 4 gives 3; without Max a rank of 0 would wrap round to a huge number.
        var (before, after) = (LevelOf(rewards.regionRankBefore.rank), LevelOf(rewards.regionRankAfter.rank));
        // The first seal is set by hand, as the bar reports only changes of level from here on.
        OnRegionRankLevelChange(before);
        regionRankProgressBar.Init(rewards.regionRankBefore.progress, 100, new()
        {
            CurrentValuePostfix = "%", TimeToFill = 2, MinTimeToFill = 0.5f, ConstantTimeToFillMaxValue = true,
        });
        regionRankProgressBar.AddFixedLevels(before, RegionRankCount, OnRegionRankLevelChange, "100%");
        // Going from rank 3 at 80 to rank 4 at 10, the bar starts at 80 on level 2 and ends at 10
        // on level 3; the callback changes the seal on the way.
        regionRankProgressBar.SetValue(rewards.regionRankAfter.progress, after);
        regionRankProgressBar.Join();

        static uint LevelOf(uint rank) => Math.Max(rank, 1) - 1; // nobody has a rank before the day's first point
    }

    /// <summary>
    /// Turns the level back into a rank: level 3 shows WaxSeal4.
    /// </summary>
    void OnRegionRankLevelChange(uint rankLevel) => currentRegionRankImage.PictureName = $"UI/WaxSeal{rankLevel + 1}";

    void ShowRewardLines(CombatRewards rewards)
    {
        // Drops the lines of the combat before; the new ones are made from nothing each time.
        rewardsPanel.Children = [];
        foreach (var (place, line) in rewards.lines.Index())
        {
            var reward = new CombatSummaryReward();
            reward.Init(gameManager, line);
            // The place in the list, from 0, is passed on so that lines can differ in how they
            // appear.
            reward.Appear(place);
            rewardsPanel.Add(reward);
        }
        // The player may have scrolled the last list, and the view is the same one.
        rewardsView.Offset = 0;
    }

    void ShowRiftTeam(CombatRewards rewards)
    {
        // Set for each combat, so that a team shown earlier disappears again. All three conditions
        // are needed: a lost rift or a rift of spells shows no team.
        combatSummaryMinionsPanel.Active = rewards.isRift && rewards.isClassic && rewards.isWinner;
        if (!combatSummaryMinionsPanel.Active) return;
        var team = gameManager.playerManager.player.minionInfo.GetHandCards(forRifts: true);
        // Slots are filled from the end: with 4 slots the first card goes into the last one, at
        // the foot of the column. Zip stops at the shorter side, so neither list is read past its
        // end.
        foreach (var (card, shown) in team.Zip(combatSummaryMinions.Reverse())) shown.Init(gameManager, card, rewards.tiredCards.Contains(card));
    }

    void ShowExits(CombatRewards rewards)
    {
        exitButtonText.Text = texts.exitCombat;
        skipRiftButtonText.Text = texts.skipRiftButton;
        // Button and pointer exclude each other: when the tutorial points at the way out, the hand
        // is shown and this button is not.
        exitButton.Active = !rewards.isExitPointed;
        exitPointer.Active = rewards.isExitPointed;
        // The same buttons serve each combat, so both must be ready to be pressed again, whatever
        // the last one left.
        exitButton.Enabled = skipRiftButton.Enabled = true;
        // Skipping is offered only after a lost rift, and not before the tutorial is completed.
        skipRiftButton.Active = rewards.isRift && !rewards.isWinner && advisorManager.IsTutorialCompleted();
    }
}
