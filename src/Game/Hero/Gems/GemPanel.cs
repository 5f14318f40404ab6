/*
 * Asks for the last decision before a gem is inserted, removed or merged, and plays the payment.
 * One of the OpenTo methods fills the panel: each calls Open, which hides all variants but one,
 * and then adds its price and choices. The buttons report to the screen, which changes the
 * player's data and calls Pay for removals and merges. The screen then watches IsPaying to learn
 * when gold and gems have come to rest.
 */
namespace Quenmara;

/// <summary>The last question before a gem is put in, taken out or merged: which element, which gem, at what price.</summary>
public sealed class GemPanel : ViewPanel
{
    const float DisabledAlpha = 0.4f;

    readonly LanguageManager texts;
    readonly Label title, description;
    readonly GoldPrice price;
    readonly Row elements, sockets, upgrade;
    /// <summary>
    /// One button for each socket an item can have at most. The index is the socket's number, so
    /// unused ones are hidden and not left out.
    /// </summary>
    readonly Button[] gemsToRemove;
    readonly Button upgradeGemButton;
    readonly Label upgradeGemText;
    readonly ClipPlayer merging = new();
    readonly Particles sparks = Swarms.Make(new("City/Sparkle")
    {
        Life = new(0.4f, 0.9f), Size = new(24, 64), Growth = Swarms.Shrinking, Speed = new(60, 260), Turn = new(-60, 60),
    });

    /// <summary>By <see cref="Element.ElementType"/>.</summary>
    public readonly Button[] gemElements;

    public GemPanel(HeroProfileGems screen, LanguageManager texts)
    {
        this.texts = texts;
        // The index of a button is cast to the element, so the order of the buttons must follow
        // the enum.
        gemElements = Choices((int)Element.ElementType.Count, element => screen.OnElementChooserButton((Element.ElementType)element));
        gemsToRemove = Choices(Item.MaxSocketCount, screen.OnGemToRemoveChooserButton);
        var panel = new TitledPanel(new(410, 250, 1100, 580), 640)
        {
            Content =
            [
                new Button { Look = Theme.CloseButton, Place = new(1030, -40, 100, 100), Pressed = screen.OnExitConfirmationPanelButton },
                description = new() { Style = Theme.Body(38), Align = TextAlign.Middle, Lines = 1, Place = new(60, 76, 980, 60) },
                elements = new() { Place = new(60, 170, 980, 300), Along = Along.Middle, Gap = 24, Children = gemElements },
                sockets = new() { Place = new(60, 150, 980, 180), Along = Along.Middle, Gap = 60, Children = gemsToRemove },
                upgrade = new() { Place = new(60, 150, 980, 160), Along = Along.Middle, Gap = 12 },
                price = new(texts) { Place = new(90, 336, 920, 150) },
                upgradeGemButton = new()
                {
                    Look = Theme.GoldButton, Place = new(670, 400, 340, 100), Padding = new(16, 0), Pressed = screen.OnUpgradeGemButton,
                    Children = [upgradeGemText = new(texts.heroProfileGemsUpgradeButton) { Style = Theme.Outlined(46), Lines = 1 }],
                },
                sparks, merging,
            ],
        };
        title = panel.title;
        Content = [panel];
    }

    /// <summary>
    /// Each button captures its own i, as it is the parameter of the lambda and not a shared loop
    /// variable. Button 2 therefore reports 2.
    /// </summary>
    static Button[] Choices(int count, Action<int> pressed) => [.. Enumerable.Range(0, count).Select(i => new Button { Size = new(150), Pressed = () => pressed(i) })];

    static void Offer(Button choice, string pictureName, bool isPossible)
    {
        choice.Look = new(pictureName, pictureName);
        choice.Enabled = isPossible;
    }

    /// <summary>The gold is on its way out, or gems still become one.</summary>
    public bool IsPaying => price.IsPaying || !merging.Finished;

    public void OpenToInsert(uint gemLevel)
    {
        Open(texts.heroProfileGemsConfirmationInsertGemTitle, $"+{Player.GetGemBoost(gemLevel)}% {texts.heroProfileGemsConfirmationInsertGemDescription}", elements);
        // Every element is offered without a check, and no price is shown, as Open has switched it
        // off.
        for (int i = 0; i < gemElements.Length; i++) Offer(gemElements[i], Gem.GetPicture(gemLevel, (Element.ElementType)i), isPossible: true);
    }

    public void OpenToRemove(Player player, Item item)
    {
        Open(texts.heroProfileGemsConfirmationRemoveGemTitle, texts.heroProfileGemsConfirmationRemoveGemDescription, sockets);
        // Must come after Open, which hides the price.
        ShowPrice(player, Gold.GetRemoveGemCost(player, item), isAlone: true);
        for (int i = 0; i < gemsToRemove.Length; i++)
        {
            // The socket count is tested first, so that gems is not read beyond the item's
            // sockets. For sockets with levels 3, 0 and 2, buttons 0 and 2 appear and still report
            // 0 and 2.
            gemsToRemove[i].Active = i < item.socketCount && item.gems[i].level > 0;
            if (gemsToRemove[i].Active) Offer(gemsToRemove[i], item.gems[i].GetPicture(), GemWorkshop.IsRemovePossible(player, item, (uint)i));
        }
    }

    /// <summary>
    /// Needs a level below the highest, because the result is drawn as gemLevel + 1.
    /// </summary>
    public void OpenToUpgrade(Player player, uint gemLevel)
    {
        Open(texts.heroProfileGemsConfirmationUpgradeGemTitle, texts.heroProfileGemsConfirmationUpgradeGemDescription, upgrade);
        ShowPrice(player, Gold.GetUpgradeGemCost(player, gemLevel), isAlone: false);
        bool isPossible = GemWorkshop.IsUpgradePossible(player, gemLevel);
        // Merge relies on this order: the gems first, the arrow second to last, the result last.
        // Gems still missing are drawn faintly, and so is the result while the merge isn't
        // possible.
        upgrade.Children =
        [
            .. Enumerable.Range(0, (int)Player.GemsNeededForUpgrade).Select(place => Picture(gemLevel, 130, place < player.gems[gemLevel - 1])),
            new Image("Kit/ArrowRight") { Size = new(90) }, Picture(gemLevel + 1, 150, isPossible),
        ];
        merging.Rest();
        upgradeGemButton.Active = true;
        GameObjectUtil.SetButtonInteractableWithInnerText(isPossible, upgradeGemButton, upgradeGemText, colorReverted: false);
    }

    static Image Picture(uint gemLevel, float size, bool isThere) => new(Gem.GetPicture(gemLevel)) { Size = new(size), Alpha = isThere ? 1 : DisabledAlpha };

    void Open(string newTitle, string newDescription, Row content)
    {
        title.Text = newTitle;
        description.Text = newDescription;
        // All variants go off before the one asked for goes on, as the panel is reused and may
        // still show the last question.
        elements.Active = sockets.Active = upgrade.Active = price.Active = upgradeGemButton.Active = false;
        content.Active = true;
        Open();
    }

    /// <summary>Beside the button that pays it, or in the middle.</summary>
    void ShowPrice(Player player, uint cost, bool isAlone)
    {
        price.Active = true;
        // Alone, the cost is centred in a width of 800, so 150 + 400 = 550 is the middle of the
        // panel, which is 1100 wide. Otherwise it spans from 90 to 650 and ends before the button
        // at 670.
        price.X = isAlone ? 150 : 90;
        price.IsAlone = isAlone;
        price.Show(player, cost);
    }

    /// <summary>
    /// Called once the cost has been taken from the player. The visible row tells a merge from a
    /// removal, as only the merge has gems to move.
    /// </summary>
    public void Pay(Player player)
    {
        price.Pay(player);
        if (upgrade.Active) Merge();
    }

    /// <summary>The gems fly into the better one.</summary>
    void Merge()
    {
        const float Meeting = 0.3f, Delay = 0.05f, End = 0.75f;
        // Works on the pictures made by OpenToUpgrade, which still show the gems as they were
        // before the merge, although the player's data has already changed.
        var (arrow, made) = (upgrade.Children[^2], upgrade.Children[^1]);
        (merging.Parts["arrow"], merging.Parts["made"]) = (arrow, made);
        List<ClipTrack> tracks =
        [
            new("arrow", Channel.Alpha, [new(0, 1), new(0.12f, 0)]),
            new("made", Channel.Scale, [new(Meeting, 1, Ease.Out), new(Meeting + 0.15f, 1.5f), new(End, 1.15f)]),
        ];
        // The place doubles as the name that links a picture to its tracks, so the first gem is
        // "0".
        foreach (var (place, picture) in upgrade.Children.SkipLast(2).Index())
        {
            string name = $"{place}";
            merging.Parts[name] = picture;
            // Each gem sets off 0.05 after the one before. The third starts at 0.10, fades from
            // 0.32 to 0.40 and arrives at 0.40.
            float start = place * Delay;
            tracks.Add(new(name, Channel.Alpha, [new(start + Meeting - 0.08f, 1), new(start + Meeting, 0)]));
            // The track holds an offset from the picture's own place: 0 at the start, and at the
            // end the distance between the two middles.
            tracks.Add(new(name, Channel.X, [new(start, 0, Ease.In), new(start + Meeting, made.Place.Middle.X - picture.Place.Middle.X)]));
        }
        // Runs at Meeting, when the first gem arrives and the result begins to swell. The middle
        // is worked out only then, from where the result stands on the stage.
        merging.Event = _ => sparks.Emit(24, sparks.FromStage(made.StageBox.Middle));
        merging.Play(new Clip("Merge", End) { Tracks = [.. tracks], Events = [new(Meeting, 0)] });
    }
}
