namespace Quenmara;

/// <summary>What outlives a restart in place: the program keeps it and hands it to each new run.</summary>
public sealed class RestartState(Clock clock, DeviceFolder folder)
{
    /// <summary>Runs on until the next player is loaded.</summary>
    public readonly Clock clock = clock;

    /// <summary>The chosen row of <see cref="GameManager.QualityConfigs"/>.</summary>
    public uint QualityConfigIndex;

    /// <summary>The screen's size when the loader started, in pixels.</summary>
    public int BaseWidth, BaseHeight;

    public bool DeepLinkReceived;

    /// <summary>A developer has switched saves on the server off.</summary>
    public bool IsForbiddenSavePlayer;

    /// <summary>The files of the device.</summary>
    public readonly DeviceFolder folder = folder;

    /// <summary>Videos that are ready to be watched.</summary>
    public AdMobManager.InternalRewardedAd[,]? RewardedAd;

    /// <summary>The server's session goes on.</summary>
    public SecurityManager.Session? RestartSession;
}
