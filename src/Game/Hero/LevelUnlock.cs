/*
 * Draws one card of the level overview, all of it in the constructor. The config's type picks a
 * row of the looks table, which gives the card's background and an icon to fall back on. Positions
 * are in units of an unscaled card and go through At. LevelUnlocksBar makes these cards, and pads
 * a short row with empty ones by passing a null config.
 */
using System.Collections.Immutable;
using Type = Quenmara.LevelUnlockManager.LevelUnlockConfig.Type;

namespace Quenmara;

/// <summary>Something that a level opens: a picture on a card of its kind, and what it is.</summary>
public sealed class LevelUnlock : Node
{
    /// <summary>
    /// The number of a member ends up in the picture's name: Red loads UI2/LevelUnlock0, Blue
    /// UI2/LevelUnlock4. Reordering them swaps the backgrounds.
    /// </summary>
    enum Card : byte { Red, Purple, Yellow, Green, Blue }

    readonly record struct Look(Type Type, Card Card, string Icon);

    /// <summary>
    /// Unscaled; LevelUnlocksBar multiplies them by its own scale to size its view and to count the
    /// cards that fit.
    /// </summary>
    public const float CardWidth = 160, CardHeight = 200;

    /// <summary>Bonuses and ultimates have an icon each.</summary>
    static readonly ImmutableArray<Look> looks =
    [
        new(Type.CityHall, Card.Yellow, "UI2/QuestsIcon20"),
        new(Type.Market, Card.Yellow, "UI2/QuestsIcon20"),
        new(Type.Laboratory, Card.Yellow, "UI2/QuestsIcon20"),
        new(Type.WarRoom, Card.Yellow, "UI2/QuestsIcon20"),
        new(Type.GemMine, Card.Yellow, "UI2/QuestsIcon20"),
        new(Type.Skin, Card.Purple, "UI/HeroProfileSets"),
        new(Type.Cooldown, Card.Red, "UI/HeroProfileSkillsFireActiveCooldown"),
        new(Type.MediumDifficulty, Card.Blue, "UI/LobbyCombatIcon"),
        new(Type.HardDifficulty, Card.Blue, "UI/LobbyCombatIcon"),
        new(Type.CriticalChance, Card.Purple, "UI/CriticalChance"),
        new(Type.CriticalDamage, Card.Purple, "UI/CriticalDamage"),
        new(Type.AmuletSlot, Card.Green, "UI/AmuletSlot"),
        new(Type.RingSlot, Card.Green, "UI/RingSlot"),
        new(Type.CrystalSlot, Card.Green, "UI/CrystalSlot"),
        new(Type.BonusReward, Card.Purple, ""),
        new(Type.Ultimate, Card.Purple, ""),
    ];

    /// <summary>Without a config it is an empty place.</summary>
    public LevelUnlock(LanguageManager texts, LevelUnlockManager.LevelUnlockConfig? config, float scale)
    {
        Size = new(CardWidth * scale, CardHeight * scale);
        if (config == null)
        {
            Add(new Image("UI2/LevelUnlockEmpty") { Fills = true });
            return;
        }
        // The lookup goes by position, not by the Type in the row, so the rows must keep the order
        // of the enum's values; a type past the last row throws.
        var look = looks[(int)config.type];
        Children =
        [
            new Image($"UI2/LevelUnlock{(int)look.Card}") { Fills = true },
            new Image(config.icon == "" ? look.Icon : $"UI/{config.icon}") { Place = At(32, 32, 96, 96) },
            new Label(config.GetDescription(texts))
            {
                Style = Theme.Outlined(22 * scale) with { Font = Font.Bold, OutlineWidth = 0.14f }, Align = TextAlign.Middle, Lines = 2, Place = At(16, 145, 128, 44),
            },
        ];
        if (config.type == Type.Cooldown) Add(new Label(config.value) { Style = Theme.Outlined(44 * scale), Align = TextAlign.Middle, Lines = 1, Place = At(32, 84, 96, 56) });

        // At scale 1.3 the icon's 32, 32, 96, 96 becomes 41.6, 41.6, 124.8, 124.8.
        Box At(float x, float y, float width, float height) => new(x * scale, y * scale, width * scale, height * scale);
    }
}
