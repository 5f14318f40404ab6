namespace Quenmara;

/// <summary>Makes the player's hero.</summary>
public sealed class HeroCreation() : PlainScreen("UI/HubHero")
{
    protected override string Title => texts.heroCreationTitle;
}
