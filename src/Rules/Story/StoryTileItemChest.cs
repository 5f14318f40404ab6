/*
 * Gives the player a chest whose type and level come from a table row, picked by the tile's rift
 * and uniqueId. Collect reads the row through configuration, settles the level and hands both to
 * the chest manager.
 */
using static Quenmara.ChestManager.ChestType;

namespace Quenmara;

/// <summary>A chest with something to wear.</summary>
public sealed class StoryTileItemChest(uint uniqueId) : StoryTileFind(uniqueId)
{
    /// <summary>Level 0 stands for the hero's.</summary>
    public readonly record struct Configuration(ChestManager.ChestType type, uint level)
    {
        /// <summary>
        /// A fixed level ignores the hero: a row with 3 gives 3 to a hero of level 12, a row with 0
        /// gives 12.
        /// </summary>
        public uint GetLevel(Player player) => level == 0 ? player.heroLevel : level;
    }

    public static readonly Configuration[] IntroConfigurations =
    [
        new(Uncommon, 3), new(Common, 5), new(Uncommon, 6), new(Common, 6), new(Magic, 7), new(Common, 8),
        new(Uncommon, 9), new(Common, 10),
    ];

    /// <summary>By rift.</summary>
    public static readonly Configuration[][] RiftConfigurations =
        [[], [new(Uncommon, 0)], [new(Uncommon, 0)], [new(Uncommon, 0), new(Uncommon, 0)]];

    /// <summary>
    /// Throws if uniqueId has no row; rift 0 has none.
    /// </summary>
    public Configuration configuration => GetRow(IntroConfigurations, RiftConfigurations);

    public override StorySceneState GetNextStorySceneState() => StorySceneState.ItemChest;

    public override void Collect(DateTime now, Player player) =>
        player.rules.chestManager.AddChest(configuration.type, forceLevel: configuration.GetLevel(player));
}
