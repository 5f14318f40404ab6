namespace Quenmara;

public sealed partial class MatchThreeCombat
{
    const float TimeToFillProgressBar = 1.2f;

    /// <summary>The advisor points at pieces on it.</summary>
    public readonly BoardGrid grid;

    /// <summary>The scenery. While a spell is drawn it makes way for the one behind it.</summary>
    readonly Image background = new("Combat/BackgroundForest") { Size = Stage.Size, Solid = true };

    /// <summary>All of the board and the minions; hidden while a spell is drawn.</summary>
    readonly Node mainScreen = new() { Size = Stage.Size };

    readonly Blocker raycastBlocker = new() { Active = false };
    readonly FillBar spawnProgressBar;
    readonly Label spawnProgressText = new() { Style = Theme.Outlined(31), Place = new(98, 196, 360, 46) };

    public MatchThreeCombat()
    {
        grid = new() { Position = new(24, 264), AllowsDrag = () => matchThreeCombatSceneState == MatchThreeCombatSceneState.PlayerInput, Landed = OnPieceLanded };
        spawnProgressBar = new(
            new Image("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(72, 198, 704, 42) },
            new Label { Style = Theme.Outlined(36) with { Colour = Theme.Gold }, Align = TextAlign.Right, Place = new(560, 194, 190, 50) });
    }

    protected override void Build()
    {
        spawnProgressText.Text = texts.spawnProgress;
        mainScreen.Children =
        [
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(60, 186, 728, 66) },
            spawnProgressBar, spawnProgressText,
            grid,
            raycastBlocker,
        ];
        BuildSymbolDrawing();
        BuildSummary();
        Children = [symbolDrawingBackground, background, mainScreen, symbolDrawingScreen, symbolDrawingTransition, resultSummaryPanel];
    }
}
