/*
 * Shows the policies with a toggle each, a language button and an accept button that works only
 * while the required toggles are on. The choices live in the caller's array: the constructor reads
 * it for the first look, and each switch writes to it, refreshes the button and then tells the
 * SplashScreen. Texts are read once, while building, so another language needs a new panel; given
 * the same array, that one shows the earlier choices.
 */
using System.Collections.Immutable;

namespace Quenmara;

/// <summary>What a new player agrees to.</summary>
public sealed class PolicyPanel : Node
{
    /// <summary>
    /// Has to point at the entry of RequiredPolicyToggles that is false.
    /// </summary>
    public const int MarketingApprovalToggleIndex = 3;

    /// <summary>Only the consent to marketing is optional.</summary>
    public static readonly ImmutableArray<bool> RequiredPolicyToggles = [true, true, true, false];

    /// <summary>
    /// The caller's own array, not a copy, so the caller sees each change at once.
    /// </summary>
    readonly bool[] approved;
    readonly Button accept;
    readonly Label acceptText;

    /// <summary>The toggles change what is approved.</summary>
    public PolicyPanel(SplashScreen screen, LanguageManager texts, bool[] approved)
    {
        this.approved = approved;
        Size = Stage.Size;
        Active = false;
        Children =
        [
            new TitledPanel(new(400, 396, 1120, 668))
            {
                title = { Text = texts.policyTitle },
                Content =
                [
                    new Column { Place = new(60, 50, 1004, 118), Gap = 14, Along = Along.Middle, Children = [.. texts.disclaimer.Split("\n\n").Select(Paragraph)] },
                    Theme.Stretched("Kit/Inset", new(44, 176, 1032, 338)),
                    new Column { Place = new(56, 187, 1008, 316), Gap = 4, Across = Across.Stretch, Children = [.. approved.Select((_, index) => Approval(index))] },
                    new Row
                    {
                        Place = new(62, 536, 640, 78), Gap = 28,
                        Children =
                        [
                            new Label(texts.splashScreenLanguageTitle) { Style = Theme.Body(32) with { Font = Font.Black }, Lines = 1 },
                            new Button
                            {
                                Look = Theme.BlueButton, Size = new(220, 78), Pressed = screen.OnChangeLanguageButton,
                                Children = [new Label(LanguageManager.LanguageNames[(int)texts.language]) { Style = Theme.Outlined(32), Lines = 1 }],
                            },
                        ],
                    },
                    accept = new()
                    {
                        Look = Theme.GoldButton, Place = new(740, 524, 322, 100), Pressed = screen.OnPolicyAcceptButton,
                        Children = [acceptText = new(texts.acceptPolicy) { Style = Theme.Outlined(48), Lines = 1 }],
                    },
                ],
            },
        ];
        // Has to come after Children, whose initializer assigns accept and acceptText.
        ShowAcceptable();

        // The first paragraph may take two lines and the second one; a third would get 0, so the
        // text should hold one blank line at most.
        Label Paragraph(string text, int index) => new(text) { Style = Theme.Body(25), Lines = 2 - index, Width = 1004, LinkPressed = screen.OnPolicyLink };

        Node Approval(int index) => new Row
        {
            Height = 76, Padding = new(18, 0, 18, 0), Gap = 24,
            Children =
            [
                new Image("Kit/Row") { Slice = Slice.All(32, 0.8f), Fills = true },
                new Toggle
                {
                    Size = new(108, 58), IsOn = approved[index],
                    Switched = isOn =>
                    {
                        // Written first, because both the button and the screen's handler may
                        // depend on the new value.
                        approved[index] = isOn;
                        ShowAcceptable();
                        screen.OnPolicyToggleApproval(index);
                    },
                },
                new Label(texts.approvals[index]) { Style = Theme.Body(), Lines = 2, Grow = 1, Height = 64, LinkPressed = screen.OnPolicyLink },
            ],
        };
    }

    /// <summary>
    /// A toggle passes if it is on or not required: true, true, true, false is acceptable, true,
    /// false, true, true is not. Zip stops at the shorter list, so approved needs an entry for each
    /// required toggle.
    /// </summary>
    bool IsPolicyAcceptable => approved.Zip(RequiredPolicyToggles).All(toggle => toggle.First || !toggle.Second);

    void ShowAcceptable() => GameObjectUtil.SetButtonInteractableWithInnerText(IsPolicyAcceptable, accept, acceptText, false);
}
