namespace Quenmara;

/// <summary>The hero's gems.</summary>
public sealed class HeroProfileGems() : PlainScreen("UI/Gem1")
{
    protected override string Title => texts.hero;
}
