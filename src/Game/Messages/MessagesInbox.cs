/*
 * Lists the player's letters, shows the chosen one and lets the player collect or delete one or
 * all. Clicks and escape go through Open, which sets messageToBeDisplayed and rebuilds; OnShowing
 * rebuilds when rules.inboxRebuiltRequired is set. RebuiltInbox is the one place that copies the
 * player's messages and brings list, totals, buttons and letter in line with them. Claim and
 * Delete change the messages but don't rebuild, so what they change appears with the next rebuild.
 */
namespace Quenmara;

/// <summary>The letters about rankings, newest first, and the open one beside them.</summary>
public sealed class MessagesInbox : MessagesBase
{
    const float Gap = 8;

    /// <summary>
    /// A copy of the player's letters in the order of the rows: the row at an index shows the
    /// message at that index, so the grid must be shown anew after each change.
    /// </summary>
    readonly List<Message> messages = [];
    LongGrid<InboxMsg> inboxMsgList = null!;
    LetterView letter = null!;
    InboxReward listRewards = null!;
    Button collectAllButton = null!, deleteAllButton = null!;
    Label emptyInboxText = null!;

    /// <summary>The message, not its row: rows come and go.</summary>
    Message? messageToBeDisplayed;

    protected override string LoadedName => "MessagesInbox subscene";

    protected override Node BuildContent()
    {
        var list = new ScrollView
        {
            Place = new(94, 238, 766, 636),
            Content = inboxMsgList = new(() => new InboxMsg(OnMessageClick), (row, index) => row.Init(gameManager, messages[index], messages[index] == messageToBeDisplayed))
            {
                Pitch = new(InboxMsg.RowWidth, InboxMsg.RowHeight + Gap), Padding = new(0, 8, 0, 0),
            },
        };
        return new Node
        {
            Size = Stage.Size,
            Children =
            [
                new Image("Kit/Inset") { Slice = Slice.All(32), Place = new(76, 228, 840, 656) }, list, new ScrollBar(list) { Place = new(870, 250, 28, 612) },
                emptyInboxText = new(texts.inboxNoMessages)
                {
                    Style = Theme.Body(38) with { Font = Font.Bold }, Align = TextAlign.Middle, VerticalAlign = VerticalAlign.Middle, Lines = 2, Place = new(120, 440, 730, 200),
                },
                listRewards = new(116, 62) { Place = new(86, 904, 350, 116) },
                collectAllButton = AllButton(Theme.BlueButton, texts.inboxCollectAll, OnCollectAll),
                deleteAllButton = AllButton(Theme.RedButton, texts.inboxDeleteAll, OnDeleteAll),
                letter = new(texts, gameManager.resourceManager, OnCollectSingle, OnDeleteSingle),
            ],
        };
    }

    static Button AllButton(ButtonLook look, string text, Action pressed) => new()
    {
        Look = look, Place = new(446, 904, 470, 114), Pressed = pressed, Children = [new Label(text) { Style = Theme.Outlined(46), Lines = 1 }],
    };

    public override void LoadScene()
    {
        base.LoadScene();
        Open(null); // opening marks a letter as read
    }

    protected override void OnShowing()
    {
        base.OnShowing();
        if (gameManager.rules.inboxRebuiltRequired) RebuiltInbox();
    }

    void RebuiltInbox()
    {
        // Cleared before the work, so a request that is set during the rebuild isn't lost.
        gameManager.rules.inboxRebuiltRequired = false;
        messages.Clear();
        // Reversed, so the last of the player's messages becomes row 0.
        messages.AddRange(player.messages.Values.Reverse());
        inboxMsgList.Show(messages.Count);
        // Unclaimed letters count, and a letter without a list adds nothing: 50 unclaimed, 30
        // claimed and one with null give 50.
        uint diamonds = (uint)messages.Where(message => !message.claimed).SelectMany(message => message.rewards ?? []).Sum(reward => reward.GetRewardValue());
        listRewards.Active = collectAllButton.Active = diamonds > 0; // letters bring nothing else
        listRewards.Show(CommonReward.Type.Diamond, NumberUtil.NumberWithShortendEncoding(diamonds, false));
        // Takes the same place as the collect button, so the two exclude each other: 50 diamonds
        // waiting show collect, 0 shows delete.
        deleteAllButton.Active = diamonds == 0;
        // With no letters the total is 0 and delete is the button on show, but it can't be
        // pressed.
        GameObjectUtil.SetButtonInteractableWithInnerText(messages.Count > 0, deleteAllButton, deleteAllButton.Find<Label>()!, colorReverted: false);
        emptyInboxText.Active = messages.Count == 0;
        // The open letter may have been deleted since the last rebuild; forgetting it here closes
        // the view and lets escape leave the tab again.
        if (messageToBeDisplayed != null && !messages.Contains(messageToBeDisplayed)) messageToBeDisplayed = null;
        letter.Show(gameManager, messageToBeDisplayed);
    }

    void Open(Message? message)
    {
        messageToBeDisplayed = message;
        // Read comes before the rebuild, so that the row is already drawn without its badge.
        message?.Read(player);
        RebuiltInbox();
    }

    void OnMessageClick(Message message)
    {
        Open(message);
        gameManager.audioManager.PlayOpenMessage();
    }

    /// <summary>
    /// The button lies on the scroll, which is hidden while no letter is open, so a message is
    /// there when it is pressed.
    /// </summary>
    void OnCollectSingle() => Claim(letter.ClaimButton, messageToBeDisplayed!);

    void OnCollectAll() => Claim(collectAllButton, [.. messages]);

    void Claim(Node button, params Message[] letters)
    {
        // Claim pays out and returns whether it did, so the filter has a side effect. ToArray runs
        // it exactly once; left lazy, counting and taking would each call Claim again.
        var paid = letters.Where(message => message.Claim(Now, player)).SelectMany(message => message.rewards ?? []).ToArray();
        // Nothing was paid, so there is neither burst nor sound.
        if (paid.Length == 0) return;
        RewardBurst.Play(button, paid.Take(MaxBursts));
        gameManager.audioManager.PlayCollectRewards();
    }

    /// <summary>More can't be told apart.</summary>
    const int MaxBursts = 4;

    void OnDeleteSingle() => Delete(messageToBeDisplayed!);

    /// <summary>
    /// Hands over a copy, so the loop in Delete doesn't depend on the list that a rebuild clears.
    /// </summary>
    void OnDeleteAll() => Delete([.. messages]);

    void Delete(params Message[] letters)
    {
        foreach (var message in letters) message.Delete(player);
        gameManager.audioManager.PlayDeleteMessage();
    }

    /// <summary>Closes the letter first, then the tab.</summary>
    public override void HandleEscape()
    {
        if (messageToBeDisplayed == null)
        {
            base.HandleEscape();
            return;
        }
        Open(null);
        gameManager.audioManager.PlayOpenMessage();
    }
}
