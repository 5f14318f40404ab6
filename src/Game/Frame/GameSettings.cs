namespace Quenmara;

/// <summary>What stands outside the code; the program fills it from its options.</summary>
public sealed record GameSettings
{
    /// <summary>The server's address up to and including "/api/".</summary>
    public string ServerUrlPrefix { get; init; } = "http://127.0.0.1/api/";

    /// <summary>The game's page, where a newer version can be had.</summary>
    public string StoreUrl { get; init; } = "https://quenmara.example/";

    /// <summary>Where the game keeps its files; none keeps them in memory, as tests want it.</summary>
    public string? DataFolder { get; init; }

    public ProtocolSettings Protocol { get; init; } = ProtocolSettings.Default;

    /// <summary>The first part of the password of each of the device's files: player, save, exceptions.</summary>
    public IReadOnlyList<string> FilePrefixes { get; init; } = ["4817", "9026", "3358"];

    /// <summary>Opens the developer screens and developer taps.</summary>
    public bool IsEditor { get; init; }
}
