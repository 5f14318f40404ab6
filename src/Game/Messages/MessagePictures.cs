namespace Quenmara;

/// <summary>How letters look in the inbox.</summary>
public static class MessagePictures
{
    extension(Message message)
    {
        /// <summary>The seal of the ranking that the letter is about.</summary>
        public string GetSeal() => message.type switch
        {
            Message.MessageType.RegionRanking => "UI/InboxRegion",
            Message.MessageType.WarRanking => "UI/InboxWar",
            _ => $"UI2/Rank{message.GetOverallRank()}",
        };

        public string GetDate() => FormatDate(message.timestamp);
    }

    /// <summary>The same in every language.</summary>
    public static string FormatDate(uint seconds) => DateUtil.SecondsToDateTime(seconds).ToString("M/d/yyyy");
}
