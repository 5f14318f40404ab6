namespace Quenmara;

public sealed partial class Message
{
    const string UnreadableMessage = "Inbox message skipped: {0}";

    /// <summary>Fills the inbox of a player that is being loaded. What can't be read is left out: a notice isn't worth the game.</summary>
    public static void LoadInbox(Player player, string messages)
    {
        player.messages.Clear();
        foreach (string text in messages.Split(StringUtil.ListSeparator, StringSplitOptions.RemoveEmptyEntries))
        {
            var message = new Message();
            try
            {
                message.DecodeFromString(text, 0);
                player.messages.TryAdd(message.GetKey(), message);
            }
            catch (FormatException e)
            {
                player.rules.reports.LogMessage(player.rndHash, UnreadableMessage, e.Message);
            }
        }
        player.rules.OnInboxChanged();
    }

    /// <summary>The player has opened it.</summary>
    public void Read(Player player)
    {
        if (read) return;
        read = true;
        player.newElement.OnInboxContentChange();
        player.rules.saves.SaveDelayed();
    }

    /// <summary>Pays the rewards, once, and tells whether it did.</summary>
    public bool Claim(DateTime now, Player player)
    {
        if (claimed) return false;
        claimed = true;
        foreach (var reward in rewards ?? []) reward.Claim(now, player, quest: null, expired: false, updateStorages: true);
        player.rules.saves.SaveDelayed();
        player.rules.OnInboxChanged();
        return true;
    }

    /// <summary>Unclaimed rewards go with it.</summary>
    public void Delete(Player player)
    {
        player.messages.Remove(GetKey());
        player.rules.saves.SaveDelayed();
        player.rules.OnInboxChanged();
    }
}
