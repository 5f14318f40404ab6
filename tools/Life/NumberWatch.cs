using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Looks at every number on the screen, frame by frame: one that changes and at once goes back has jumped.</summary>
sealed class NumberWatch(Stage stage)
{
    const double SecondsToGoBack = 0.8, SecondsBetweenLooks = 0.5;

    /// <summary>What a label showed before its present text, and since when it shows that.</summary>
    sealed class Reading
    {
        public string before = "", present = "";
        public double since;
    }

    Dictionary<Label, Reading> readings = [];
    double lookedAround = double.NegativeInfinity;

    Vector2 pointer;

    /// <summary>Something was pressed: what changes now has its reason.</summary>
    public void Forget() => readings = [];

    /// <summary>After every frame. Tells of each jump.</summary>
    public IEnumerable<string> Watch()
    {
        double now = stage.time.Now;
        if (stage.pointer.Position != pointer) Forget();
        if (stage.pointer.Position != pointer || now - lookedAround > SecondsBetweenLooks) LookAround(now);
        foreach (var (label, reading) in readings)
        {
            if (!label.ActiveInTree || label.Text == reading.present) continue;
            if (label.Text == reading.before && now - reading.since < SecondsToGoBack)
                yield return $"{WhereIs(label)} shows {reading.before}, then {reading.present}, then {reading.before} again";
            (reading.before, reading.present, reading.since) = (reading.present, label.Text, now);
        }
    }

    static string WhereIs(Node node) => node.Parent is null or Scene ? "" : $"{WhereIs(node.Parent)} {node.Parent.GetType().Name}";

    void LookAround(double now)
    {
        (lookedAround, pointer) = (now, stage.pointer.Position);
        readings = Eyes.Visible(stage.root).OfType<Label>().Where(label => label.Text.Any(char.IsAsciiDigit))
            .ToDictionary(label => label, label => readings.GetValueOrDefault(label) ?? new() { present = label.Text, since = now });
    }
}
