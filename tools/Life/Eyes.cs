using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What a person sees on the screen, and could press.</summary>
public sealed class Eyes(Stage stage)
{
    static readonly Box screen = new(0, 0, Stage.Size.X, Stage.Size.Y);

    /// <summary>The node and all that it holds, but for what is hidden.</summary>
    public static List<Node> Visible(Node node)
    {
        var found = new List<Node>();
        Collect(node, found);
        return found;
    }

    static void Collect(Node node, List<Node> found)
    {
        if (!node.Active || node.Alpha <= 0) return;
        found.Add(node);
        for (int i = 0; i < node.Children.Count; i++) Collect(node.Children[i], found);
    }

    /// <summary>All of one kind, from the back to the front.</summary>
    public IEnumerable<T> See<T>() where T : Node => Visible(stage.root).OfType<T>();

    /// <summary>What a node is, and what it says.</summary>
    public static string Describe(Node node) => string.Join(' ', Visible(node).OfType<Label>().Select(label => $"'{label.Text}'").Prepend(node.GetType().Name));

    /// <summary>The uppermost of such buttons that can be pressed now; what a veil covers is out of reach.</summary>
    public Button? FindButton(Func<Button, bool> isWanted) => See<Button>().LastOrDefault(button => isWanted(button) && MayPress(button));

    public bool MayPress(Button button) => button.Enabled && button.ActiveInTree && PointOf(button) != null;

    /// <summary>Where a press reaches the node: in its middle, if that can be, or anywhere else.</summary>
    public Vector2? PointOf(Node node)
    {
        const int Steps = 8;
        foreach (var share in Enumerable.Range(0, Steps * Steps).Select(i => new Vector2(i % Steps + 0.5f, i / Steps + 0.5f) / Steps).Prepend(new(0.5f)))
            if (node.ToStage(node.Size * share) is var point && screen.Contains(point) && IsUnder(node, point)) return point;
        return null;
    }

    /// <summary>Whether a press at that point is the node's.</summary>
    bool IsUnder(Node node, Vector2 point)
    {
        for (var hit = stage.pointer.Hit(point); hit != null; hit = hit.Parent) if (hit == node) return true;
        return false;
    }
}
