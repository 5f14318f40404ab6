/*
 * Lays a help panel over a veil and leads from it to web pages and to the choice of language.
 * Build makes the controls, and LoadScene then writes the current language's name on the language
 * button, so languageText must exist by then. The round buttons and the links in the texts all end
 * in the device's OpenAddress.
 */
using System.Collections.Immutable;

namespace Quenmara;

/// <summary>Where to ask, the language, and the game's pages elsewhere. It lies over the hub.</summary>
public sealed class Help : Scene
{
    /// <summary>
    /// Entry i is opened by the button that shows entry i of pictures, so the two lists must keep
    /// the same order and length.
    /// </summary>
    public static readonly ImmutableArray<string> SocialMediaUrls = [Links.Friends, Links.Pictures, Links.Community, Links.Posts];

    static readonly ImmutableArray<string> pictures = ["UI/HubFriends", "UI/HelpPictures", "UI/HubChat", "UI/HelpPosts"];

    Label languageText = null!;

    protected override string LoadingName => "Help subscene";

    protected override void Build()
    {
        Action<string> open = gameManager.run.device.OpenAddress;
        Children =
        [
            new Blocker { Colour = Theme.Veil },
            Theme.Panel(new(380, 104, 1420, 904)),
            Theme.TitlePlate(new(790, 42, 600, 124)),
            new Label(texts.helpTitle) { Style = Theme.Outlined(60), Align = TextAlign.Middle, Lines = 1, Place = new(870, 54, 440, 88) },
            new Button { Look = Theme.CloseButton, Place = new(1724, 70, 108, 108), Pressed = HandleEscape },

            Theme.Stretched("Kit/Tooltip", new(436, 186, 1308, 268)), new Image("Kit/TooltipArrow") { Place = new(510, 441, 66, 40) },
            new Label(texts.helpMainText)
            {
                Style = Theme.Outlined(36) with { Font = Font.Medium, OutlineWidth = 0 }, VerticalAlign = VerticalAlign.Middle, Lines = 5,
                Place = new(482, 204, 1216, 232), LinkPressed = open,
            },

            Theme.Stretched("Kit/Inset", new(630, 498, 1114, 150)),
            new Image("UI/HelpLanguage") { Place = new(656, 512, 120, 120) },
            new Label(texts.helpLanguageTitle) { Style = Theme.Outlined(48), Lines = 1, Place = new(802, 538, 480, 68) },
            new Button
            {
                Look = Theme.BlueButton, Place = new(1312, 518, 404, 110), Pressed = OnChangeLanguageButton,
                Children = [languageText = new() { Style = Theme.Outlined(48), Lines = 1 }],
            },

            .. pictures.Select((picture, i) => new RoundButton(797 + 208 * i, 684, 156, picture) { Pressed = () => OnSocialMediaButton(i) }),
            BottomLink(0, 779), BottomLink(1, 1195),
            new AdvisorFigure(gameManager.resourceManager) { Place = new(52, 462, 560, 560), Touchable = false },
        ];

        // Each link is 400 wide and centred beneath two round buttons: the first pair spans 797 to
        // 1161 with its middle at 979, which is 779 + 200.
        Label BottomLink(int i, float x) => new(texts.helpBottomLinks[i])
        {
            Style = Theme.Body(34), Align = TextAlign.Middle, Lines = 1, Place = new(x, 872, 400, 56), LinkPressed = open,
        };
    }

    public override void LoadScene()
    {
        base.LoadScene();
        // The language's numeric value is the index, so LanguageNames must follow the order of
        // that enum.
        languageText.Text = LanguageManager.LanguageNames[(int)texts.language];
    }

    void OnSocialMediaButton(int index) => gameManager.run.device.OpenAddress(SocialMediaUrls[index]);

    void OnChangeLanguageButton() => gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.LanguageControl);
}
