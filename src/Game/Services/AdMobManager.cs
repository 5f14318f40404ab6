using System.Collections.Immutable;

namespace Quenmara;

/// <summary>Keeps two videos ready for each place where one may be watched, and pays what was earned.</summary>
public sealed partial class AdMobManager
{
    public enum AdUnitType : byte { VpGadabout, VpWheel, Market, Count }

    /// <summary>The network's names for the places.</summary>
    public static readonly ImmutableArray<string> AdUnitId = ["vp-gadabout", "vp-wheel", "market"];

    const uint InternalRewardedAdPerTypeCount = 2;

    GameManager gameManager = null!;
    InternalRewardedAd[,]? rewardedAd;

    public void OnStart(GameManager gameManager) => this.gameManager = gameManager;

    /// <summary>The next run goes on with the videos that are ready.</summary>
    public void OnRestart() => gameManager.restartState.RewardedAd = rewardedAd;

    public void Initialize()
    {
        if (!gameManager.Quality.adMobEnabled) return;
        rewardedAd = gameManager.restartState.RewardedAd;
        gameManager.restartState.RewardedAd = null;
        if (rewardedAd == null) gameManager.run.services.ads.Initialize(OnInitialized);
        else foreach (var ad in rewardedAd) ad.SetGameManager(gameManager);
    }

    void OnInitialized(bool isAvailable)
    {
        if (!isAvailable) return;
        rewardedAd = new InternalRewardedAd[(int)AdUnitType.Count, InternalRewardedAdPerTypeCount];
        for (int slot = 0; slot < InternalRewardedAdPerTypeCount; slot++)
            for (var type = AdUnitType.VpGadabout; type < AdUnitType.Count; type++) rewardedAd[(int)type, slot] = new(type, gameManager);
    }

    public bool IsAdMobAvailable() => rewardedAd != null;

    /// <summary>Whether it makes sense to wait for a video.</summary>
    public bool IsAdPossible() => gameManager.Quality.adMobEnabled;

    public bool IsAdLoaded(AdUnitType adUnitType) => GetLoadedAd(adUnitType) != InternalRewardedAdPerTypeCount;

    /// <summary>The first slot with a video that can be shown, else the number of slots.</summary>
    public uint GetLoadedAd(AdUnitType adUnitType)
    {
        uint slot = 0;
        while (slot < InternalRewardedAdPerTypeCount && rewardedAd?[(int)adUnitType, slot].IsLoaded() != true) slot++;
        return slot;
    }

    public void ShowAd(AdUnitType adUnitType)
    {
        uint slot = GetLoadedAd(adUnitType);
        if (slot < InternalRewardedAdPerTypeCount) rewardedAd![(int)adUnitType, slot].Show();
    }
}
