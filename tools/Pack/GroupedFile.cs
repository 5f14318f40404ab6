using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Quenmara.Tools;

/// <summary>A file that holds several drawings: each named group is one, which keeps its place in the whole.</summary>
static partial class GroupedFile
{
    /// <summary>Holds every part of a figure where it stands; the figure's feet are at (0, 0).</summary>
    static readonly SKRect figureReach = new(-600, -700, 600, 200);

    static readonly SKRect stage = new(0, 0, 1920, 1080);

    [GeneratedRegex("""(?<=url\(#|href="#)[^")]+""")]
    private static partial Regex Reference();

    /// <summary>The parts of figures. A file without named groups is one whole drawing.</summary>
    public static IEnumerable<Drawing?> RecordFigure(string set, string file)
    {
        string text = File.ReadAllText(file);
        var parts = Record(text, figureReach, part => $"{set}/{part}").ToArray();
        return parts.Length > 0 ? parts : [Drawing.Whole($"{set}/{Path.GetFileNameWithoutExtension(file)}", text)];
    }

    /// <summary>A landscape becomes a picture for each of its layers, from NAME/far to NAME/near. All else is whole.</summary>
    public static IEnumerable<Drawing?> RecordArt(string name, string file)
    {
        string text = File.ReadAllText(file);
        return text.Contains("<g id=\"far\"") ? Record(text, stage, layer => $"{name}/{layer}") : [Drawing.Whole(name, text)];
    }

    /// <summary>The drawings of all groups; none in the place of one that can't be read.</summary>
    static IEnumerable<Drawing?> Record(string text, SKRect reach, Func<string, string> name)
    {
        var root = XDocument.Parse(text).Root!;
        var definitions = root.Descendants(root.Name.Namespace + "defs").Elements().ToDictionary(NameOf);
        return from element in root.Descendants(root.Name.Namespace + "g")
               where element.Attribute("id") != null && !definitions.ContainsKey(NameOf(element))
               select Drawing.Cropped(name(NameOf(element)), Alone(root, element, definitions, reach), reach.Location);
    }

    static string NameOf(XElement element) => element.Attribute("id")!.Value;

    /// <summary>The group as a drawing of its own, with the definitions that it refers to.</summary>
    static string Alone(XElement root, XElement group, Dictionary<string, XElement> definitions, SKRect reach)
    {
        var needed = new HashSet<XElement>();
        Collect(group, definitions, needed);
        var alone = new XElement(root.Name, root.Attributes(), new XElement(root.Name.Namespace + "defs", needed), group);
        alone.SetAttributeValue("viewBox", $"{reach.Left} {reach.Top} {reach.Width} {reach.Height}");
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
