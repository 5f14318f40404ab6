using System.Runtime.CompilerServices;

namespace Quenmara;

/// <summary>Reads the texts of a saved player. An error names the field, and the value in it that can't be read.</summary>
public static class SavedField
{
    public static T Read<T>(string text, T model, [CallerArgumentExpression(nameof(text))] string field = "") where T : IStringEncodable
    {
        Read(text, value => model.DecodeFromString(value, 0), field);
        return model;
    }

    /// <summary>The objects of a list, each made empty and then filled; none of an empty one.</summary>
    public static T[] ReadList<T>(string text, Func<T> create, [CallerArgumentExpression(nameof(text))] string field = "")
        where T : IStringEncodable =>
        text == "" ? [] : Array.ConvertAll(text.Split(StringUtil.ListSeparator), item => Read(item, create(), field));

    /// <summary>Hands the objects of a list over, one after the other. Their new place may refuse one.</summary>
    public static void ReadList<T>(string text, Func<T> create, Action<T> take, [CallerArgumentExpression(nameof(text))] string field = "")
        where T : IStringEncodable
    {
        foreach (var model in ReadList(text, create, field)) Read(text, _ => take(model), field);
    }

    /// <summary>Objects that are always there.</summary>
    public static void ReadInto(string text, IStringEncodable[] models, [CallerArgumentExpression(nameof(text))] string field = "")
    {
        string[] items = text.Split(StringUtil.ListSeparator);
        if (items.Length > models.Length) throw new FormatException($"{field} = \"{text}\": {items.Length} instead of {models.Length}");
        for (int i = 0; i < items.Length; i++) Read(items[i], models[i], field);
    }

    public static void Read(string text, Action<string> decode, [CallerArgumentExpression(nameof(text))] string field = "")
    {
        try
        {
            decode(text);
        }
        catch (Exception e)
        {
            throw new FormatException($"{field} = \"{text}\": {e.Message}", e);
        }
    }
}
