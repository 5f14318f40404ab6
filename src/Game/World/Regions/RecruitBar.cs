/*
 * Shows one kind of recruit in one of four states: locked, ready to recruit, in the queue or ready
 * to claim. The constructor creates the controls for all states at once, and Refresh decides which
 * are shown and fills in the numbers. Nothing is changed here when a button is pressed: the press
 * goes to the RecruitPanel with this bar's rank, and the result appears with a later Refresh.
 * Costs, queue and diamonds are read from the player each time.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>One kind of recruits: what they cost, or how many are on their way.</summary>
public sealed class RecruitBar : Node
{
    /// <summary>
    /// Only limits what is displayed, as the labels are narrow. The real counts may be higher.
    /// </summary>
    const uint QueueMaxCount = 99;

    public static readonly Vector2 BarSize = new(844, 190);

    static readonly SKColor paleGold = new(0xFF, 0xF3, 0xB0);

    public readonly Button recruitButton, skipButton, claimButton, incrementButton, decrementButton;

    readonly GameManager gameManager;
    /// <summary>
    /// Names the kind of recruit and is also the overall rank that a player needs to unlock it.
    /// </summary>
    readonly uint overallRank;
    readonly Label tokenCost = Cost(), woodCost = Cost();
    readonly Column recruitButtonTexts;
    readonly Label skipButtonText, claimButtonBottomText, possibleRecruitCountText;
    readonly Label currentRecruitQueueCount = new() { Style = Theme.Outlined(36), Align = TextAlign.Middle, Lines = 1, Place = new(626, 10, 128, 46) };
    readonly Label currentRecruitQueueTime = new() { Style = Theme.Body(26) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(620, 50, 140, 36) };
    readonly Image check = new("Kit/Check") { Place = new(660, 14, 60, 60) };
    readonly Image row = Theme.Stretched("Kit/Row", new(0, 0, BarSize.X, BarSize.Y));
    readonly Node option, costPanel, recruitControlPanel, lockedPanel;

    public RecruitBar(GameManager gameManager, uint overallRank, RecruitPanel panel)
    {
        (this.gameManager, this.overallRank) = (gameManager, overallRank);
        Size = BarSize;
        var texts = gameManager.languageManager;
        // Shared by the recruit, skip and claim buttons. Refresh must never show two of them
        // together, or they would cover each other.
        var place = new Box(556, 84, 268, 90);
        Children =
        [
            row,
            option = new RecruitKind(Minions, overallRank),
            costPanel = new Row { Place = new(540, 12, 292, 66), Along = Along.Middle, Gap = 6, Children = [Icon("RecruitToken"), tokenCost, Icon("WoodIcon"), woodCost] },
            recruitButton = new()
            {
                Look = Theme.GreenButton, Place = place, Pressed = () => panel.OnStart(overallRank),
                Children = [recruitButtonTexts = Lines(new(texts.recruitButtons[0]), new(DateUtil.FormatAsCountdown(0, 0, MinionInfo.GetRecruitTimeInSeconds(overallRank))))],
            },
            skipButton = new()
            {
                Look = Theme.BlueButton, Place = place, Pressed = () => panel.OnSkip(overallRank), Children = [skipButtonText = new() { Style = Theme.Outlined(38), Lines = 1 }],
            },
            claimButton = new()
            {
                Look = Theme.GoldButton, Place = place, Breathes = true, Pressed = () => panel.OnClaim(overallRank),
                Children = [Lines(new(texts.recruitButtons[2]), claimButtonBottomText = new())],
            },
            recruitControlPanel = new()
            {
                Size = BarSize,
                Children =
                [
                    decrementButton = Small(556, "−", () => panel.OnCancel(overallRank)),
                    incrementButton = Small(760, "+", () => panel.OnStart(overallRank)),
                    possibleRecruitCountText = new()
                    {
                        Style = Theme.Outlined(25) with { Colour = Theme.Gold }, Align = TextAlign.Right, Lines = 1, Place = new(772, 50, 52, 34), Touchable = false,
                    },
                    currentRecruitQueueCount, currentRecruitQueueTime, check,
                ],
            },
            lockedPanel = new()
            {
                Size = BarSize,
                Children =
                [
                    new Image($"UI2/RankSmall{overallRank}") { Place = new(526, 40, 104, 104) },
                    new Image("UI/Padlock") { Place = new(590, 98, 48, 48) },
                    new Column
                    {
                        Place = new(644, 20, 178, 150), Along = Along.Middle, Across = Across.Start,
                        Children =
                        [
                            new Label(texts.recruitLockedOption) { Style = Theme.Outlined(32) with { Colour = Theme.Gold }, Lines = 1 },
                            new Label(texts.rankingOverallRankNames[(int)overallRank - 1]) { Style = Theme.Outlined(27), Width = 178, Lines = 2 },
                        ],
                    },
                ],
            },
        ];
    }

    /// <summary>
    /// Looked up on each use, so the bar follows the player's current data.
    /// </summary>
    MinionInfo Minions => gameManager.player.minionInfo;

    static Label Cost() => new() { Style = Theme.Outlined(32), Lines = 1 };

    static Image Icon(string name) => new($"UI/{name}") { Size = new(50) };

    static Button Small(float x, string sign, Action pressed) => new()
    {
        Look = Theme.BlueButton with { Slice = Slice.All(32, 0.6f) }, Place = new(x, 14, 64, 62), Pressed = pressed, Children = [new Label(sign) { Style = Theme.Outlined(46), Lines = 1 }],
    };

    /// <summary>
    /// Styles the labels that are passed in, so callers may hand over bare ones, as the claim
    /// button does with the text that ShowQueue fills.
    /// </summary>
    static Column Lines(Label top, Label bottom)
    {
        (top.Style, top.Lines, bottom.Style, bottom.Lines) = (Theme.Outlined(38), 1, Theme.Outlined(26) with { Colour = paleGold }, 1);
        return new() { Gap = -8, Along = Along.Middle, Across = Across.Middle, Children = [top, bottom] };
    }

    /// <summary>
    /// Works out the state from the time and the player's rank. For a bar of rank 4 and a player of
    /// rank 3, an empty queue gives the dimmed, locked look. If 2 recruits are queued with 90
    /// seconds left, the queue controls and the skip button show instead, despite the lock. At 0
    /// seconds the claim button takes the place of skip.
    /// </summary>
    public void Refresh(DateTime now, uint playerOverallRank)
    {
        bool isLocked = playerOverallRank < overallRank;
        bool isQueued = Minions.GetRecruitState(now, overallRank, out uint count, out uint timeLeftInSeconds);
        // Zero seconds mean done only while something is queued, so an empty queue isn't taken for
        // a finished one.
        bool isDone = isQueued && timeLeftInSeconds == 0;
        uint possible = Minions.GetPossibleRecruitCount(now, overallRank);
        row.PictureName = isDone ? "Kit/RowDone" : "Kit/Row";
        // A queue outranks the lock, so recruits on their way can still be managed and claimed
        // when the player's rank is too low.
        option.Alpha = isLocked && !isQueued ? 0.45f : 1;
        lockedPanel.Active = isLocked && !isQueued;
        costPanel.SetShown(!isLocked && !isQueued);
        recruitButton.SetShown(!isLocked && !isQueued);
        // Stays shown when the recruits are done, as it also holds the check mark.
        recruitControlPanel.SetShown(isQueued);
        skipButton.SetShown(isQueued && !isDone);
        claimButton.SetShown(isDone);
        check.SetShown(isDone);
        // The check mark stands in the same spot as the count and time, so they give way to it.
        currentRecruitQueueCount.Active = currentRecruitQueueTime.Active = !isDone;
        // Only the visible half is filled: the queue's numbers or the price.
        if (isQueued) ShowQueue(now, possible, count, timeLeftInSeconds);
        else ShowCost(possible);
    }

    void ShowCost(uint possible)
    {
        // Relies on the order of the costs: tokens come first and wood second.
        var cost = Minions.GetRecruitCost(overallRank);
        ShowPrice(tokenCost, (uint)cost[0].rewardValue, Minions.recruitToken);
        ShowPrice(woodCost, (uint)cost[1].rewardValue, gameManager.player.playerWorld.storages[(int)PlayerWorld.ResourceType.Wood].currentCapacity);
        // Follows the possible count instead of comparing the prices again, so the button can be
        // off for reasons other than the cost. Its texts are dimmed along with it.
        recruitButton.Enabled = possible > 0;
        recruitButtonTexts.Alpha = possible > 0 ? 1 : 0.5f;
    }

    static void ShowPrice(Label label, uint price, uint held)
    {
        label.Text = NumberUtil.NumberWithSeparator(price);
        // Holding exactly the price is enough: 50 held for a price of 50 stays white, 49 turns to
        // the negative colour.
        label.Colour = held >= price ? SKColors.White : LabelText.NegativeColor;
    }

    void ShowQueue(DateTime now, uint possible, uint count, uint timeLeftInSeconds)
    {
        // Computed from the time that is left at each refresh, so the price shown belongs to the
        // countdown beside it.
        uint price = Diamond.GetDiamondsForInterval(timeLeftInSeconds);
        currentRecruitQueueCount.Text = NumberUtil.NumberToStringWithMaximum(count, QueueMaxCount);
        currentRecruitQueueTime.Text = DateUtil.FormatAsCountdown(0, 0, timeLeftInSeconds);
        possibleRecruitCountText.Text = NumberUtil.NumberToStringWithMaximum(possible, QueueMaxCount);
        // Plus starts one more through the same call as the recruit button and so has the same
        // condition, while minus needs something in the queue.
        incrementButton.Enabled = possible > 0;
        decrementButton.Enabled = count > 0;
        skipButtonText.Text = $"{gameManager.languageManager.recruitButtons[1]} {price}{ResourceManager.GetIconNameForDiamond()}";
        // Skipping is open to a player whose diamonds at least equal the price.
        GameObjectUtil.SetButtonInteractableWithInnerText(gameManager.player.diamond >= price, skipButton, skipButtonText, colorReverted: false);
        // Capped at 99 like the other counts, but as a number, because the language manager builds
        // the whole phrase from it.
        claimButtonBottomText.Text = gameManager.languageManager.GetRecruitClaim(Math.Min(Minions.GetPossibleClaimRecruitCount(now, overallRank), QueueMaxCount));
    }
}
