/*
 * Each slot starts loading in its constructor and holds at most one video in rewardedAd. Closing a
 * video loads the next at once, while a failure leaves the slot empty until IsLoaded is asked
 * again. The handlers read gameManager when they run, so a slot that SetGameManager hands to the
 * next run pays into that run's game.
 */
namespace Quenmara;

public sealed partial class AdMobManager
{
    /// <summary>A place for one video, which is filled again after each showing.</summary>
    public sealed class InternalRewardedAd
    {
        /// <summary>In seconds; a slot that failed is tried again when somebody asks for it, no more often than this.</summary>
        const double AdCheckInterval = 30;

        readonly AdUnitType adUnitType;
        GameManager gameManager;
        IRewardedAd? rewardedAd;
        double adLastCheck;

        public InternalRewardedAd(AdUnitType adUnitType, GameManager gameManager)
        {
            this.adUnitType = adUnitType;
            this.gameManager = gameManager;
            Initialize();
        }

        double Elapsed => gameManager.rules.clock.CurrentRealtimeSinceStartup;

        public void SetGameManager(GameManager gameManager) => this.gameManager = gameManager;

        void Initialize()
        {
            // The slot is emptied before asking because the answer may come inside Load, as it
            // does from LocalAds; emptied afterwards, it would lose the new video.
            rewardedAd = null;
            // The wait counts from the start of a load, not from its failure.
            adLastCheck = Elapsed;
            gameManager.run.services.ads.Load(AdUnitId[(int)adUnitType], gameManager.player.marketing != 0, (ad, error) =>
            {
                rewardedAd = ad;
                if (ad == null) HandleRewardedAdFailed(error);
            });
        }

        /// <summary>
        /// A load started here counts from the next question on, even if it is answered at once.
        /// After a load at 100 s that failed, asking at 129 s does nothing and asking at 130 s
        /// loads again; both return false.
        /// </summary>
        public bool IsLoaded()
        {
            if (rewardedAd != null) return rewardedAd.CanBeShown;
            if (Elapsed - adLastCheck >= AdCheckInterval) Initialize();
            return false;
        }

        public void Show()
        {
            if (IsLoaded()) rewardedAd!.Show(HandleUserEarnedReward, HandleClosed, HandleRewardedAdFailed);
        }

        /// <summary>Who closes the advisor's video before its end doesn't take his offer.</summary>
        void HandleClosed()
        {
            var advisor = gameManager.advisorManager;
            // AdPanel calls earned before closed, so this reads the state that the reward left
            // behind.
            if (adUnitType == AdUnitType.VpGadabout && advisor.currentGadaboutState == AdvisorManager.GadaboutState.OfferPresented) advisor.CompleteGadabout();
            Initialize();
        }

        /// <summary>
        /// Serves failed loads and failed showings alike. It starts no new load, which leaves the
        /// pace of retries to IsLoaded.
        /// </summary>
        void HandleRewardedAdFailed(string error)
        {
            rewardedAd = null;
            gameManager.LogMessageFromOtherThread(gameManager.player.rndHash, GameManager.AdFailedToLoadMessage, error == "" ? "unknown" : error);
        }

        void HandleUserEarnedReward()
        {
            switch (adUnitType)
            {
                case AdUnitType.VpGadabout: gameManager.advisorManager.ApplyVpGadaboutBonus(); break;
                case AdUnitType.VpWheel: gameManager.player.playerWorld.GrantVpWheelSpin(); break;
                case AdUnitType.Market: gameManager.marketManager.GrantNextMarketOffer(); break;
            }
        }
    }
}
