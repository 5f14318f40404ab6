/*
 * Shows one reward as an icon with its amount, either taken from a message by index or given
 * directly as type and text.
 */
namespace Quenmara;

/// <summary>What a letter still holds: a picture and a number.</summary>
public sealed class InboxReward : Row
{
    readonly Image icon;
    readonly Label value;

    public InboxReward(float side, float letters)
    {
        Gap = 4;
        Children = [icon = new() { Size = new(side) }, value = new() { Style = Theme.Outlined(letters), Lines = 1 }];
    }

    /// <summary>Nothing once it is claimed.</summary>
    public void Show(GameManager gameManager, Message message, int index)
    {
        // Null if the letter is claimed, has no reward list or has fewer rewards than index + 1;
        // the slot then hides itself.
        var reward = message.claimed ? null : message.rewards?.ElementAtOrDefault(index);
        Active = reward != null;
        if (reward != null) Show(reward.rewardType, reward.GetRewardValueString(gameManager.rules));
    }

    public void Show(CommonReward.Type type, string amount)
    {
        // The reward of 0 is made just to ask it for the picture of its type.
        icon.PictureName = new CommonReward(type, 0).GetRawSprite();
        value.Text = amount;
    }
}
