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
        if (currentGadaboutState == GadaboutState.OfferPresented) Player.gadabout.OnVpOfferCompleted(now); // else it was counted when the player left
        currentVpGadaboutVpCount = Player.playerWorld.CollectPassiveVp(now, Gadabout.VpBonusMultiplier, omitSaveSync: true);
        currentGadaboutState = GadaboutState.ShowSummary;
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
