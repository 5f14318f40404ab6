namespace Quenmara;

/// <summary>Tells who started the game by its icon, and so sees no console, what has happened to its files.</summary>
public sealed class StartNotice : Node
{
    public StartNotice(string text, IDevice device, Action onRead)
    {
        var texts = new LanguageManager();
        texts.OnStart(LanguageManager.GetDefault(device.SystemLanguage));
        Size = Stage.Size;
        Children =
        [
            new Blocker { Colour = Theme.Veil },
            new TitledPanel(new(360, 300, 1200, 480))
            {
                title = { Text = texts.utilityPanelTitle },
                Content =
                [
                    new Label(text) { Style = Theme.Body(32), Align = TextAlign.Middle, Lines = 6, Place = new(60, 64, 1080, 260) },
                    new Button { Look = Theme.GoldButton, Place = new(460, 344, 280, 100), Pressed = onRead, Children = [new Label("OK") { Style = Theme.Outlined(44), Lines = 1 }] },
                ],
            },
        ];
    }
}
