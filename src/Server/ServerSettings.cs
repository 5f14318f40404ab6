namespace Quenmara.Server;

public sealed record ServerSettings
{
    /// <summary>Port 0 takes any that is free.</summary>
    public string Address { get; init; } = "http://127.0.0.1:0";

    /// <summary>The address by which players know the server, where it isn't the one of this computer.</summary>
    public Uri? PublicAddress { get; init; }

    /// <summary>The players' database; none keeps it only as long as the server runs.</summary>
    public string? DataFile { get; init; }

    public ProtocolSettings Protocol { get; init; } = ProtocolSettings.Default;
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Decides what each new player begins with.</summary>
    public Func<Random> Chance { get; init; } = () => new Random();

    /// <summary>Whoever is signed in may also load and save players with made-up ids, and copy players.</summary>
    public bool ServesDevelopers { get; init; }

    /// <summary>New players begin where the tutorial ends: for tests and tools.</summary>
    public bool SkipsTutorial { get; init; }

    /// <summary>Older games are asked to update.</summary>
    public string OldestVersion { get; init; } = "1.0.0";

    /// <summary>For each player who has proved who he is.</summary>
    public Share Requests { get; init; } = new(60, 20);

    // For each network address, behind which there may be a family or a school.
    public Share SignIns { get; init; } = new(600, 20);
    public Share UnprovedRequests { get; init; } = new(200, 10);
    public Share NewPlayers { get; init; } = new(30, 1 / 60.0);

    /// <summary>The game's calendar has no days before this one, whatever the computer's clock says.</summary>
    static readonly DateTime Earliest = DateUtil.DayOne.AddYears(1);

    public DateTime Now => new(Math.Max(DateUtil.TruncateToSeconds(Time.GetUtcNow().UtcDateTime).Ticks, Earliest.Ticks), DateTimeKind.Utc);
}
