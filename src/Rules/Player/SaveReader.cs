using System.Globalization;

namespace Quenmara;

/// <summary>Reads the text of a saved object, field after field, as <see cref="SaveWriter"/> wrote them.</summary>
public sealed class SaveReader(string text, uint levelInHierarchy)
{
    readonly string[] fields = text.Split(StringUtil.LevelSeparator[levelInHierarchy]);
    int next;

    public uint ReadNumber() => ParseNumber(ReadText());

    /// <summary>The number of a name, of which there are that many.</summary>
    public uint ReadNumberBelow(uint count) => ReadNumber() is var number && number < count
        ? number
        : throw new FormatException($"{number} in \"{text}\" should be below {count}");

    public bool ReadFlag() => ReadNumber() != 0;

    public DateTime ReadTime() => DateUtil.SecondsToDateTime(ReadNumber());

    public void ReadInto(IStringEncodable value) => value.DecodeFromString(ReadText(), levelInHierarchy + 1);

    /// <summary>Counters beyond those that were saved keep their values.</summary>
    public void ReadInto(SecureUintArray counts)
    {
        foreach (var (position, count) in ReadNumbers().Index()) counts[position] = count;
    }

    public uint[] ReadNumbers() => [.. ReadTexts().Select(ParseNumber)];

    /// <summary>A list of objects, each made empty and then filled.</summary>
    public T[] ReadObjects<T>(Func<T> create) where T : IStringEncodable => Array.ConvertAll(ReadTexts(), item =>
    {
        var value = create();
        value.DecodeFromString(item, levelInHierarchy + 1);
        return value;
    });

    /// <summary>The items of a list, none of an empty one.</summary>
    public string[] ReadTexts()
    {
        string list = ReadText();
        return list == "" ? [] : list.Split(StringUtil.ListLevelSeparator[levelInHierarchy]);
    }

    public string ReadText() => next < fields.Length
        ? fields[next++]
        : throw new FormatException($"Field {next + 1} is missing in \"{text}\"");

    uint ParseNumber(string number) => uint.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out uint value)
        ? value
        : throw new FormatException($"Field {next} of \"{text}\" should be a number: \"{number}\"");
}
