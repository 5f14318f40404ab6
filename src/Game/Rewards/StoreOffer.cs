namespace Quenmara;

/// <summary>Something for sale, with its price on the button. What the player can't pay is dimmed.</summary>
public sealed class StoreOffer : Node
{
    const float Dimmed = 0.5f;

    readonly Image picture;
    readonly Node goods;
    readonly Label price;
    readonly Image badge;
    public readonly Button button;

    public StoreOffer(Box place, Box buttonPlace, Action pressed, params Node[] goods)
    {
        Children =
        [
            this.goods = new Kept { Place = place, Children = [picture = new() { Fills = true }, .. goods] },
            button = new() { Look = Theme.GoldButton, Place = buttonPlace, Pressed = pressed, Children = [price = new() { Style = Theme.Outlined(44), Lines = 1 }] },
            badge = new("Kit/BadgeNew") { Place = new(buttonPlace.Right - 30, buttonPlace.Y - 22, 50, 50), Active = false },
        ];
    }

    public void Show(string? pictureName, string priceText) => (picture.PictureName, price.Text) = (pictureName, priceText);

    public void SetAffordable(bool isAffordable, bool isMarked)
    {
        button.Enabled = isAffordable;
        button.Alpha = isAffordable ? 1 : Dimmed;
        goods.Alpha = isAffordable ? 1 : 0.75f;
        badge.Active = isMarked;
    }
}
