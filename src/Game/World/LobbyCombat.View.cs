namespace Quenmara;

public sealed partial class LobbyCombat
{
    const uint RegionRankCount = 10;

    /// <summary>The hero and the pet, who stand in the arena.</summary>
    readonly Node heroPreviewNonCanvasElements = new() { Size = Stage.Size, Touchable = false };
    SpineHero playerHero = null!;
    SpinePet pet = null!;

    readonly Label tip = new() { Style = Theme.Outlined(32) with { Font = Font.Bold, OutlineWidth = 0.14f }, Align = TextAlign.Middle, Lines = 1, Place = new(64, 998, 832, 52) };

    public DifficultyButton[] difficultyButtons = [];

    /// <summary>Of the chosen difficulty; the tooltip of a pressed one covers it for a while.</summary>
    WinRewards winRewards = null!;

    ChestStars played = null!, wins = null!;

    readonly Image currentRegionRankImage = new() { Place = new(1002, 710, 108, 108) };
    readonly FillBar regionRankProgressBar = new(
        new Image("Kit/BarBlue") { Slice = Slice.Sideways(16), Place = new(1133, 769, 662, 32) },
        new Label { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(1133, 763, 662, 44) });

    readonly Label pvpTickets = new() { Style = Theme.Outlined(48), Lines = 1 };
    readonly Label pvpTicketsTimer = new() { Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Lines = 1 };
    readonly Row nextTicket = new() { Gap = 8 };

    public readonly Button fightButton = new() { Look = Theme.GoldButton, Place = new(1368, 842, 458, 158), Gap = 36, Breathes = true };
    readonly Label fightButtonText = new() { Style = Theme.Outlined(66), Lines = 1 };
    readonly Label pvpCost = new() { Style = Theme.Outlined(52), Lines = 1 };

    protected override string Title => texts.combatLobbyTitle;
    protected override Button OwnTab => lobbyCombatButton;
    protected override Box PanelPlace => new(952, 190, 912, 872);

    protected override Node[] BuildContent()
    {
        BuildHero();
        difficultyButtons = [.. Enumerable.Range(0, (int)BotPvp.Difficulty.Count).Select(BuildDifficulty)];
        nextTicket.Children = [new Image("UI/Clock") { Size = new(44) }, pvpTicketsTimer];
        fightButton.Pressed = OnFightButton;
        fightButton.Children = [fightButtonText, new Row { Gap = 6, Children = [pvpCost, new Image("UI/CombatToken") { Size = new(96) }] }];
        fightButtonText.Text = texts.combatLobbyFightButton;
        return
        [
            heroPreviewNonCanvasElements,
            Theme.Stretched("Kit/Glass", new(40, 992, 880, 66), 0.8f), tip,

            winRewards = new(texts.combatLobbyDifficultyTooltipHeader) { Position = new(990, 230 + WinRewards.Below) },
            new Node { Position = new(990, 230), Children = difficultyButtons },

            played = new("UI/ChestCommon", texts.combatLobbyPlayedTitle) { Position = new(990, 560) },
            wins = new("UI/ChestUncommon", texts.combatLobbyWinsTitle) { Position = new(1413, 560) },

            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Place = new(990, 704, 836, 120), Alpha = 0.8f },
            currentRegionRankImage,
            new Label { Text = texts.nextRegionRank, Style = Theme.Outlined(32), Lines = 1, Place = new(1126, 712, 680, 46) },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(1124, 760, 680, 50) }, regionRankProgressBar,

            new Image("UI/CombatToken") { Place = new(994, 865, 112, 112) },
            new Column { Place = new(1118, 842, 240, 158), Along = Along.Middle, Across = Across.Start, Children = [pvpTickets, nextTicket] },
            fightButton,
        ];
    }

    void BuildHero()
    {
        playerHero = new(gameManager.resourceManager, gameManager.rules.random) { Feet = new(430, 930), Scale = 1.5f };
        pet = new(gameManager.resourceManager, gameManager.rules.random) { Feet = new(690, 952), Scale = 1.25f };
        heroPreviewNonCanvasElements.Children = [playerHero, pet];
    }

    DifficultyButton BuildDifficulty(int difficulty)
    {
        var button = new DifficultyButton((BotPvp.Difficulty)difficulty, texts);
        button.Pressed = () => OnDifficultyButton(button);
        return button;
    }

    void ShowHero()
    {
        playerHero.Init(false);
        playerHero.SetupSlotsForHero(player);
        pet.Init();
        pet.SelectPet(player.pet);
    }

    void ShowDifficulties()
    {
        foreach (var button in difficultyButtons)
        {
            button.Init(activeAnimations, gameManager.audioManager, forceShowingTooltipForInteractableButton: true);
            button.ShowRewards(player);
        }
        UpdateDifficultyIcons();
    }

    void UpdateDifficultyIcons()
    {
        foreach (var button in difficultyButtons) button.ShowState(player);
        winRewards.PointsAt = difficultyButtons[(int)pvpInfo.currentDifficulty].Middle;
        winRewards.Show(player, pvpInfo.currentDifficulty);
    }

    void ShowRegionRank()
    {
        uint rank = player.ranking.GetRegionRank(DateUtil.DateTimeToDaysExcludingMidnightTicks(Now), out uint progress);
        uint level = Math.Max(rank, 1) - 1; // nobody has a rank before the day's first point
        currentRegionRankImage.PictureName = $"UI/WaxSeal{level + 1}";
        regionRankProgressBar.Init(progress, 100, currentValuePostfix: "%", constantTimeToFillMaxValue: true);
        regionRankProgressBar.AddFixedLevels(level, RegionRankCount, currentValueForMaxLevel: "100%");
    }
}
