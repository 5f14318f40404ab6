namespace Quenmara;

/// <summary>Three stalls that trade one resource for another, and the ways to get new offers before their time.</summary>
public sealed class MarketPanel : ViewPanel
{
    /// <summary>Lies over the stalls.</summary>
    public readonly MarketTradePanel trade;

    public readonly MarketOfferPanel[] offers;
    public readonly Button watchAdButton, diamondButton;

    readonly GameManager gameManager;
    readonly Label timer = new() { Style = Theme.Outlined(54), Lines = 1 };
    readonly Label diamondText = new($"{Diamond.MarketNewOfferCost}{ResourceManager.GetIconNameForDiamond()}") { Style = Theme.Outlined(50), Lines = 1 };
    TimeSpan timeLeft;
    bool isChanging;

    public MarketPanel(GameManager gameManager, Action onExit)
    {
        this.gameManager = gameManager;
        var texts = gameManager.languageManager;
        trade = new(texts, OnMarketTradeConfirmButton, CloseTrade);
        Content =
        [
            Theme.TitlePlate(new(610, 10, 700, 118)),
            new Label(texts.marketTitle) { Style = Theme.Outlined(60), Align = TextAlign.Middle, Lines = 1, Place = new(690, 20, 540, 84) },
            new Button { Look = Theme.CloseButton, Place = new(1788, 22, 104, 104), Pressed = onExit },
            .. offers = [.. Enumerable.Range(0, (int)MarketManager.OfferCount).Select(id => new MarketOfferPanel(Market, (uint)id, OnUseMarketOfferButton))],

            Theme.Panel(new(1420, 206, 460, 830)),
            new Column
            {
                Place = new(1464, 250, 372, 738), Across = Across.Stretch, Along = Along.Apart,
                Children =
                [
                    new Label(texts.marketNewOffer) { Style = Theme.Body(36) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1 },
                    new Row
                    {
                        Height = 96, Along = Along.Middle, Gap = 14,
                        Children = [new Image("Kit/Glass") { Slice = Slice.All(32), Fills = true }, new Image("UI/Clock") { Size = new(70) }, timer],
                    },
                    new Label(string.Format(texts.marketDescription, MarketManager.MarketNewOfferFrequency))
                    {
                        Style = Theme.Body(29) with { LineSpacing = 1.2f }, Lines = 10, Width = 372, Height = 390,
                    },
                    new Label(texts.marketRefresh) { Style = Theme.Body(38) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1 },
                    new Row
                    {
                        Height = 104, Along = Along.Apart,
                        Children =
                        [
                            watchAdButton = new()
                            {
                                Look = Theme.BlueButton, Width = 158, Height = 104, Pressed = OnMarketAdButton, Children = [new Image("Advisor/Video") { Size = new(82) }],
                            },
                            new Label(texts.marketOr) { Style = Theme.Body(30) with { Font = Font.Bold }, Lines = 1 },
                            diamondButton = new() { Look = Theme.GoldButton, Width = 158, Height = 104, Pressed = OnMarketSkipAdButton, Children = [diamondText] },
                        ],
                    },
                ],
            },
        ];
    }

    MarketManager Market => gameManager.rules.marketManager;
    Player Player => gameManager.player;
    DateTime Now => gameManager.rules.clock.CurrentDateTime;

    public void Show(DateTime now)
    {
        if (now >= Player.market.nextMarketOffer) Market.LoadNextMarketOffer(now);
        ShowOffers();
        RefreshDiamondButton();
        Open();
        OnUpdate(now);
    }

    /// <summary>One frame in which it is open. Nothing is replaced under the player's hands.</summary>
    public void OnUpdate(DateTime now)
    {
        if (isChanging) return;
        ShowTimer(now);
        if (trade.IsOpen) return;
        watchAdButton.Enabled = gameManager.adMobManager.IsAdLoaded(AdMobManager.AdUnitType.Market);
        if (now >= Player.market.nextMarketOffer) ChangeOffers();
    }

    void ChangeOffers()
    {
        isChanging = true;
        foreach (var offer in offers) offer.offerPanel.FadeOut(offer == offers[^1] ? ShowNextOffers : null);
    }

    void ShowNextOffers()
    {
        Market.LoadNextMarketOffer(Now);
        ShowOffers();
    }

    void ShowOffers()
    {
        isChanging = false;
        foreach (var (panel, offer) in offers.Zip(Market.GetMarketOffers()))
        {
            panel.Init(offer);
            panel.offerPanel.FadeIn();
        }
    }

    void ShowTimer(DateTime now)
    {
        var left = Player.market.nextMarketOffer - now;
        if (left == timeLeft) return;
        timeLeft = left;
        timer.Text = DateUtil.FormatAsCountdown(left);
    }

    void RefreshDiamondButton() =>
        GameObjectUtil.SetButtonInteractableWithInnerText(Player.diamond > 0, diamondButton, diamondText, colorReverted: false);

    // ---- buttons

    void OnUseMarketOfferButton(MarketOffer offer)
    {
        if (isChanging) return;
        trade.Show(offer);
        gameManager.audioManager.PlayTabOpen();
    }

    void OnMarketAdButton()
    {
        if (isChanging) return;
        watchAdButton.Enabled = false;
        gameManager.adMobManager.ShowAd(AdMobManager.AdUnitType.Market);
    }

    void OnMarketSkipAdButton()
    {
        if (isChanging || !Market.BuyNextMarketOffer(Now)) return;
        RefreshDiamondButton();
        gameManager.audioManager.PlayPayDiamond();
    }

    /// <summary>The price may have changed since the question was asked: then nothing is traded.</summary>
    void OnMarketTradeConfirmButton()
    {
        if (!trade.IsOpen) return;
        bool isTraded = Market.UseOffer(Now, trade.Offer);
        foreach (var offer in offers) offer.Refresh();
        RefreshDiamondButton();
        trade.Close();
        if (isTraded)
        {
            offers.First(offer => offer.Offer == trade.Offer).Seal();
            gameManager.audioManager.PlayCollectRewards();
        }
        else gameManager.audioManager.PlayTabClose();
    }

    /// <summary>Back to the stalls.</summary>
    public void CloseTrade()
    {
        trade.Close();
        gameManager.audioManager.PlayTabClose();
    }
}
