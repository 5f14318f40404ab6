using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Quenmara.Engine.Synthesis;

/// <summary>Reads scores. What an instrument leaves open, it takes from the shared one that it is "like"; volumes add up.</summary>
public static class ScoreReader
{
    /// <summary>The file that holds the shared instruments; it lies among the scores.</summary>
    public const string SharedInstruments = "instruments";

    static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new TextConverter<string>(text => text), new TextConverter<Curve>(text => new(text)) },
    };

    public static Score Read(string folder, string name)
    {
        try
        {
            return Parse(Text(name), Text(SharedInstruments));
        }
        catch (Exception e) when (e is not IOException)
        {
            throw new FormatException($"Score {name} can't be read: {e.Message}", e);
        }

        string Text(string file) => File.ReadAllText(Path.Combine(folder, file + ".json"));
    }

    public static Score Parse(string text, string sharedInstruments = "{}")
    {
        var shared = JsonSerializer.Deserialize<Dictionary<string, JsonObject>>(sharedInstruments)!;
        var score = JsonNode.Parse(text)!;
        Complete(score, shared);
        return score.Deserialize<Score>(Options)!;
    }

    static void Complete(JsonNode? node, Dictionary<string, JsonObject> shared)
    {
        if (node is JsonArray list)
            foreach (var item in list) Complete(item, shared);
        if (node is not JsonObject instrument) return;
        if (instrument.Remove("like", out var name)) Take(shared[(string)name!], instrument);
        foreach (var (_, value) in instrument) Complete(value, shared);
    }

    static void Take(JsonObject like, JsonObject instrument)
    {
        foreach (var (key, value) in like)
            if (!instrument.TryAdd(key, value!.DeepClone()) && key == "volume")
                instrument[key] = (float)instrument[key]! + (float)value!;
    }
}
