namespace Quenmara;

/// <summary>What each hero level opens.</summary>
public sealed class LevelUnlocks() : PlainScreen("UI/Padlock")
{
    protected override string Title => texts.levelUnlockTitle;
}
