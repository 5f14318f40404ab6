/*
 * Turns a world into the save texts that PlayerWorld.Load reads, so that tests can reload it or
 * alter a text first.
 */
namespace Quenmara.Tests;

/// <summary>A world's save texts, as the server keeps them.</summary>
public static class SavedWorld
{
    /// <summary>
    /// Only the world's fields are set. The texts are made at the time of the call, so later
    /// changes to the world don't reach them.
    /// </summary>
    public static LoadPlayerResponse Save(PlayerWorld world) => new()
    {
        cityHall = world.cityHall.EncodeAsString(0),
        warRoom = world.warRoom.EncodeAsString(0),
        regions = Encode(world.regions),
        generators = Encode(world.generators),
        storages = Encode(world.storages),
        vpGenerator = world.vpGenerator.EncodeAsString(0),
        warSummaries = Encode(world.warSummaries.Values),
    };

    public static string ToText(PlayerWorld world)
    {
        var saved = Save(world);
        return string.Join('\n', saved.cityHall, saved.warRoom, saved.regions, saved.generators, saved.storages, saved.vpGenerator, saved.warSummaries);
    }

    /// <summary>
    /// Load splits such a list at the commas again; inside a value the fields are parted by bars.
    /// </summary>
    static string Encode(IEnumerable<IStringEncodable> values) => string.Join(',', values.Select(value => value.EncodeAsString(0)));
}
