using System.Text.Json;

namespace Quenmara.Server;

/// <summary>A player's record as his game has sent it. By the digest a repeated one is known, and one that the disk has damaged.</summary>
public sealed record Save(uint Version, string AppVersion, string Digest, string Text)
{
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static Save Of(PlayerSaveData record, string appVersion)
    {
        string text = JsonSerializer.Serialize(record, Options);
        return new(record.version.ToNumber(), appVersion, SecurityManager.GetSha256(text), text);
    }

    /// <summary>None of a damaged one.</summary>
    public PlayerSaveData? Read() => SecurityManager.GetSha256(Text) == Digest ? ReadText(Text) : null;

    public static PlayerSaveData ReadText(string text) => JsonSerializer.Deserialize<PlayerSaveData>(text, Options)!;
}
