namespace Quenmara;

/// <summary>What the lobby of duels shows. Only what changes has a name.</summary>
public sealed class LobbyCombatView : Node
{
    public readonly SpineHero hero;
    public readonly SpinePet pet;
    public readonly Label tip, tickets, countdown, fightText, cost;
    public readonly Row nextTicket;
    public readonly DifficultyButton[] difficulties;
    public readonly WinRewards rewards;
    public readonly ChestStars played, wins;
    public readonly Image rank;
    public readonly FillBar rankProgress;
    public readonly Button fight;

    public LobbyCombatView(LanguageManager texts, ResourceManager resources, RandomUtil random, Action<DifficultyButton> onDifficulty, Action onFight)
    {
        Size = Stage.Size;
        Children =
        [
            new Node
            {
                Size = Stage.Size, Touchable = false,
                Children = [hero = new(resources, random) { Feet = new(430, 930), Scale = 1.5f }, pet = new(resources, random) { Feet = new(690, 952), Scale = 1.25f }],
            },
            Theme.Stretched("Kit/Glass", new(40, 992, 880, 66), 0.8f),
            tip = new() { Style = Theme.Outlined(32) with { Font = Font.Bold, OutlineWidth = 0.14f }, Align = TextAlign.Middle, Lines = 1, Place = new(64, 998, 832, 52) },

            rewards = new(texts.combatLobbyDifficultyTooltipHeader) { Position = new(990, 230 + WinRewards.Below) },
            new Node { Position = new(990, 230), Children = difficulties = [.. DifficultyButton.All(texts, onDifficulty)] },

            played = new("UI/ChestCommon", texts.combatLobbyPlayedTitle) { Position = new(990, 560) },
            wins = new("UI/ChestUncommon", texts.combatLobbyWinsTitle) { Position = new(1413, 560) },

            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Place = new(990, 704, 836, 120), Alpha = 0.8f },
            rank = new() { Place = new(1002, 710, 108, 108) },
            new Label { Text = texts.nextRegionRank, Style = Theme.Outlined(32), Lines = 1, Place = new(1126, 712, 680, 46) },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(1124, 760, 680, 50) },
            rankProgress = new(
                new Image("Kit/BarBlue") { Slice = Slice.Sideways(16), Place = new(1133, 769, 662, 32) },
                new Label { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(1133, 763, 662, 44) }),

            new Image("UI/CombatToken") { Place = new(994, 865, 112, 112) },
            new Column
            {
                Place = new(1118, 842, 240, 158), Along = Along.Middle, Across = Across.Start,
                Children =
                [
                    tickets = new() { Style = Theme.Outlined(48), Lines = 1 },
                    nextTicket = new()
                    {
                        Gap = 8, Children = [new Image("UI/Clock") { Size = new(44) }, countdown = new() { Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Lines = 1 }],
                    },
                ],
            },
            fight = new()
            {
                Look = Theme.GoldButton, Place = new(1368, 842, 458, 158), Gap = 36, Breathes = true, Pressed = onFight,
                Children =
                [
                    fightText = new(texts.combatLobbyFightButton) { Style = Theme.Outlined(66), Lines = 1 },
                    new Row { Gap = 6, Children = [cost = new() { Style = Theme.Outlined(52), Lines = 1 }, new Image("UI/CombatToken") { Size = new(96) }] },
                ],
            },
        ];
    }

    public void ShowHero(Player player)
    {
        hero.Init(false);
        hero.SetupSlotsForHero(player);
        pet.Init();
        pet.SelectPet(player.pet);
    }

    public void ShowChosen(Player player)
    {
        var chosen = player.pvpInfo.currentDifficulty;
        foreach (var button in difficulties) button.ShowState(player);
        rewards.PointsAt = difficulties[(int)chosen].Middle;
        rewards.Show(player, chosen);
    }

    public void ShowRegionRank(uint regionRank, uint progress)
    {
        uint level = Math.Max(regionRank, 1) - 1; // nobody has a rank before the day's first point
        rank.PictureName = $"UI/WaxSeal{level + 1}";
        rankProgress.Init(progress, 100, new() { CurrentValuePostfix = "%", ConstantTimeToFillMaxValue = true });
        rankProgress.AddFixedLevels(level, Region.MaxRank, currentValueForMaxLevel: "100%");
    }
}
