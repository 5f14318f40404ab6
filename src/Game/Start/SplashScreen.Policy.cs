/*
 * Runs the consent: OnPolicyAccept shows the panel, and the handlers of its toggles and buttons
 * pick the next state. A tap on a toggle enters PolicyAccept again, which brings the accept button
 * up to date. Accepting leads to sign-in, or straight to creation if sign-in was already started.
 * The language button leads to a waiting state that returns here when no panel is visible.
 */
using System.Collections.Immutable;

namespace Quenmara;

/// <summary>What a new player agrees to.</summary>
public sealed partial class SplashScreen
{
    /// <summary>In seconds, between two taps.</summary>
    const double MagicClickTime = 2;

    /// <summary>Taps on the toggles that sign in the developers' player.</summary>
    static readonly ImmutableArray<int> MagicTouchSequence = [2, 0, 2, 2, 3, 1, 0, 0, 1, 3, 0, 2];

    /// <summary>
    /// When the last tap came, right or wrong.
    /// </summary>
    double time;
    /// <summary>
    /// How many taps of the sequence are done, and so the index of the next one expected.
    /// </summary>
    int count;

    bool IsPolicyAcceptable => policyToggles.Zip(RequiredPolicyToggles).All(toggle => toggle.First.IsOn || !toggle.Second);

    /// <summary>The panel is up and waits for the player.</summary>
    public bool IsConsentAsked => policyPanel.ActiveInTree;

    void OnPolicyAccept()
    {
        if (!state.TakeEntry()) return;
        policyPanel.Active = true;
        keyNotice.Active = isKeyLost;
        loadingLine.Active = versionLine.Active = false; // the game waits for the player now
        WriteTexts();
        GameObjectUtil.SetButtonInteractableWithInnerText(IsPolicyAcceptable, acceptPolicyButton, acceptPolicyText, false);
    }

    void OnPolicyToggleApproval(int index)
    {
        if (IsMagicTouch(index)) SignInDeveloper();
        else state.Enter(SplashScreenSceneState.PolicyAccept);
        gameManager.audioManager.PlayClick();
    }

    bool IsMagicTouch(int index)
    {
        if (!gameManager.run.settings.IsEditor) return false;
        double now = gameManager.stage.time.Now;
        // The first tap has no time limit. A wrong or late tap sets count to 0 and is not itself
        // taken as a new start: after 2, 0, 2 a tap on 1 means beginning again with 2.
        bool goesOn = (count == 0 || now - time < MagicClickTime) && index == MagicTouchSequence[count];
        count = goesOn ? count + 1 : 0;
        time = now;
        if (count < MagicTouchSequence.Length) return false;
        count = 0;
        return true;
    }

    void SignInDeveloper()
    {
        currentPlayerData.userId = gameManager.googlePlayManager.SetFakeUserId(DeveloperUserId);
        policyPanel.Active = false;
        loadingLine.Active = versionLine.Active = true;
        state.Enter(SplashScreenSceneState.LoadPlayer);
    }

    public void OnPolicyAcceptButton()
    {
        policyPanel.Active = keyNotice.Active = false;
        loadingLine.Active = versionLine.Active = true;
        currentPolicyAccepted = true;
        // Read only on acceptance; OnCreatePlayer sends it to the server.
        currentMarketing = policyToggles[MarketingApprovalToggleIndex].IsOn;
        state.Enter(isAuthenticated ? SplashScreenSceneState.CreatePlayer : SplashScreenSceneState.Authenticate);
        gameManager.audioManager.PlayTabClose();
    }

    public void OnChangeLanguageButton()
    {
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.LanguageControl);
        state.Enter(SplashScreenSceneState.WaitForLanguageChange);
    }

    void OnWaitForLanguageChange()
    {
        // Stays in this state, to be asked again, while a panel is open.
        if (gameManager.panelsSceneManager.IsAnyPanelVisible()) return;
        if (currentPlayerData.language != texts.language)
        {
            currentPlayerData.language = texts.language;
            gameManager.storageManager.StorePlayer(currentPlayerData);
        }
        state.Enter(SplashScreenSceneState.PolicyAccept);
    }
}
