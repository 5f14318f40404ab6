namespace Quenmara.Server;

public sealed record ServerSettings
{
    /// <summary>Port 0 takes any that is free.</summary>
    public string Address { get; init; } = "http://127.0.0.1:0";

    /// <summary>The players' database; none keeps everything in memory.</summary>
    public string? DataFile { get; init; }

    public ProtocolSettings Protocol { get; init; } = ProtocolSettings.Default;
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Whoever is signed in may also load and save players with made-up ids, and copy players.</summary>
    public bool ServesDevelopers { get; init; }

    /// <summary>Older games are asked to update.</summary>
    public string OldestVersion { get; init; } = "1.0.0";
}
