/*
 * Holds the pairs of rewards that chests offer and finds the pair of one chest. A tap on a chest
 * that is accessible, visible and not yet completed passes through
 * StoryTile.GetNextStorySceneState to the override here, which leads to the chest panel. The pair
 * itself comes from rewards, which hands both tables to the inherited GetRow and gets one row
 * back. Nothing here pays a reward out or uses the chest up; StoryTile.CompleteAction does the
 * latter.
 */
using Reward = Quenmara.CommonReward.Type;

namespace Quenmara;

/// <summary>Offers two rewards, of which the player takes one.</summary>
public sealed class StoryTileChest(uint uniqueId) : StoryTileExtension(uniqueId)
{
    /// <summary>
    /// The rows carry no number of their own, so only their place tells them apart: a row put in
    /// the middle shifts all that follow. Each row needs exactly two entries. The amounts of wood,
    /// stone and gold are fixed here, while the rifts give these three as timed rewards, with
    /// numbers such as 3600 that can't be compared with these. The readonly guards the reference
    /// alone, so code that writes to a row changes it for the whole program.
    /// </summary>
    public static readonly CommonReward[][] IntroConfigurations =
    [
        [new(Reward.RecruitToken, 50), new(Reward.Stone, 162)],
        [new(Reward.Wood, 234), new(Reward.Diamond, 5)],
        [new(Reward.SkinToken, 10), new(Reward.Wood, 318)],
        [new(Reward.Stone, 318), new(Reward.Gold, 212)],
        [new(Reward.Energy, 1), new(Reward.Stone, 318)],
        [new(Reward.Gold, 268), new(Reward.Energy, 2)],
        [new(Reward.Wood, 402), new(Reward.NormalSummonToken, 50)],
        [new(Reward.Diamond, 5), new(Reward.Stone, 402)],
        [new(Reward.Wood, 402), new(Reward.Gold, 268)],
        [new(Reward.SkinToken, 5), new(Reward.Stone, 402)],
        [new(Reward.Wood, 504), new(Reward.Energy, 3)],
        [new(Reward.Stone, 504), new(Reward.SkinToken, 10)],
        [new(Reward.Wood, 612), new(Reward.Stone, 612)],
        [new(Reward.Gold, 408), new(Reward.NormalSummonToken, 50)],
        [new(Reward.Gem, 1), new(Reward.Wood, 732)],
        [new(Reward.Stone, 732), new(Reward.SkinToken, 5)],
        [new(Reward.Wood, 906), new(Reward.NormalSummonToken, 50)],
        [new(Reward.SkinToken, 10), new(Reward.Stone, 906)],
    ];

    /// <summary>By rift.</summary>
    public static readonly CommonReward[][][] RiftConfigurations =
    [
        [
            [new(Reward.WoodTimed, 3600), new(Reward.StoneTimed, 3600)],
            [new(Reward.GoldTimed, 3600), new(Reward.Diamond, 1)],
            [new(Reward.WoodTimed, 3600), new(Reward.NormalSummonToken, 5)],
            [new(Reward.StoneTimed, 3600), new(Reward.RecruitToken, 8)],
            [new(Reward.WoodTimed, 3600), new(Reward.Energy, 2)],
            [new(Reward.StoneTimed, 3600), new(Reward.Gem, 1)],
            [new(Reward.StoneTimed, 5400), new(Reward.SkinToken, 5)],
            [new(Reward.GoldTimed, 5400), new(Reward.Diamond, 2)],
            [new(Reward.WoodTimed, 7200), new(Reward.NormalSummonToken, 25)],
        ],
        [
            [new(Reward.GoldTimed, 3600), new(Reward.Diamond, 1)],
            [new(Reward.WoodTimed, 3600), new(Reward.StoneTimed, 3600)],
            [new(Reward.WoodTimed, 3600), new(Reward.RecruitToken, 10)],
            [new(Reward.WoodTimed, 3600), new(Reward.NormalSummonToken, 5)],
            [new(Reward.WoodTimed, 3600), new(Reward.StoneTimed, 3600)],
            [new(Reward.StoneTimed, 3600), new(Reward.SkinToken, 5)],
            [new(Reward.StoneTimed, 3600), new(Reward.NormalSummonToken, 5)],
            [new(Reward.WoodTimed, 3600), new(Reward.StoneTimed, 3600)],
            [new(Reward.WoodTimed, 3600), new(Reward.Gem, 1)],
            [new(Reward.GoldTimed, 3600), new(Reward.RecruitToken, 15)],
            [new(Reward.StoneTimed, 3600), new(Reward.Energy, 2)],
            [new(Reward.WoodTimed, 5400), new(Reward.SkinToken, 3)],
            [new(Reward.GoldTimed, 5400), new(Reward.NormalSummonToken, 20)],
            [new(Reward.StoneTimed, 7200), new(Reward.Diamond, 3)],
        ],
        [
            [new(Reward.GoldTimed, 3600), new(Reward.Gem, 1)],
            [new(Reward.WoodTimed, 3600), new(Reward.StoneTimed, 3600)],
            [new(Reward.WoodTimed, 3600), new(Reward.SkinToken, 5)],
            [new(Reward.StoneTimed, 3600), new(Reward.NormalSummonToken, 5)],
            [new(Reward.WoodTimed, 3600), new(Reward.RecruitToken, 15)],
            [new(Reward.GoldTimed, 5400), new(Reward.Energy, 2)],
            [new(Reward.StoneTimed, 7200), new(Reward.NormalSummonToken, 15)],
        ],
        [
            [new(Reward.GoldTimed, 3600), new(Reward.Diamond, 2)],
            [new(Reward.StoneTimed, 3600), new(Reward.SkinToken, 5)],
            [new(Reward.WoodTimed, 3600), new(Reward.NormalSummonToken, 5)],
            [new(Reward.StoneTimed, 3600), new(Reward.Gem, 1)],
            [new(Reward.WoodTimed, 3600), new(Reward.StoneTimed, 3600)],
            [new(Reward.StoneTimed, 5400), new(Reward.RecruitToken, 5)],
            [new(Reward.GoldTimed, 5400), new(Reward.NormalSummonToken, 20)],
            [new(Reward.WoodTimed, 7200), new(Reward.SkinToken, 5)],
        ],
    ];

    /// <summary>
    /// Looked up at each read and not stored, so it follows the tables. The outer index of the
    /// second table is the rift, and the rifts differ in length: 9, 14, 7 and 8 pairs.
    /// </summary>
    public CommonReward[] rewards => GetRow(IntroConfigurations, RiftConfigurations);

    /// <summary>
    /// Asked only while the chest is not completed. Afterwards the tile answers MoveToTile by
    /// itself, and on a scene load it answers Map, so that the panel doesn't open without a tap.
    /// </summary>
    public override StorySceneState GetNextStorySceneState() => StorySceneState.ChestPanel;
}
