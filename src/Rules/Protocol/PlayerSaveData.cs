/*
 * Turns a live player into a flat record of texts, and such a record into the response that a load
 * gives. Prepare gathers the values from the player, its world and its ranking, and encodes
 * objects through Text and List. Fields walks the public fields by reflection, and both ToResponse
 * and Describe build on it. The field names are therefore part of the format: one that has no
 * namesake in LoadPlayerResponse is passed over in silence.
 */
using System.Reflection;
using System.Text.Json.Serialization;

namespace Quenmara;

/// <summary>
/// The player as saved: what the server is sent, and what the device keeps until the server has confirmed it. Both take
/// the fields in the order in which they stand here.
/// </summary>
public sealed class PlayerSaveData
{
    /// <summary>
    /// Stands between the objects of a list and between the counters of gems and warRegionRanks.
    /// SavedField splits lists at StringUtil.ListSeparator, so the two have to agree for a list to
    /// be read back.
    /// </summary>
    const string Separator = ",";

    /// <summary>
    /// Numbers are kept as texts too. A number field left at "" makes uint.Parse throw in
    /// ToResponse, so a record has to be filled, as Prepare does, before it is turned into a
    /// response.
    /// </summary>
    public string userId = "";
    public string taskId = "";
    public string taskData = "";
    public string name = "";
    public string version = "";
    public string marketing = "";
    public string newElement = "";
    public string currentAdvice = "";
    public string inGameAdvices = "";
    public string sex = "";
    public string race = "";
    public string head = "";
    public string lvl = "";
    public string xp = "";
    public string parent = "";
    public string refFriends = "";
    /// <summary>
    /// Prepare writes this empty, whatever the player holds.
    /// </summary>
    public string friends = "";
    public string pet = "";
    public string guild = "";
    public string diamond = "";
    public string energy = "";
    /// <summary>
    /// A run of n zeros is written as 1 - n. With 3 gems of level 1, one of level 12 and ten zeros
    /// between them the text is "3,-9,1"; twelve zeros give "-11".
    /// </summary>
    public string gems = "";
    public string currentSkin = "";
    public string skins = "";
    public string skinToken = "";
    public string eqItems = "";
    public string invItems = "";
    public string itemStatus = "";
    public string minionInfo = "";
    public string xpBonuses = "";
    public string nextPeriodicalChest = "";
    public string lastNews = "";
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
    /// <summary>
    /// Prepare flattens the lists of all quest types into one, so the grouping by type is not part
    /// of this text.
    /// </summary>
    public string unclaimedExpiredQuests = "";
    public string market = "";
    public string dailyReward = "";
    public string gadabout = "";
    public string messages = "";
    /// <summary>
    /// From here to the end the values come from player.ranking. All are single numbers but
    /// warRegionRanks, which is a list.
    /// </summary>
    public string regionDay = "";
    public string regionVp = "";
    public string warDay = "";
    public string warRank = "";
    public string warVp = "";
    public string warRegionRanks = "";
    public string overallVp = "";
    public string lastWarDay = "";
    public string lastWarRank = "";
    public string lastWarVp = "";
    public string lastOverallVp = "";

    /// <summary>
    /// Only public instance fields count, which keeps the constant, the static arrays and the
    /// Fields property out. Any public field added to the class is picked up here, and so reaches
    /// Fields, ToResponse and Describe, unless notDescribed holds its name back from the last.
    /// </summary>
    static readonly FieldInfo[] fields = typeof(PlayerSaveData).GetFields(BindingFlags.Instance | BindingFlags.Public);

    /// <summary>Too long for a message, or other people's.</summary>
    static readonly string[] notDescribed = ["version", "parent", "refFriends", "friends", "guild", "eqItems", "invItems", "xpBonuses", "dailyReward"];

    /// <summary>All fields by name, in their order.</summary>
    [JsonIgnore]
    public IEnumerable<(string Name, string Value)> Fields => fields.Select(member => (member.Name, (string)member.GetValue(this)!));

    /// <summary>The record as a game loads it. The time, the versions and the player's ids are the caller's to add.</summary>
    public LoadPlayerResponse ToResponse()
    {
        var response = new LoadPlayerResponse();
        // The type of the target field decides: xp = "250" becomes the number 250, gems = "3,-9,1"
        // stays text, and taskId finds no field and is skipped. A text that is no uint throws and
        // ends the conversion.
        foreach (var (name, value) in Fields)
            if (typeof(LoadPlayerResponse).GetField(name) is { } field)
                field.SetValue(response, field.FieldType == typeof(uint) ? uint.Parse(value) : value);
        return response;
    }

    /// <summary>What stands in the message about a save that could not be sent.</summary>
    public string Describe() =>
        $"version = {version}, rest = [{string.Join('!', Fields.Where(field => !notDescribed.Contains(field.Name)).Select(field => field.Value))}]";

    /// <summary>The player at this moment, with a task for the server.</summary>
    public static PlayerSaveData Prepare(Player player, SavePlayerTask taskId = SavePlayerTask.None, string? taskData = null)
    {
        // The world and the ranking are models of their own beside the player's direct fields.
        var (world, ranking) = (player.playerWorld, player.ranking);
        // Enums are cast to uint before they are formatted, because formatting the enum itself
        // would give its name, which uint.Parse in ToResponse refuses. The results are strings, so
        // later changes to the player don't reach a record once it is made.
        return new()
        {
            userId = player.userId,
            taskId = $"{(uint)taskId}",
            taskData = taskData ?? "",
            name = player.heroName,
            version = $"{player.version}",
            marketing = $"{player.marketing}",
            newElement = Text(player.newElement),
            currentAdvice = $"{(uint)player.currentAdvice}",
            inGameAdvices = $"{player.inGameAdvices}",
            sex = $"{(uint)player.heroSex}",
            race = $"{(uint)player.heroRace}",
            head = $"{player.heroHead}",
            lvl = $"{player.heroLevel}",
            xp = $"{player.xp}",
            parent = $"{player.parent}",
            refFriends = List(player.refFriends.Values),
            friends = "",
            pet = $"{player.pet}",
            guild = $"{player.guild}",
            diamond = $"{player.diamond}",
            energy = $"{player.energy}",
            gems = player.gems.EncodeAsStringAndOptimizeZeroes(Separator),
            currentSkin = Text(player.currentSkin),
            skins = List(player.skins.Values),
            skinToken = $"{player.skinToken}",
            eqItems = List(player.equippedItems.Values),
            invItems = List(player.inventoryItems),
            itemStatus = $"{player.itemStatus}",
            minionInfo = Text(player.minionInfo),
            xpBonuses = List(player.xpBonuses.Values),
            nextPeriodicalChest = $"{DateUtil.DateTimeToSeconds(player.nextPeriodicalChest)}",
            lastNews = $"{player.lastNews}",
            cityHall = Text(world.cityHall),
            warRoom = Text(world.warRoom),
            regions = List(world.regions),
            generators = List(world.generators),
            storages = List(world.storages),
            vpGenerator = Text(world.vpGenerator),
            warSummaries = List(world.warSummaries.Values),
            pvpInfo = Text(player.pvpInfo),
            storyInfo = Text(player.storyInfo),
            questInfo = Text(player.questInfo),
            // Quests without progress come back by themselves.
            quests = List(player.quests.SelectMany(quests => quests.Values).Where(quest => quest.currentValue != 0 || quest.level != 0)),
            unclaimedExpiredQuests = List(player.unclaimedExpiredQuests.SelectMany(quests => quests)),
            market = Text(player.market),
            dailyReward = Text(player.dailyReward),
            gadabout = Text(player.gadabout),
            messages = List(player.messages.Values),
            regionDay = $"{ranking.regionDay}",
            regionVp = $"{ranking.regionVp}",
            warDay = $"{ranking.warDay}",
            warRank = $"{ranking.warRank}",
            warVp = $"{ranking.warVp}",
            warRegionRanks = ranking.warRegionRanks.EncodeAsString(Separator),
            overallVp = $"{ranking.overallVp}",
            lastWarDay = $"{ranking.lastWarDay}",
            lastWarRank = $"{ranking.lastWarRank}",
            lastWarVp = $"{ranking.lastWarVp}",
            lastOverallVp = $"{ranking.lastOverallVp}",
        };
    }

    /// <summary>
    /// A saved object starts at level 0, the level at which SavedField.Read decodes it; objects
    /// nested in it move on to level 1 through SaveWriter.
    /// </summary>
    static string Text(IStringEncodable model) => model.EncodeAsString(0);

    /// <summary>
    /// No objects give "", which SavedField.ReadList takes for an empty list. The order of the
    /// sequence is kept, so lists read back by position, as with SavedField.ReadInto, depend on it.
    /// </summary>
    static string List(IEnumerable<IStringEncodable> models) => string.Join(Separator, models.Select(Text));
}
