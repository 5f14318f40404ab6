namespace Quenmara;

/// <summary>What the screens with a row of rewards show: titles, the steps, and the way on once the present one is claimed.</summary>
public sealed class RewardScreenView : Node
{
    readonly Button mask, continueButton;

    public RewardScreenView(LanguageManager texts, string title, string subtitle, Node steps, Action onContinue)
    {
        Size = Stage.Size;
        Children =
        [
            Theme.Dusk(),
            mask = new() { Size = Stage.Size, Pressed = onContinue },
            steps,
            Theme.TitlePlate(new(560, 8, 800, 116)),
            new Label(title) { Style = Theme.Outlined(58), Align = TextAlign.Middle, Lines = 1, Place = new(640, 18, 640, 84) },
            new Label(subtitle) { Style = Theme.Outlined(36) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(460, 130, 1000, 52) },
            continueButton = new()
            {
                Look = Theme.GoldButton, Place = new(790, 986, 340, 84), Breathes = true, Pressed = onContinue,
                Children = [new Label(texts.dailyRewardsExitButton) { Style = Theme.Outlined(44), Lines = 1 }],
            },
        ];
    }

    /// <summary>Nothing is left to claim: a press anywhere leads on.</summary>
    public void AllowExit(bool isAllowed)
    {
        mask.Enabled = isAllowed;
        if (isAllowed) continueButton.Arrive();
        else continueButton.Active = false;
    }
}
