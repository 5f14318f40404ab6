namespace Quenmara;

/// <summary>Asks whether an offer of the market is to be taken.</summary>
public sealed class MarketTradePanel : ViewPanel
{
    public readonly Button tradeButton;

    readonly LanguageManager texts;
    readonly Image offeredResource = new() { Place = new(764, 290, 392, 359) };
    readonly Label offeredValue = new() { Style = Theme.Outlined(94), Align = TextAlign.Middle, Lines = 1, Place = new(858, 516, 204, 120) };
    readonly Label price = new() { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(664, 676, 592, 68) };

    public MarketTradePanel(LanguageManager texts, Action onTrade, Action onExit)
    {
        this.texts = texts;
        Content =
        [
            Theme.Panel(new(560, 214, 800, 700)),
            Theme.TitlePlate(new(660, 156, 600, 112)),
            new Label(texts.marketTradeTitle) { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(730, 162, 460, 84) },
            new Button { Look = Theme.CloseButton, Place = new(1290, 176, 104, 104), Pressed = onExit },
            new Image("Kit/Halo") { Place = new(640, 230, 640, 460), Alpha = 0.7f },
            offeredResource, offeredValue,
            new Sparkle(716, 344, 62), new Sparkle(1146, 396, 76), new Sparkle(1118, 588, 44), new Sparkle(742, 560, 40),
            Theme.Stretched("Kit/Inset", new(640, 668, 640, 84), 0.7f), price,
            tradeButton = new()
            {
                Look = Theme.GoldButton, Place = new(760, 770, 400, 108), Breathes = true, Pressed = onTrade,
                Children = [new Label(texts.marketTradeButton) { Style = Theme.Outlined(54), Lines = 1 }],
            },
        ];
    }

    public MarketOffer Offer { get; private set; } = null!;

    public void Show(MarketOffer offer)
    {
        Offer = offer;
        offeredResource.PictureName = MarketOfferPanel.PictureOf(offer.offeredResource);
        offeredValue.Text = NumberUtil.NumberWithShortendEncoding(offer.offeredValue, false);
        price.Text = $"{texts.marketTradePrice}  {MarketOfferPanel.PriceOf(offer)}";
        Open();
    }
}
