namespace Quenmara;

/// <summary>Has short videos that a player may watch for a reward.</summary>
public interface IAdNetwork
{
    /// <summary>Answers whether there will be any.</summary>
    void Initialize(Action<bool> answer);

    /// <summary>Answers with a video, or with what went wrong.</summary>
    void Load(string adUnitId, bool personalised, Action<IRewardedAd?, string> answer);
}
