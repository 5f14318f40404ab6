/*
 * Puts a single gem picture on the shared hero panel.
 */
namespace Quenmara;

/// <summary>The hero's gems.</summary>
public sealed class HeroProfileGems : HeroProfileBase
{
    protected override Node BuildContent() => new Image("UI/Gem1") { Place = new(800, 470, 320, 320) };
}
