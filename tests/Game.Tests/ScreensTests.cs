using System.Numerics;
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>Looks over every screen for what nobody would want to see.</summary>
public sealed class ScreensTests
{
    const float SmallestLetters = 16;

    /// <summary>With a little room for rounding.</summary>
    static readonly Box screenBox = new(-1, -1, Stage.Size.X + 2, Stage.Size.Y + 2);

    readonly List<string> faults = [];
    Rehearsal rehearsal = null!;
    string name = "";
    Node screen = null!;

    [Theory]
    [InlineData("en")]
    [InlineData("pl")]
    public void Texts_fit_buttons_can_be_pressed_and_pictures_exist(string language)
    {
        using (rehearsal = new(language, 192, 108))
        {
            rehearsal.run.log.Received += (message, stackTrace, type) =>
            {
                if (type is LogType.Error or LogType.Exception) faults.Add($"{name}: {message}\n{stackTrace}");
            };
            foreach (string name in Screens.Names) CheckScreen(name);
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    void CheckScreen(string name)
    {
        this.name = name;
        try { screen = Screens.Open(rehearsal.host, rehearsal.run, name); }
        catch (TimeoutException e)
        {
            faults.Add($"{name}: {e.Message}");
            return;
        }
        foreach (var node in Visible(screen))
        {
            if (node is Label label) CheckText(label);
            if (node is Button { Look: { } look }) LookUp(look);
        }
        foreach (var node in WithinReach()) CheckPress(node);
        CheckPictures();
    }

    static IEnumerable<Node> Visible(Node node) =>
        node.Active && node.Alpha > 0 ? node.Children.SelectMany(Visible).Prepend(node) : [];

    /// <summary>Where a node is, and what it says.</summary>
    string Describe(Node node)
    {
        var texts = Visible(node).OfType<Label>().Select(label => $" '{label.Text}'");
        string path = node.GetType().Name;
        for (var parent = node.Parent; parent != null && node != screen && parent != screen; parent = parent.Parent) path = $"{parent.GetType().Name} > {path}";
        return path + string.Concat(texts);
    }

    void CheckText(Label label)
    {
        if (!label.Fits) faults.Add($"{name}: no room for {Describe(label)}");
        else if (label.Text != "" && label.LetterSize < SmallestLetters) faults.Add($"{name}: tiny letters in {Describe(label)}");
    }

    // ---- pictures

    /// <summary>Also those that show only when something happens.</summary>
    void LookUp(ButtonLook look)
    {
        foreach (string? picture in new[] { look.Normal, look.Pressed, look.Disabled ?? "" }) rehearsal.pictures.Find(picture);
    }

    void CheckPictures()
    {
        foreach (string picture in rehearsal.pictures.missing)
        {
            var image = Visible(screen).FirstOrDefault(node => node is Image image && image.PictureName == picture);
            faults.Add($"{name}: no picture is called {picture}{(image == null ? "" : $", for {Describe(image)}")}");
        }
        rehearsal.pictures.missing.Clear();
    }

    // ---- presses

    /// <summary>What can be pressed, but for what lies behind an open panel, whose veil fills the stage.</summary>
    IEnumerable<Node> WithinReach()
    {
        Node[] touchable = [.. Touchable(screen)];
        int veil = Array.FindLastIndex(touchable, node => node.Solid && node.Size == Stage.Size);
        return touchable.Skip(veil + 1).Where(node => node is IPointerHandler && node.Solid);
    }

    static IEnumerable<Node> Touchable(Node node) =>
        node.Active && node.Touchable && node.Alpha > 0 ? node.Children.SelectMany(Touchable).Prepend(node) : [];

    void CheckPress(Node node)
    {
        var box = node.StageBox;
        var list = ListOf(node);
        if (list != null && !list.StageBox.Contains(box.Middle)) return; // scrolled away
        if (list == null && PressedPoints(node).Any(point => !screenBox.Contains(node.ToStage(point))))
            faults.Add($"{name}: outside the screen, at {box.Position}, lies {Describe(node)}");
        else if (Covering(node) is { } other and not Blocker) // which covers on purpose
            faults.Add($"{name}: {Describe(other)} covers {Describe(node)}");
    }

    static ScrollView? ListOf(Node node) => node.Parent is { } parent ? parent as ScrollView ?? ListOf(parent) : null;

    /// <summary>What takes the presses that are meant for a node, if none reaches it.</summary>
    Node? Covering(Node node)
    {
        Node? other = null;
        foreach (var point in PressedPoints(node))
        {
            other = rehearsal.host.stage.pointer.Hit(node.ToStage(point));
            for (var hit = other; hit != null; hit = hit.Parent) if (hit == node) return null;
        }
        return other;
    }

    /// <summary>From edge to edge, wherever a press belongs to the node: some are pressed only on what is painted.</summary>
    static IEnumerable<Vector2> PressedPoints(Node node)
    {
        const int Steps = 10;
        const float Inside = 0.999f;
        for (int i = 0; i <= Steps; i++)
            for (int j = 0; j <= Steps; j++)
                if (node.Size * Inside * new Vector2(i, j) / Steps is var point && node.Covers(point)) yield return point;
    }
}
