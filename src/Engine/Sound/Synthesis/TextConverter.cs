using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Quenmara.Engine.Synthesis;

/// <summary>Reads what is written as a text; a long one may be a list of lines, a single number may go without quotes.</summary>
sealed class TextConverter<T>(Func<string, T> make) : JsonConverter<T>
{
    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => JsonNode.Parse(ref reader) switch
    {
        JsonArray lines => make(string.Join(' ', lines)),
        var text => make(text!.ToString()),
    };

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => throw new NotSupportedException();
}
