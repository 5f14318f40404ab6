/*
 * Sends a player through saving and loading as a real game would. Reload makes an empty player and
 * LoadFrom fills it from two sources: the response built from the saved fields, and the data of
 * the device.
 */
namespace Quenmara.Tests;

/// <summary>Players as they come back from the server.</summary>
public static class SavedPlayer
{
    /// <summary>The same player in another game.</summary>
    public static Player Reload(this Player player)
    {
        var loaded = TestRules.Create().player;
        loaded.LoadFrom(player);
        return loaded;
    }

    public static void LoadFrom(this Player loaded, Player player) => loaded.Load(player.CreateResponse(), player.SaveLocalData());

    public static LoadPlayerResponse CreateResponse(this Player player)
    {
        var response = PlayerSaveData.Prepare(player).ToResponse();
        response.playerId = player.heroId;
        response.appVersion = Patch.AppVersion;
        // The time comes from the saved player's own clock, so the loaded one goes on at the same
        // moment.
        response.currentDateTime = DateUtil.DateTimeToSeconds(player.rules.clock.CurrentDateTime);
        return response;
    }
}
