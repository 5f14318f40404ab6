/*
 * Shows one market offer: the stall behind, and before it the resource, its price button and the
 * mark for a used offer. Init takes in an offer and fills in the texts, then Refresh asks the
 * MarketManager whether it is used or affordable. Refresh can be called alone when only that has
 * changed, but Init must have run once before it.
 */
namespace Quenmara;

/// <summary>A stall of the market with its offer.</summary>
public sealed class MarketOfferPanel : Node
{
    const float DisabledAlpha = 0.5f;

    readonly MarketManager market;
    readonly Image offeredResource = new() { Place = new(44, 238, 352, 322.7f) };
    readonly Label offeredValue = new() { Style = Theme.Outlined(84), Align = TextAlign.Middle, Lines = 1, Place = new(128, 440, 184, 108) };
    readonly Label price = new() { Style = Theme.Outlined(46), Lines = 1 };
    readonly Node usedMask;

    /// <summary>Fades when the set is replaced.</summary>
    public readonly Node offerPanel;

    /// <summary>Opens the confirmation.</summary>
    public readonly Button button;

    /// <summary>
    /// The button reads Offer when it is pressed, not when it is built, so after another Init it
    /// passes on the new offer.
    /// </summary>
    public MarketOfferPanel(MarketManager market, uint id, Action<MarketOffer> pressed)
    {
        this.market = market;
        // The id sets the column: 0 starts at 44, 1 at 500 and 2 at 956, with a gap of 16 between
        // stalls 440 wide.
        Place = new(44 + 456 * id, 206, 440, 830);
        Children =
        [
            new Kept { Children = [Stall(id), .. id == MarketManager.SpecialOfferId ? Crown() : []] },
            offerPanel = new()
            {
                Fills = true,
                Children =
                [
                    offeredResource, offeredValue,
                    button = new() { Look = Theme.GoldButton, Place = new(44, 642, 352, 116), Pressed = () => pressed(Offer), Children = [price] },
                    usedMask = new()
                    {
                        Fills = true, Touchable = false,
                        Children = [new Image("Kit/Stamp") { Place = new(60, 296, 320, 192) }, new Image("Kit/Check") { Place = new(155, 327, 130, 130), Rotation = -8 }],
                    },
                ],
            },
        ];
    }

    /// <summary>
    /// Null until Init has run, so neither Refresh nor a press may come earlier.
    /// </summary>
    public MarketOffer Offer { get; private set; } = null!;

    /// <summary>Its awning hangs over a little at both sides.</summary>
    static Image Stall(uint id) => new($"City/MarketStall{id}") { Position = new(-6, 0) };

    /// <summary>The special offer stands in light, under a crest.</summary>
    static Node[] Crown() =>
    [
        new Clipped { Place = new(52, 140, 336, 412), Children = [new Image("Cards/Rays") { Place = new(-112, -10, 560, 560), Alpha = 0.85f }] },
        new Clipped { Place = new(-10, 0, 460, 172), Children = [new Node { Position = new(10, 0), Children = [Stall(MarketManager.SpecialOfferId)] }] },
        new Image("City/MarketCrest") { Place = new(110, -78, 220, 179) },
    ];

    public void Init(MarketOffer offer)
    {
        Offer = offer;
        offeredResource.PictureName = PictureOf(offer.offeredResource);
        offeredValue.Text = NumberUtil.NumberWithShortendEncoding(offer.offeredValue, false);
        price.Text = PriceOf(offer);
        Refresh();
    }

    public void Refresh()
    {
        bool isUsed = market.IsOfferUsed(Offer.id), isAffordable = market.IsOfferAffordable(Offer);
        // A used offer and one that is too dear both lock the button and dim to half, but only the
        // used one gets the mask with its stamp.
        button.Enabled = isAffordable && !isUsed;
        usedMask.Active = isUsed;
        offeredResource.Alpha = offeredValue.Alpha = button.Alpha = isUsed || !isAffordable ? DisabledAlpha : 1;
    }

    /// <summary>The player has just taken it.</summary>
    public void Seal() => usedMask.Stamp();

    public static string PictureOf(PlayerWorld.ResourceType resourceType) => $"UI/Market{resourceType}Offer";

    /// <summary>
    /// Diamonds are added only if the offer asks for some: with 0 the text is the resource amount
    /// and its icon, with 5 it goes on with two spaces, 5 and the diamond icon.
    /// </summary>
    public static string PriceOf(MarketOffer offer)
    {
        string price = NumberUtil.NumberWithShortendEncoding(offer.neededValue, false) + ResourceManager.GetIconNameForResource(offer.neededResource);
        return offer.neededDiamonds == 0 ? price : $"{price}  {offer.neededDiamonds}{ResourceManager.GetIconNameForDiamond()}";
    }
}
