using System.Numerics;

namespace Quenmara.Tools;

/// <summary>Traces the symbols of spells, as well as it is told to.</summary>
/// <param name="tremor">How far, on the stage, the hand strays from the line.</param>
public sealed class SpellHand(GameRun run, float tremor = 0)
{
    const float Unit = 330; // of the template, on the stage

    MatchThreeCombat Combat => run.gameManager!.gameSceneManager.matchThreeCombat;

    DrawingCircle Circle => Combat.spell.drawingCircle;

    Symbol? Symbol => run.gameManager!.combatManager.currentSymbol;

    /// <summary>The circle waits for a hand.</summary>
    public bool IsMyTurn =>
        Combat.GetSceneStatus() == Scene.SceneStatus.Showing
        && Circle is { ActiveInTree: true, Touchable: true, Parent.Touchable: true } && Circle.Strokes.Count == 0 && Symbol != null;

    /// <summary>Draws that share of each of the symbol's strokes, all within one frame.</summary>
    public void Trace(float share = 1)
    {
        const float Step = 0.02f;
        var pointer = run.stage.pointer;
        foreach (var stroke in Symbol!.positions)
        {
            Vector2[] points = [.. stroke.Select(p => new Vector2(p.X, -p.Y) * Unit + Circle.ToStage(Circle.Size / 2))];
            float end = (points.Length - 1) * share;
            var hand = points[0];
            pointer.Press(hand);
            for (float at = 0; at < end; at += Step) pointer.Move(hand = Vector2.Lerp(points[(int)at], points[(int)at + 1], at % 1) + Stray(at));
            pointer.Release(hand);
        }
    }

    Vector2 Stray(float at) => new Vector2(MathF.Sin(2.1f * at), MathF.Sin(2.9f * at)) * tremor;
}
