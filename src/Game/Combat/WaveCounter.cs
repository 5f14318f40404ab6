/*
 * Shows the current wave beside the total, such as 2 / 5. Init sets up a combat at wave 1, and
 * Show then sends the number to a later wave while a clip plays on it.
 */
namespace Quenmara;

/// <summary>Which wave of opponents fights, and how many there are.</summary>
public sealed class WaveCounter : Node
{
    readonly AnimatedNumbers currentWaveText = new(new Label { Style = Theme.Outlined(42), Align = TextAlign.Right, Lines = 1, Place = new(0, 0, 40, 60) });
    readonly ClipPlayer currentWaveTextAnimator = new(CombatStat.ValueUpdate);
    readonly Label maxWaveText;

    /// <summary>
    /// The number is aligned to the right in a box that ends at 1322 + 40 = 1362, where the total
    /// begins, so the two read as one text.
    /// </summary>
    public WaveCounter() => Children =
    [
        Theme.TitlePlate(new(1186, 12, 338, 96)),
        new Image("Combat/Wave") { Place = new(1246, 24, 66, 66) },
        new Node { Place = new(1322, 30, 40, 60), Children = [currentWaveText, currentWaveTextAnimator] },
        maxWaveText = new() { Style = Theme.Outlined(42), Lines = 1, Place = new(1362, 30, 90, 60) },
    ];

    public void Init(int waveCount)
    {
        currentWaveText.Init(1, changeColorWhenValueChanges: true);
        maxWaveText.Text = $" / {waveCount}";
    }

    public void Show(uint wave)
    {
        // Only sets the target; Join sets the number moving.
        currentWaveText.SetValue(wave);
        currentWaveText.Join();
        currentWaveTextAnimator.Play(CombatStat.ValueUpdateAnimationName);
    }
}
