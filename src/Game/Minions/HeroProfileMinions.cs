namespace Quenmara;

/// <summary>The hero's minion cards.</summary>
public sealed class HeroProfileMinions() : PlainScreen("UI/HubHero")
{
    protected override string Title => texts.hero;
}
