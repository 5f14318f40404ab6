/*
 * Counts up how many letters of a label are visible, and plays a writing sound once per block of
 * letters. Init must come first: it measures the text and hides it. OnUpdate then advances by real
 * time, and ForceFinish jumps to the end.
 */
namespace Quenmara;

/// <summary>Shows a text letter by letter, like somebody writing it.</summary>
public sealed class RevealingText : Animatable
{
    public const uint RevealedCharactersPerSecond = 40;
    const int CharactersPerSound = 25;

    public readonly Label textToReveal;
    AudioManager audioManager = null!;
    float visibleCharacters;
    int characterCount;
    int last;

    public RevealingText(Label textToReveal)
    {
        this.textToReveal = textToReveal;
        Add(textToReveal);
    }

    public void Init(AudioManager audioManager)
    {
        this.audioManager = audioManager;
        visibleCharacters = 0;
        characterCount = textToReveal.CharacterCount;
        textToReveal.VisibleCharacters = 0;
        // Below the first block, so that block 0 sounds on the first update.
        last = -1;
    }

    /// <summary>
    /// Exact comparison works, since OnUpdate caps the number at the count and ForceFinish assigns
    /// it.
    /// </summary>
    public override bool IsFinished() => visibleCharacters == characterCount;

    public override void OnUpdate()
    {
        visibleCharacters = MathF.Min(visibleCharacters + Stage!.time.RealDelta * RevealedCharactersPerSecond, characterCount);
        // At 40 letters a second, a new block of 25 begins every 0.625 seconds.
        int block = (int)visibleCharacters / CharactersPerSound;
        if (block > last)
        {
            last = block;
            audioManager.PlayWriting();
        }
        textToReveal.VisibleCharacters = (int)visibleCharacters;
    }

    public override void ForceFinish()
    {
        visibleCharacters = characterCount;
        textToReveal.VisibleCharacters = characterCount;
    }
}
