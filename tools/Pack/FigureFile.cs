using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Quenmara.Tools;

/// <summary>A file with many parts of figures: each named group is a picture of its own.</summary>
static partial class FigureFile
{
    /// <summary>Holds every part where it stands in its figure, whose feet are at (0, 0).</summary>
    static readonly SKRect reach = new(-600, -700, 600, 200);

    [GeneratedRegex("""(?<=url\(#|href="#)[^")]+""")]
    private static partial Regex Reference();

    /// <summary>The drawings of a file; none in the place of one that can't be read. A file without named groups is one whole drawing.</summary>
    public static IEnumerable<Drawing?> Record(string set, string file)
    {
        var text = File.ReadAllText(file);
        var root = XDocument.Parse(text).Root!;
        var definitions = root.Descendants(root.Name.Namespace + "defs").Elements().ToDictionary(NameOf);
        var groups = root.Descendants(root.Name.Namespace + "g").Where(group => group.Attribute("id") != null && !definitions.ContainsKey(NameOf(group))).ToArray();
        if (groups.Length == 0) return [Drawing.Whole($"{set}/{Path.GetFileNameWithoutExtension(file)}", text)];
        return groups.Select(group => Drawing.Cropped($"{set}/{NameOf(group)}", Alone(root, group, definitions), reach.Location));
    }

    static string NameOf(XElement element) => element.Attribute("id")!.Value;

    /// <summary>The group as a drawing of its own, with the definitions that it refers to.</summary>
    static string Alone(XElement root, XElement group, Dictionary<string, XElement> definitions)
    {
        var needed = new HashSet<XElement>();
        Collect(group, definitions, needed);
        var alone = new XElement(root.Name, root.Attributes(), new XElement(root.Name.Namespace + "defs", needed), group);
        alone.SetAttributeValue("viewBox", FormattableString.Invariant($"{reach.Left} {reach.Top} {reach.Width} {reach.Height}"));
        alone.SetAttributeValue("width", reach.Width);
        alone.SetAttributeValue("height", reach.Height);
        return alone.ToString(SaveOptions.DisableFormatting);
    }

    static void Collect(XElement element, Dictionary<string, XElement> definitions, HashSet<XElement> needed)
    {
        foreach (var definition in Reference().Matches(element.ToString()).Select(match => definitions[match.Value]))
            if (needed.Add(definition)) Collect(definition, definitions, needed);
    }
}
