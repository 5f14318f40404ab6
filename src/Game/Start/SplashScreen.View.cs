/*
 * Holds the splash screen's nodes and puts them together. Build links them and their handlers,
 * ResetView returns to the state before any choice, and WriteTexts fills in the words. Texts are
 * kept apart from the building because the language can change while the screen is up:
 * OnPolicyAccept calls WriteTexts whenever it shows the panel.
 */
namespace Quenmara;

public sealed partial class SplashScreen
{
    static readonly Box PanelPlace = new(400, 396, 1120, 668);

    readonly LoadingLine loadingLine = new();
    readonly VersionLine versionLine = new();
    readonly Label keyNotice = new() { Style = Theme.Outlined(32), Align = TextAlign.Middle, Lines = 1, Place = new(300, 1000, 1320, 56), Active = false };
    readonly TitledPanel policyPanel = new(PanelPlace) { Active = false };
    readonly Label disclaimer = new() { Style = Theme.Body(), VerticalAlign = VerticalAlign.Top, Lines = 4, Place = new(60, 48, 1000, 124) };
    /// <summary>
    /// One label and one toggle for each entry of RequiredPolicyToggles, so the same index fits all
    /// three.
    /// </summary>
    readonly Label[] approvals = [.. RequiredPolicyToggles.Select(_ => new Label { Style = Theme.Body(), Lines = 2, Grow = 1, Height = 64 })];
    readonly Toggle[] policyToggles = [.. RequiredPolicyToggles.Select(_ => new Toggle { Size = new(108, 58) })];
    readonly Label languageTitle = new() { Style = Theme.Body(32) with { Font = Font.Black }, Lines = 1, Place = new(62, 536, 170, 78) };
    readonly Label languageText = new() { Style = Theme.Outlined(32), Lines = 1 };
    readonly Label acceptPolicyText = new() { Style = Theme.Outlined(48), Lines = 1 };
    readonly Button acceptPolicyButton = new() { Look = Theme.GoldButton, Place = new(740, 524, 322, 100) };

    protected override void Build()
    {
        foreach (var text in approvals.Append(disclaimer)) text.LinkPressed = gameManager.run.device.OpenAddress;
        for (int i = 0; i < policyToggles.Length; i++)
        {
            // A copy for each turn of the loop. The handlers would otherwise share i, which equals
            // the number of toggles by the time somebody taps.
            int index = i;
            policyToggles[i].Switched = _ => OnPolicyToggleApproval(index);
        }
        acceptPolicyButton.Children = [acceptPolicyText];
        acceptPolicyButton.Pressed = OnPolicyAcceptButton;
        policyPanel.Add(disclaimer);
        policyPanel.Add(Theme.Stretched("Kit/Inset", new(44, 176, 1032, 338)));
        // Added after the inset so that the rows follow their background in the panel's order;
        // each row takes the toggle and label of its index.
        policyPanel.Add(new Column { Place = new(56, 187, 1008, 316), Gap = 4, Across = Across.Stretch, Children = [.. Enumerable.Range(0, policyToggles.Length).Select(Row)] });
        policyPanel.Add(languageTitle);
        policyPanel.Add(new Button { Look = Theme.BlueButton, Place = new(240, 536, 220, 78), Pressed = OnChangeLanguageButton, Children = [languageText] });
        policyPanel.Add(acceptPolicyButton);
        Children = [new TitleBackdrop(), loadingLine, versionLine, keyNotice, policyPanel];
    }

    Node Row(int index) => new Row
    {
        Height = 76, Padding = new(18, 0, 18, 0), Gap = 24,
        Children = [new Image("Kit/Row") { Slice = Slice.All(32, 0.8f), Fills = true }, policyToggles[index], approvals[index]],
    };

    void ResetView()
    {
        policyPanel.Active = keyNotice.Active = false;
        // Required toggles start switched on and optional ones off, so the policies are acceptable
        // from the start, while an optional consent needs a tap of its own.
        for (int i = 0; i < policyToggles.Length; i++) policyToggles[i].IsOn = RequiredPolicyToggles[i];
        WriteTexts();
    }

    void WriteTexts()
    {
        loadingLine.Text = texts.loading + "...";
        keyNotice.Text = texts.playerKeyLost;
        versionLine.Text = $"{texts.version} {gameManager.run.ApplicationVersion}";
        policyPanel.title.Text = texts.policyTitle;
        disclaimer.Text = texts.disclaimer;
        // The texts need at least as many approvals as there are toggles, in the same order.
        for (int i = 0; i < approvals.Length; i++) approvals[i].Text = texts.approvals[i];
        acceptPolicyText.Text = texts.acceptPolicy;
        languageTitle.Text = texts.splashScreenLanguageTitle;
        // The number behind the language is the index, so LanguageNames has to keep the order of
        // those values.
        languageText.Text = LanguageManager.LanguageNames[(int)texts.language];
    }
}
