namespace Quenmara;

// The offer for coming back, and the guides.
public sealed partial class AdvisorManager
{
    /// <summary>Whether the player may be made an offer for coming back.</summary>
    public bool IsGadaboutAvailable() => hasPanel && IsTutorialCompleted() && currentGadaboutState == GadaboutState.Off;

    /// <summary>The player takes the offer: the regions' points, twice.</summary>
    public void ApplyVpGadaboutBonus()
    {
        var now = rules.clock.CurrentDateTime;
        CountOffer(now);
        currentVpGadaboutVpCount = Player.playerWorld.CollectPassiveVp(now, Gadabout.VpBonusMultiplier, omitSaveSync: true);
        currentGadaboutState = GadaboutState.ShowSummary;
    }

    /// <summary>The player takes the offer, or looks at another window while it is made. It stays, and counts once.</summary>
    public void CountOffer(DateTime now)
    {
        if (!isOfferCounted) Player.gadabout.OnVpOfferCompleted(now);
        isOfferCounted = true;
    }

    /// <summary>The player has seen the summary, or doesn't take the offer.</summary>
    public void CompleteGadabout() => currentGadaboutState = GadaboutState.Off;

    /// <summary>Opens the panel on the offer, and later on its summary.</summary>
    void LoadAdvisorSceneForGadabout(DateTime now)
    {
        if (currentGadaboutState == GadaboutState.PresentOffer)
        {
            currentVpGadaboutVpCount = Player.playerWorld.TryCollectPassiveVp(now);
            currentGadaboutState = GadaboutState.OfferPresented;
            isOfferCounted = false;
        }
        else currentGadaboutState = GadaboutState.SummaryShown;
        Player.advisorLastActive = now;
        LoadAdvisorScene();
    }

    /// <summary>Opens the panel on the guide that waits. It won't come again on this day.</summary>
    void LoadAdvisorSceneForGuide()
    {
        var now = rules.clock.CurrentDateTime;
        Player.advisorLastActive = now;
        Player.guide.OnShown(now);
        Player.SaveLocalData();
        LoadAdvisorScene();
    }
}
