using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quenmara;

/// <summary>Writes the device's records as text: the version of their format, then the record's fields by name.</summary>
public static class RecordText
{
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true, Converters = { new TileName() } };

    /// <summary>Places on the story map name the entries of a map.</summary>
    sealed class TileName : JsonConverter<(int x, int y)>
    {
        public override (int x, int y) Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => StoryInfo.DecodeTile(reader.GetString()!);

        public override void Write(Utf8JsonWriter writer, (int x, int y) tile, JsonSerializerOptions options) => writer.WriteStringValue(StoryInfo.EncodeTile(tile));

        public override (int x, int y) ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            StoryInfo.DecodeTile(reader.GetString()!);

        public override void WriteAsPropertyName(Utf8JsonWriter writer, (int x, int y) tile, JsonSerializerOptions options) =>
            writer.WritePropertyName(StoryInfo.EncodeTile(tile));
    }

    public static string Write(uint version, object record) =>
        $"{version}{JsonSerializer.Serialize(record, record.GetType(), Options)}";

    /// <summary>A text that begins with the record was written before versions were; it counts as the first.</summary>
    /// <exception cref="InvalidDataException">The record is missing, or a field that must hold something holds nothing.</exception>
    public static (uint Version, T Record) Read<T>(string text)
    {
        int start = text.IndexOf('{');
        if (start < 0) throw new InvalidDataException("there is no record");
        uint version = start == 0 ? 1 : uint.Parse(text.AsSpan(0, start));
        var record = JsonSerializer.Deserialize<T>(text.AsSpan(start), Options)!;
        int empty = typeof(T).GetFields().Count(field => !field.IsStatic && field.GetValue(record) == null);
        return empty == 0 ? (version, record) : throw new InvalidDataException($"{empty} fields hold nothing");
    }
}
