namespace Quenmara;

/// <summary>Help, contacts and the language.</summary>
public sealed class Help() : PlainScreen("UI/HubHelp")
{
    protected override string Title => texts.helpTitle;

    protected override void Build()
    {
        base.Build();
        Add(new Button
        {
            Look = Theme.BlueButton, Place = new(760, 800, 400, 100), Pressed = () => gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.LanguageControl),
            Children = [new Label(texts.languageControlTitle) { Style = Theme.Outlined(40), Lines = 1 }],
        });
    }
}
