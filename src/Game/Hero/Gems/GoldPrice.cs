/*
 * Shows the player's gold as a bar with a cost below it, and lets the bar run down when the cost
 * is paid. Show sets the bar to the gold at hand; Pay later reads the storage again and moves the
 * bar to what is left. The gold must therefore be taken between the two calls, and IsPaying holds
 * until the bar has come to rest.
 */
namespace Quenmara;

/// <summary>What something costs, under the gold that there is; when it is paid, the gold is seen to go.</summary>
public sealed class GoldPrice : Node
{
    readonly LanguageManager texts;
    readonly FillBar goldBar;
    readonly Label cost;

    public GoldPrice(LanguageManager texts)
    {
        this.texts = texts;
        Children =
        [
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Size = new(600, 48) },
            goldBar = new(
                new Image("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(8, 8, 584, 32) },
                new Label { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(8, 2, 584, 44) },
                new Label { Style = Theme.Body(28), Lines = 1, Place = new(620, 2, 300, 44) }),
            cost = new() { Style = Theme.Body(36) with { Font = Font.Black }, Lines = 1, Place = new(0, 84, 560, 60) },
        ];
    }

    /// <summary>No button stands beside the cost, which then lies under the middle.</summary>
    public bool IsAlone
    {
        set
        {
            // Centred in 800, the text has its middle at 400. Beside a button it starts at the
            // left and keeps to 560.
            cost.Align = value ? TextAlign.Middle : TextAlign.Left;
            cost.Width = value ? 800 : 560;
        }
    }

    public bool IsPaying => !goldBar.IsFinished();

    public void Show(Player player, uint price)
    {
        var storage = player.GetGoldStorage();
        goldBar.Init(storage.currentCapacity, storage.maxCapacity, new() { MaxValuePrefix = texts.maxCapacityPrefix, ConstantTimeToFillMaxValue = true });
        cost.Text = $"{texts.heroProfileGemsCost}  {NumberUtil.NumberWithShortendEncoding(price, false)}{ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Gold)}";
        // Gold equal to the price is enough: 500 for a price of 500 keeps the normal colour, 499
        // gives the warning.
        cost.Colour = storage.currentCapacity >= price ? Theme.Ink : Theme.Warning;
    }

    public void Pay(Player player)
    {
        // Takes the amount from the storage and not from a price, so the bar ends at what the
        // player really has.
        goldBar.SetValue(player.GetGoldStorage().currentCapacity);
        goldBar.Join();
    }
}
