/*
 * Builds an object's text by chained Add calls: the overloads turn their value into a string and
 * end in Add(string), which sets the separator of this level. SaveReader takes fields by position,
 * so the order of the calls is the format. Nested objects are encoded one level deeper, with the
 * separators of that level.
 */
using System.Text;

namespace Quenmara;

/// <summary>Writes the text of a saved object, field after field.</summary>
public sealed class SaveWriter(uint levelInHierarchy)
{
    readonly StringBuilder text = new();
    bool isFirst = true;

    public SaveWriter Add(uint number) => Add(number.ToString());

    public SaveWriter Add(bool flag) => Add(flag ? "1" : "0");

    public SaveWriter Add(DateTime time) => Add(DateUtil.DateTimeToSeconds(time));

    public SaveWriter Add(IStringEncodable value) => Add(value.EncodeAsString(levelInHierarchy + 1));

    public SaveWriter Add(SecureUintArray counts) => Add(counts.EncodeAsString(StringUtil.ListLevelSeparator[levelInHierarchy].ToString()));

    public SaveWriter Add(IEnumerable<uint> list) => Add(string.Join(StringUtil.ListLevelSeparator[levelInHierarchy], list));

    public SaveWriter Add(IEnumerable<IStringEncodable> list) => Add(string.Join(
        StringUtil.ListLevelSeparator[levelInHierarchy], list.Select(value => value.EncodeAsString(levelInHierarchy + 1))));

    public SaveWriter Add(string field)
    {
        // A flag and not the text's length decides, because a first field may be empty and still
        // needs a separator after it.
        if (!isFirst) text.Append(StringUtil.LevelSeparator[levelInHierarchy]);
        isFirst = false;
        text.Append(field);
        return this;
    }

    public override string ToString() => text.ToString();
}
