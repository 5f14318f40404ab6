/*
 * Lays out one reward slot in proportion to its height, and Show fills it with picture and amount.
 */
namespace Quenmara;

/// <summary>One reward of several: its picture on an inset, and the amount below.</summary>
public sealed class QuestReward : Node
{
    public readonly Image icon;
    public readonly Label value;

    public QuestReward(float width, float height)
    {
        Size = new(width, height);
        // At a height of 138 the picture ends near 97 and the amount starts near 86, so the amount
        // overlaps the picture's lower edge.
        float side = height * 0.66f, letters = height * 0.25f;
        Children =
        [
            new Image("Kit/Inset") { Slice = Slice.All(32, 0.6f), Fills = true },
            icon = new() { Place = new((width - side) / 2, height * 0.04f, side, side) },
            value = new() { Style = Theme.Outlined(letters), Align = TextAlign.Middle, Lines = 1, Place = new(2, height - letters * 1.5f, width - 4, letters * 1.4f) },
        ];
    }

    public void Show(CommonReward reward, string amount)
    {
        icon.PictureName = reward.GetRawSprite();
        value.Text = amount;
    }
}
