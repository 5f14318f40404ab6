using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

using ElementType = Element.ElementType;

/// <summary>One kind of recruits: what they cost, or how many are on their way.</summary>
public sealed class RecruitBar : Node
{
    const uint QueueMaxCount = 99;

    public static readonly Vector2 BarSize = new(844, 190);

    /// <summary>The most that a recruit of the rank can have.</summary>
    static readonly int[] stars = [1, 2, 1, 2, 2, 2, 2, 3, 3, 3, 3, 3];

    public readonly Button recruitButton, skipButton, claimButton, incrementButton, decrementButton;

    readonly GameManager gameManager;
    readonly uint overallRank;
    readonly Label tokenCost = Cost(), woodCost = Cost();
    readonly Label recruitButtonTopText, skipButtonText, claimButtonBottomText, possibleRecruitCountText;
    readonly Label currentRecruitQueueCount = new() { Style = Theme.Outlined(36), Align = TextAlign.Middle, Lines = 1, Place = new(626, 10, 128, 46) };
    readonly Label currentRecruitQueueTime = new() { Style = Theme.Body(26) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(620, 50, 140, 36) };
    readonly Image check = new("Kit/Check") { Place = new(660, 14, 60, 60) };
    readonly Node option, costPanel, recruitControlPanel, lockedPanel;

    public RecruitBar(GameManager gameManager, uint overallRank, RecruitPanel panel)
    {
        (this.gameManager, this.overallRank) = (gameManager, overallRank);
        Size = BarSize;
        var texts = gameManager.languageManager;
        var (name, description) = Minions.GetRecruitNameAndDescription(overallRank);
        var place = new Box(556, 84, 268, 90);
        Children =
        [
            new Image("Kit/Row") { Slice = Slice.All(32), Fills = true },
            option = new()
            {
                Size = BarSize,
                Children =
                [
                    .. Cards(Minions.GetRecruitElement(overallRank)),
                    new Image(string.Create(CultureInfo.InvariantCulture, $"Cards/Stars{stars[overallRank - 1]}")) { Place = new(21, 132, 144, 36) },
                    new Label(name) { Style = Theme.Body(40) with { Font = Font.Black }, Lines = 1, Place = new(190, 22, 340, 54) },
                    new Label(description) { Style = Theme.Body(26), VerticalAlign = VerticalAlign.Top, Lines = 3, Place = new(190, 80, 346, 104) },
                ],
            },
            costPanel = new Row { Place = new(556, 12, 268, 66), Along = Along.Middle, Gap = 10, Children = [Icon("RecruitToken"), tokenCost, Icon("WoodIcon"), woodCost] },
            recruitButton = new()
            {
                Look = Theme.GreenButton, Place = place, Pressed = () => panel.OnStart(overallRank),
                Children = [Lines(recruitButtonTopText = new(texts.recruitButtons[0]), new(DateUtil.FormatAsCountdown(0, 0, MinionInfo.GetRecruitTimeInSeconds(overallRank))))],
            },
            skipButton = new() { Look = Theme.BlueButton, Place = place, Pressed = () => panel.OnSkip(overallRank), Children = [skipButtonText = new() { Style = Theme.Outlined(38), Lines = 1 }] },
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
                    possibleRecruitCountText = new() { Style = Theme.Outlined(25) with { Colour = Theme.Gold }, Align = TextAlign.Right, Lines = 1, Place = new(772, 50, 52, 34), Touchable = false },
                    currentRecruitQueueCount, currentRecruitQueueTime, check,
                ],
            },
            lockedPanel = new Row
            {
                Place = new(548, 20, 280, 150), Gap = 12, Along = Along.Middle,
                Children =
                [
                    new Image("UI/Padlock") { Size = new(72) },
                    new Column
                    {
                        Across = Across.Start,
                        Children =
                        [
                            new Label(texts.recruitLockedOption) { Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Lines = 1 },
                            new Label(texts.rankingOverallRankNames[(int)overallRank - 1]) { Style = Theme.Outlined(28), Width = 180, Lines = 2 },
                        ],
                    },
                ],
            },
        ];
    }

    MinionInfo Minions => gameManager.player.minionInfo;

    static Label Cost() => new() { Style = Theme.Outlined(36), Lines = 1 };

    static Image Icon(string name) => new($"UI/{name}") { Size = new(56) };

    static Button Small(float x, string sign, Action pressed) => new()
    {
        Look = Theme.BlueButton with { Slice = Slice.All(32, 0.6f) }, Place = new(x, 14, 64, 62), Pressed = pressed, Children = [new Label(sign) { Style = Theme.Outlined(46), Lines = 1 }],
    };

    static Column Lines(Label top, Label bottom)
    {
        (top.Style, top.Lines, bottom.Style, bottom.Lines) = (Theme.Outlined(38), 1, Theme.Outlined(25), 1);
        return new() { Gap = -8, Along = Along.Middle, Across = Across.Middle, Children = [top, bottom] };
    }

    /// <summary>One card where the element is known, else a hand of any.</summary>
    static IEnumerable<Node> Cards(ElementType? element) => element is { } known
        ? [Card(known, 57, 0)]
        : [Card(ElementType.Wind, 35, -14), Card(ElementType.Earth, 79, 14), Card(ElementType.Fire, 57, 0)];

    static Image Card(ElementType element, float x, float turn) => new($"Cards/Back{element}") { Place = new(x, turn == 0 ? 23 : 30, 72, 95), Rotation = turn };

    public void Refresh(DateTime now, uint playerOverallRank)
    {
        bool isLocked = playerOverallRank < overallRank;
        bool isQueued = Minions.GetRecruitState(now, overallRank, out uint count, out uint timeLeftInSeconds);
        bool isDone = isQueued && timeLeftInSeconds == 0;
        uint possible = Minions.GetPossibleRecruitCount(now, overallRank);
        option.Alpha = isLocked && !isQueued ? 0.45f : 1;
        lockedPanel.Active = isLocked && !isQueued;
        costPanel.Active = recruitButton.Active = !isLocked && !isQueued;
        recruitControlPanel.Active = isQueued;
        skipButton.Active = isQueued && !isDone;
        claimButton.Active = check.Active = isDone;
        currentRecruitQueueCount.Active = currentRecruitQueueTime.Active = !isDone;
        if (isQueued) ShowQueue(now, possible, count, timeLeftInSeconds);
        else ShowCost(possible);
    }

    void ShowCost(uint possible)
    {
        var cost = Minions.GetRecruitCost(overallRank);
        ShowPrice(tokenCost, (uint)cost[0].rewardValue, Minions.recruitToken);
        ShowPrice(woodCost, (uint)cost[1].rewardValue, gameManager.player.playerWorld.storages[(int)PlayerWorld.ResourceType.Wood].currentCapacity);
        GameObjectUtil.SetButtonInteractableWithInnerText(possible > 0, recruitButton, recruitButtonTopText, colorReverted: false);
    }

    static void ShowPrice(Label label, uint price, uint held)
    {
        label.Text = NumberUtil.NumberWithSeparator(price);
        label.Colour = held >= price ? SKColors.White : LabelText.NegativeColor;
    }

    void ShowQueue(DateTime now, uint possible, uint count, uint timeLeftInSeconds)
    {
        uint price = Diamond.GetDiamondsForInterval(timeLeftInSeconds);
        currentRecruitQueueCount.Text = NumberUtil.NumberToStringWithMaximum(count, QueueMaxCount);
        currentRecruitQueueTime.Text = DateUtil.FormatAsCountdown(0, 0, timeLeftInSeconds);
        possibleRecruitCountText.Text = NumberUtil.NumberToStringWithMaximum(possible, QueueMaxCount);
        incrementButton.Enabled = possible > 0;
        decrementButton.Enabled = count > 0;
        skipButtonText.Text = $"{gameManager.languageManager.recruitButtons[1]} {price}{ResourceManager.GetIconNameForDiamond()}";
        GameObjectUtil.SetButtonInteractableWithInnerText(gameManager.player.diamond >= price, skipButton, skipButtonText, colorReverted: false);
        claimButtonBottomText.Text = gameManager.languageManager.GetRecruitClaim(Math.Min(Minions.GetPossibleClaimRecruitCount(now, overallRank), QueueMaxCount));
    }
}
