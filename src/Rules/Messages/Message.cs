/*
 * Turns a ranking result into a notice with a subject, a body and diamonds, and carries it to and
 * from a save string. Three parameter lists, each null when empty, hold the variable parts as
 * text, and numbers in them are parsed on use. Decoding fills the fields in the order in which
 * encoding wrote them, then works out the rewards from the type and the reward parameters.
 */
using System.Globalization;

namespace Quenmara;

/// <summary>A notice in the inbox, with its rewards.</summary>
public sealed partial class Message : IStringEncodable
{
    public const uint DefaultVersion = 0;

    public MessageType type;
    public uint version = DefaultVersion;

    /// <summary>In seconds since the game's first day.</summary>
    public uint timestamp;

    public bool read;
    public bool claimed;

    // What the texts and the rewards are filled with.
    public List<string>? subjectParams;
    public List<string>? contentParams;
    public List<string>? rewardParams;

    /// <summary>Worked out from the type and its parameters, and never saved.</summary>
    public List<CommonReward>? rewards;

    /// <summary>All of them in diamonds. Who has no place over all still gets those of the rank.</summary>
    public static List<CommonReward>? PrepareRewards(MessageType messageType, List<string>? rewardParams)
    {
        switch (messageType)
        {
            case MessageType.RegionRanking: return [Pay(Diamond.GetDiamondsForRegionRankingPosition(ReadNumber(rewardParams, 0)))];
            case MessageType.WarRanking: return [Pay(Diamond.GetDiamondsForWarRankingPosition(ReadNumber(rewardParams, 0)))];
            case MessageType.OverallRanking:
                // The first parameter is the position, 0 for none. The second is what the rank is
                // calculated from, unlike in contentParams, where the second is the rank itself.
                uint position = ReadNumber(rewardParams, 0);
                uint rank = Ranking.CalculateOverallRank(ReadNumber(rewardParams, 1));
                // Ranks count from 1 and the table from 0, so rank 1 takes entry 0.
                var forRank = Pay(Diamond.DiamondsForOverallRank[(int)rank - 1]);
                return position == 0 ? [forRank] : [Pay(Diamond.GetDiamondsForOverallRankingPosition(position)), forRank];
            default: return null;
        }

        static CommonReward Pay(uint diamonds) => new(CommonReward.Type.Diamond, diamonds);
    }

    /// <summary>Sorts by time, then by type.</summary>
    public ulong GetKey() => timestamp * (ulong)MessageType.Count + (ulong)type;

    /// <summary>The overall rank that the letter is about.</summary>
    public uint GetOverallRank() => ReadNumber(contentParams, 1);

    public string GetSubject(LanguageManager languageManager)
    {
        string subject = languageManager.messageSubjects[(int)type];
        // Without parameters the text skips formatting, which would throw on a placeholder that
        // has no value.
        return subjectParams == null ? subject : string.Format(subject, [.. subjectParams]);
    }

    public string GetContent(LanguageManager languageManager, Player player)
    {
        if (contentParams == null) return languageManager.messageContents[(int)type];
        uint position = ReadNumber(contentParams, 0);
        if (type != MessageType.OverallRanking) return GetContent(languageManager.GetPosition(position));
        string rankName = languageManager.rankingOverallRankNames[(int)ReadNumber(contentParams, 1) - 1];
        // Position 0 has a text of its own, which takes the rank's name as its only value.
        return position == 0
            ? string.Format(languageManager.messageContentWithoutPosition, rankName)
            : GetContent(languageManager.GetPosition(position), rankName);

        string GetContent(params object[] args) =>
            languageManager.GetMessageContent(languageManager.messageContents, type, player.heroSex, args);
    }

    public string EncodeAsString(uint levelInHierarchy)
    {
        var writer = new SaveWriter(levelInHierarchy).Add((uint)type).Add(version).Add(timestamp).Add(read).Add(claimed);
        // Null and empty lists are both written as an empty text, so the fields after them keep
        // their places.
        foreach (var parameters in (List<string>?[])[subjectParams, contentParams, rewardParams])
            writer.Add(string.Join(StringUtil.ListLevelSeparator[levelInHierarchy], parameters ?? []));
        return writer.ToString();
    }

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        uint number = reader.ReadNumber();
        // Checked before the cast to a byte, in which 256 would become 0 and pass for
        // RegionRanking.
        if (number >= (uint)MessageType.Count) throw new FormatException($"There is no message of type {number}: \"{str}\"");
        type = (MessageType)number;
        version = reader.ReadNumber();
        timestamp = reader.ReadNumber();
        read = reader.ReadFlag();
        claimed = reader.ReadFlag();
        subjectParams = ReadParameters();
        contentParams = ReadParameters();
        rewardParams = ReadParameters();
        // Needs the type and rewardParams read above; a missing or malformed number in them makes
        // the whole decoding fail with a FormatException.
        rewards = PrepareRewards(type, rewardParams);

        List<string>? ReadParameters() => reader.ReadTexts() is { Length: > 0 } parameters ? [.. parameters] : null;
    }

    /// <summary>
    /// Accepts plain digits only: a sign, a space or a group separator is refused, as is a null
    /// list or an index past its end. The error counts parameters from 1.
    /// </summary>
    static uint ReadNumber(List<string>? parameters, int index) =>
        uint.TryParse(parameters?.ElementAtOrDefault(index), NumberStyles.None, CultureInfo.InvariantCulture, out uint number)
            ? number
            : throw new FormatException(
                $"Parameter {index + 1} of a message should be a number: \"{string.Join(' ', parameters ?? [])}\"");
}
