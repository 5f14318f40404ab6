/*
 * Goes through the reward types from Wood up to Count, which is left out, and looks up their
 * pictures in the art pack.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class RewardPicturesTests
{
    [Fact]
    public void Every_reward_has_its_pictures()
    {
        using var pictures = new PictureBook(Path.Combine(AppContext.BaseDirectory, "art.pack"));
        for (var type = CommonReward.Type.Wood; type < CommonReward.Type.Count; type++)
        {
            var reward = new CommonReward(type, 1);
            Assert.NotNull(pictures.Find(reward.GetIconSprite()!));
            Assert.NotNull(pictures.Find(reward.GetRawSprite()!));
            // A reward may have no tag; otherwise the picture's name stands between the first two
            // quotes.
            if (reward.GetTextIconName() is { Length: > 0 } tag) Assert.NotNull(pictures.Find("UI/" + tag.Split('"')[1]));
        }
    }
}
