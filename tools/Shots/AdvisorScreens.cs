/*
 * Brings the advisor on stage in one of two states and returns his scene once he speaks. Open sets
 * the gadabout state before it loads the scene; the offer also gets a count to show, and any name
 * but Offer ends in the plain talk.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

using Advice = AdvisorManager.Advice;

/// <summary>The advisor, where he leads to the hub's largest button, and where he offers a video.</summary>
public static class AdvisorScreens
{
    const string Offer = "AdvisorOffer";

    public static readonly IReadOnlyList<string> Names = [nameof(Advisor), Offer];

    public static Node Open(Host host, GameRun run, string name)
    {
        var game = run.gameManager!;
        var advisor = game.advisorManager;
        if (name == Offer) (advisor.currentGadaboutState, advisor.currentVpGadaboutVpCount) = (AdvisorManager.GadaboutState.OfferPresented, 12400);
        else advisor.currentGadaboutState = AdvisorManager.GadaboutState.Off;
        advisor.LoadAdvisorScene(name == Offer ? Advice.TutorialCompleted : Advice.SecondCombatProlog);
        // LoadAdvisorScene alone is not enough: the wait ends only when the current scene is an
        // Advisor who is speaking.
        Screens.Until(host, () => game.panelsSceneManager.currentScene is Advisor { IsSpeaking: true });
        host.Run(3);
        return game.panelsSceneManager.currentScene!;
    }
}
