/*
 * Pairs a rank's picture with a bar that fills towards the next rank, for the battle and overall
 * rankings. The owner places nothing, as the position is fixed to the strip below the seal.
 */
namespace Quenmara;

/// <summary>How far it is to the next rank.</summary>
public sealed class RankingProgress : Node
{
    public readonly Image currentRank;
    /// <summary>
    /// Open to the owner because the battle ranking adds its fixed levels to the bar after Show.
    /// </summary>
    public readonly FillBar estimatedRankProgress;

    public RankingProgress(string title)
    {
        Place = new(96, 612, 600, 166);
        Children =
        [
            currentRank = new() { Place = new(16, 18, 130, 130) },
            new Label(title) { Style = Theme.Outlined(32), Lines = 1, Place = new(164, 28, 416, 46) },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(160, 80, 420, 50) },
            estimatedRankProgress = new(
                new Image("Kit/BarBlue") { Slice = Slice.Sideways(16), Place = new(169, 89, 402, 32) },
                new Label { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(169, 83, 402, 44) }),
        ];
    }

    public void Show(string rankPicture, uint progress)
    {
        currentRank.PictureName = rankPicture;
        // The progress is a percentage, so the maximum is 100 and 40 shows as 40%.
        estimatedRankProgress.Init(progress, 100, new() { CurrentValuePostfix = "%", ConstantTimeToFillMaxValue = true });
    }
}
