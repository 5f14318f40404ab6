/*
 * Carries a player's whole record to the code that loads it. PlayerSaveData.ToResponse fills it by
 * reflection, matching fields by name, so a name changed here alone leaves its field at the
 * default without an error. Matched fields have to be uint or string, since a text is parsed for
 * the first and stored as it is for the second.
 */
namespace Quenmara;

/// <summary>The player as the server keeps it: counters as numbers, everything else as the text that was saved.</summary>
public sealed class LoadPlayerResponse : ServerResponse
{
    /// <summary>
    /// PlayerSaveData has no field of this name, nor playerId, src, playerCode or appVersion, so
    /// ToResponse leaves these five at 0 or empty.
    /// </summary>
    public uint currentDateTime;
    public uint playerId;
    public string userId = "";
    public string src = "";
    public string playerCode = "";

    /// <summary>The version of the game that saved the player.</summary>
    public string appVersion = "";

    public string name = "";
    public uint version;
    public uint marketing;
    public string newElement = "";
    public uint currentAdvice;
    public uint inGameAdvices;
    public uint sex;
    public uint race;
    public uint head;
    public uint lvl;
    public uint xp;
    public uint parent;
    public string refFriends = "";
    public string friends = "";
    public uint pet;
    public uint guild;
    public uint diamond;
    public uint energy;
    /// <summary>
    /// Holds the form with shortened zeros, so it needs the decoder for that form; the plain one
    /// fails on negative numbers.
    /// </summary>
    public string gems = "";
    public string currentSkin = "";
    public string skins = "";
    public uint skinToken;
    public string eqItems = "";
    public string invItems = "";
    public uint itemStatus;
    public string minionInfo = "";
    public string xpBonuses = "";
    public uint nextPeriodicalChest;
    public uint lastNews;
    public string cityHall = "";
    public string warRoom = "";
    public string regions = "";
    public string generators = "";
    public string storages = "";
    public string vpGenerator = "";
    public string warSummaries = "";
    public string pvpInfo = "";
    public string storyInfo = "";
    public string questInfo = "";
    public string quests = "";
    public string unclaimedExpiredQuests = "";
    public string market = "";
    public string dailyReward = "";
    public string gadabout = "";
    public string messages = "";
    public uint regionDay;
    public uint regionVp;
    public uint warDay;
    public uint warRank;
    public uint warVp;
    public string warRegionRanks = "";
    public uint overallVp;
    public uint lastWarDay;
    public uint lastWarRank;
    public uint lastWarVp;
    public uint lastOverallVp;

    /// <summary>
    /// These last four have no counterpart in a save either and keep their defaults after
    /// ToResponse.
    /// </summary>
    public List<QueueMessage> queue = [];
    public List<StatusMessage> status = [];
    public uint lastGlobalNewsId;
    public InitialConfig initialConfig = new();
}
