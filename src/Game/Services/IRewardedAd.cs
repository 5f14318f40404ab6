namespace Quenmara;

/// <summary>One video, shown once.</summary>
public interface IRewardedAd
{
    bool CanBeShown { get; }

    /// <summary>The reward is earned by watching to the end; the video is closed in any case.</summary>
    void Show(Action earned, Action closed, Action<string> failed);
}
