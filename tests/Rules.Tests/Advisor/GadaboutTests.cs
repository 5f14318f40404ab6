/*
 * Tests the offer made to a player who returns after some hours away, first on Gadabout alone with
 * the times passed in, then through the advisor manager, which forced updates move from state to
 * state. The second test follows one offer from start to end, so its steps depend on their order.
 * FakeScreens says what is visible and counts how often the advisor was opened.
 */
using static Quenmara.AdvisorManager;
using View = Quenmara.Tests.FakeScreens.View;

namespace Quenmara.Tests;

public sealed class GadaboutTests
{
    static readonly DateTime Left = GameDay.At(2000, 2);

    readonly FakeScreens screens = new();
    readonly GameRules rules;
    readonly AdvisorManager advisor;

    public GadaboutTests()
    {
        rules = TestRules.Create(screens: screens);
        advisor = rules.advisorManager;
        advisor.hasPanel = true;
        rules.player.heroId = 7;
        rules.player.currentAdvice = Advice.TutorialCompleted;
    }

    [Fact]
    public void Two_offers_a_day_after_four_hours_away()
    {
        var gadabout = new Gadabout();
        Assert.False(gadabout.IsVpOfferAvailable(Left)); // never seen leaving

        gadabout.lastActive = Left;
        Assert.False(gadabout.IsVpOfferAvailable(Left.AddHours(4).AddSeconds(-1)));
        Assert.True(gadabout.IsVpOfferAvailable(Left.AddHours(4)));
        gadabout.OnVpOfferCompleted(Left.AddHours(4));
        Assert.True(gadabout.IsVpOfferAvailable(Left.AddHours(9)));
        gadabout.OnVpOfferCompleted(Left.AddHours(9));
        // lastActive has stayed at Left all along, so after 14 hours it is the count of 2 that
        // refuses, not the wait.
        Assert.False(gadabout.IsVpOfferAvailable(Left.AddHours(14)));
        Assert.Equal("2000|2", gadabout.EncodeAsString(0));

        // Asking on a later day is what sets the count back to 0, so the question must come before
        // the encoding.
        Assert.True(gadabout.IsVpOfferAvailable(GameDay.At(2001)));
        Assert.Equal("2001|0", gadabout.EncodeAsString(0));
    }

    [Fact]
    public void The_offer_doubles_what_the_regions_have_made()
    {
        var now = Left;
        rules.clock.OnPlayerLoaded(now);
        rules.player.playerWorld.vpGenerator.lastUpdate = now;
        // The capacity is kept at ten times the points, so this is 5000 of them.
        rules.player.playerWorld.vpGenerator.currentCapacityScaled = 50_000;
        advisor.currentGadaboutState = GadaboutState.PresentOffer;
        advisor.OnUpdate(force: true);
        Assert.Equal(0, screens.advisorCount); // no map yet
        Assert.False(advisor.IsAutoLoadAllowed());

        screens.shown = View.City;
        advisor.OnUpdate(force: true);
        Assert.Equal((GadaboutState.OfferPresented, 5000u), (advisor.currentGadaboutState, advisor.currentVpGadaboutVpCount));
        // A second update must not open the advisor again for the same offer.
        advisor.OnUpdate(force: true);
        Assert.Equal(1, screens.advisorCount);

        advisor.ApplyVpGadaboutBonus();
        Assert.Equal((1u, 10_000u), (rules.player.gadabout.vpOfferCount, advisor.currentVpGadaboutVpCount));
        advisor.OnUpdate(force: true);
        Assert.Equal((GadaboutState.SummaryShown, 2), (advisor.currentGadaboutState, screens.advisorCount));
        advisor.CompleteGadabout();
        Assert.True(advisor.IsAutoLoadAllowed());
    }
}
