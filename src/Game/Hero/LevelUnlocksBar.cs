namespace Quenmara;

/// <summary>All that one level opens, side by side; a long row scrolls.</summary>
public sealed class LevelUnlocksBar : Node
{
    /// <summary>Little enough for the next card to peep out, so that a player scrolls.</summary>
    const float Edge = 8;

    readonly LanguageManager texts;
    readonly Label level;
    readonly ScrollView unlocks;
    readonly Row row;
    readonly float scale;

    /// <summary>The present level has larger cards than those to come.</summary>
    public LevelUnlocksBar(LanguageManager texts, Box place, bool isPresent)
    {
        this.texts = texts;
        scale = isPresent ? 1.3f : 0.98f;
        float letters = isPresent ? 44 : 33, left = isPresent ? 28 : 24, top = isPresent ? 72 : 54;
        Place = place;
        Children =
        [
            new Image(isPresent ? "Kit/RowDone" : "Kit/Inset") { Slice = Slice.All(32), Fills = true },
            level = new() { Style = Theme.Outlined(letters), Lines = 1, Place = new(left + 4, top - letters * 1.32f, 400, letters * 1.3f) },
            unlocks = new()
            {
                Sideways = true, Place = new(left, top, place.Width - left - Edge, LevelUnlock.CardHeight * scale),
                Content = row = new() { Gap = isPresent ? 35 : 9 },
            },
        ];
    }

    /// <summary>A last bar may have no level left to tell of.</summary>
    public void Show(IGrouping<uint, LevelUnlockManager.LevelUnlockConfig>? configs)
    {
        level.Text = configs == null ? "" : string.Format(texts.levelUnlockLevelText, configs.Key);
        List<LevelUnlock> cards = [.. (configs ?? Enumerable.Empty<LevelUnlockManager.LevelUnlockConfig>()).Select(config => new LevelUnlock(texts, config, scale))];
        while (cards.Count < UsualCount) cards.Add(new(texts, null, scale));
        row.Children = cards;
        unlocks.Offset = 0;
    }

    /// <summary>As many as are in view.</summary>
    int UsualCount => (int)((unlocks.Width + row.Gap) / (LevelUnlock.CardWidth * scale + row.Gap));
}
