/*
 * Turns the results of one battle day into inbox messages. Any day can bring a region message, but
 * the overall and war ones come only with Volcanic, the last region of a war. CreateMessage fills
 * each message, and AddMessage drops it if its key is already in player.messages, so a save
 * follows only when something new went in.
 */
namespace Quenmara;

public sealed partial class Ranking
{
    /// <summary>
    /// The server's results of a battle day become messages, once each. A position of 0 means not ranked; over all,
    /// that still leaves the reward of the rank.
    /// </summary>
    public static void HandleRankingSummary(
        Player player, uint timestamp, uint day, uint overallVp, uint overallPosition, uint warPosition, uint regionPosition)
    {
        bool isChanged = false;
        if (PlayerWorld.GetRegion(day) == PlayerWorld.RegionType.Volcanic)
        {
            // The text gets the rank and the reward gets the points: 1000000 points meet the first
            // three requirements, so the text shows rank 3.
            Add(Message.MessageType.OverallRanking, [overallPosition, CalculateOverallRank(overallVp)], [overallPosition, overallVp]);
            if (warPosition > 0) Add(Message.MessageType.WarRanking, [warPosition], [warPosition]);
        }
        if (regionPosition > 0) Add(Message.MessageType.RegionRanking, [regionPosition], [regionPosition]);
        if (isChanged) player.rules.saves.SaveDelayed();

        // The |= operator does not short-circuit, so AddMessage still runs after an earlier
        // message has set isChanged.
        void Add(Message.MessageType type, uint[] content, uint[] reward) =>
            isChanged |= AddMessage(player, CreateMessage(type, timestamp, content, reward));
    }

    static Message CreateMessage(Message.MessageType type, uint timestamp, uint[] content, uint[] reward)
    {
        var rewardParams = ConvertToTexts(reward);
        return new Message
        {
            type = type,
            timestamp = timestamp,
            contentParams = ConvertToTexts(content),
            rewardParams = rewardParams,
            rewards = Message.PrepareRewards(type, rewardParams),
        };
    }

    static List<string> ConvertToTexts(uint[] numbers) => [.. numbers.Select(number => number.ToString())];

    static bool AddMessage(Player player, Message message)
    {
        if (!player.messages.TryAdd(message.GetKey(), message)) return false;
        player.rules.OnInboxChanged();
        return true;
    }
}
