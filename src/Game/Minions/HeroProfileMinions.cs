namespace Quenmara;

/// <summary>The hero's minion cards.</summary>
public sealed class HeroProfileMinions : HeroProfileBase
{
    protected override Node BuildContent() => new Image("UI/HubHero") { Place = new(800, 470, 320, 320) };
}
