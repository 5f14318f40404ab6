/*
 * Draws one row of the inbox list: background, seal, title, date, a badge for unread letters and
 * up to four rewards. The constructor builds the parts once, and Init fills them from a message.
 * The same row can be given another message later, so Init sets every part that depends on the
 * message or on whether it is open.
 */
namespace Quenmara;

/// <summary>One letter in the list. Those that were read are pale; the open one is gold.</summary>
public sealed class InboxMsg : Button
{
    public const float RowHeight = 126;
    public const float RowWidth = 762;

    /// <summary>
    /// Slots are made once for this many rewards; a row draws no more than the first four.
    /// </summary>
    const int MaxRewardsPerMsg = 4;
    const float ReadAlpha = 0.5f;

    readonly Image background, seal, badge;
    readonly Label title, date;
    readonly InboxReward[] inboxRewards;

    /// <summary>
    /// Null until Init has run, so a row must be filled before it can be pressed.
    /// </summary>
    public Message message { get; private set; } = null!;

    public InboxMsg(Action<Message> opened)
    {
        Size = new(RowWidth, RowHeight);
        // The message is read at the press, not when the row is built, so a reused row reports the
        // letter that it shows now.
        Pressed = () => opened(message);
        Children =
        [
            new Node
            {
                Size = Size, Floats = true,
                Children =
                [
                    background = new() { Slice = Slice.All(32), Fills = true },
                    seal = new() { Place = new(16, 12, 98, 98) },
                    badge = new("Kit/Badge") { Place = new(86, 6, 38, 38) },
                    title = new() { Style = Theme.Body(35) with { Font = Font.Black }, Lines = 1, Place = new(136, 18, 600, 46) },
                    date = new() { Style = Theme.Body(29), Lines = 1, Place = new(136, 68, 260, 40) },
                    new Row
                    {
                        Place = new(400, 60, 342, 60), Along = Along.End, Gap = 12, Children = inboxRewards = [.. Enumerable.Range(0, MaxRewardsPerMsg).Select(_ => new InboxReward(56, 38))],
                    },
                ],
            },
        ];
    }

    public void Init(GameManager gameManager, Message message, bool isOpen)
    {
        this.message = message;
        background.PictureName = isOpen ? "Kit/RowDone" : "Kit/Row";
        seal.PictureName = message.GetSeal();
        title.Text = message.GetSubject(gameManager.languageManager);
        date.Text = message.GetDate();
        badge.Active = !message.read;
        // A letter that is read and closed gets 0.5; an unread one, or the open one even though it
        // is read, gets 1. The background and the rewards keep their strength.
        seal.Alpha = title.Alpha = date.Alpha = message.read && !isOpen ? ReadAlpha : 1;
        foreach (var (i, slot) in inboxRewards.Index()) slot.Show(gameManager, message, i);
    }
}
