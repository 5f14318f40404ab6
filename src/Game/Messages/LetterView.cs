/*
 * Shows the open letter on a scroll, or the advisor's figure while no letter is open. The
 * constructor builds both into one frame, and Show switches between them: null hides the letter, a
 * message hides the figure and fills the scroll. The view changes no message itself; its two
 * buttons call the actions that the owner passed in. After a message has changed, the owner must
 * call Show again to bring rewards and buttons up to date.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>The open letter, on its scroll. While none is open, it says that there is something to read, or nothing.</summary>
public sealed class LetterView : Node
{
    const int ContentLineCount = 10;

    static readonly SKColor faded = new(0x7A, 0x5A, 0x34);

    /// <summary>
    /// Holds the scroll with everything on it, so that one Active flag hides texts, rewards and
    /// buttons together.
    /// </summary>
    readonly Node letter;

    /// <summary>Fills the room while nothing is read.</summary>
    readonly AdvisorFigure host;

    readonly Image seal;
    readonly Label title, date, content;
    /// <summary>
    /// Two plates, filled by index: Show draws the first two rewards of a letter here.
    /// </summary>
    readonly InboxReward[] inboxRewards;
    /// <summary>
    /// Both have the same place on the scroll, so no more than one may be active; Show sees to
    /// that.
    /// </summary>
    readonly Button collectSingleButton, deleteSingleButton;

    public LetterView(LanguageManager texts, ResourceManager resources, Action onCollect, Action onDelete)
    {
        Place = new(940, 230, 904, 800);
        var frame = new GoldFrame
        {
            Fills = true,
            Children =
            [
                new Blocker { Colour = new(0x2E, 0x24, 0x7E) },
                new Image("Cards/Rays") { Place = new(-168, -220, 1240, 1240), Alpha = 0.22f },
                host = new(resources) { Place = new(196, 150, 512, 512) },
                letter = new()
                {
                    Size = new(904, 800),
                    Children =
                    [
                        new Image("Kit/Scroll") { Slice = Slice.All(32, 1.4f), Place = new(18, 16, 868, 774) },
                        seal = new() { Place = new(382, 72, 140, 140) },
                        title = new() { Style = Theme.Body(44) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(100, 210, 704, 58) },
                        date = new() { Style = new() { Font = Font.Bold, Size = 28, Colour = faded }, Align = TextAlign.Middle, Lines = 1, Place = new(100, 266, 704, 38) },
                        content = new()
                        {
                            Style = Theme.Body(30) with { LineSpacing = 1.1f }, VerticalAlign = VerticalAlign.Top, Lines = ContentLineCount, Place = new(106, 316, 692, 260),
                        },
                        new Row { Place = new(100, 588, 330, 116), Gap = 12, Children = inboxRewards = [Plate(), Plate()] },
                        collectSingleButton = new()
                        {
                            Look = Theme.GoldButton, Place = new(442, 588, 350, 116), Breathes = true, Pressed = onCollect,
                            Children = [new Label(texts.inboxCollect) { Style = Theme.Outlined(50), Lines = 1 }],
                        },
                        deleteSingleButton = new()
                        {
                            Look = Theme.RedButton, Place = new(442, 588, 350, 116), Pressed = onDelete,
                            Children = [new Label(texts.inboxDelete) { Style = Theme.Outlined(50), Lines = 1 }],
                        },
                    ],
                },
            ],
        };
        Children = [frame];
    }

    /// <summary>
    /// Lets the owner start the reward burst at the button that was pressed.
    /// </summary>
    public Node ClaimButton => collectSingleButton;

    static InboxReward Plate()
    {
        var reward = new InboxReward(78, 44) { Height = 116, Padding = new(10, 0) };
        // Goes in at index 0, before icon and value, so that the inset lies behind them and
        // doesn't cover them.
        reward.Insert(new Image("Kit/Inset") { Slice = Slice.All(32, 0.6f), Fills = true, Alpha = 0.75f }, 0);
        return reward;
    }

    public void Show(GameManager gameManager, Message? message)
    {
        if (message == null)
        {
            // Texts and pictures of the last letter stay in the hidden node; the next message
            // overwrites them.
            letter.Active = false;
            host.Active = true;
            return;
        }
        host.Active = false;
        // Arrives just when the scroll was hidden. Going from one letter to another, or refreshing
        // the same one, changes the contents in place.
        if (!letter.Active) letter.Arrive();
        seal.PictureName = message.GetSeal();
        title.Text = message.GetSubject(gameManager.languageManager);
        date.Text = message.GetDate();
        // Needs the player besides the language, unlike the subject.
        content.Text = message.GetContent(gameManager.languageManager, gameManager.player);
        foreach (var (i, slot) in inboxRewards.Index()) slot.Show(gameManager, message, i);
        // An unclaimed letter with one reward offers to collect. Once it is claimed, or if its
        // list is null or empty, it offers to delete instead, so rewards have to be collected
        // before this view lets the letter go.
        collectSingleButton.Active = !message.claimed && message.rewards is { Count: > 0 };
        deleteSingleButton.Active = !collectSingleButton.Active;
    }
}
