/*
 * Shows the hero's upper part through a round window inside a ring, dressed from the player's data
 * by Init and shaken by Strike.
 */
namespace Quenmara;

/// <summary>The hero's face in a golden ring.</summary>
public sealed class HeroPortrait : Node
{
    const float Radius = 57;

    static readonly Clip struck = new("Struck", 0.4f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0), new(0.05f, -12), new(0.12f, 9), new(0.2f, -6), new(0.4f, 0)]),
            new(Channel.Scale, [new(0, 1, Ease.Out), new(0.06f, 0.9f), new(0.4f, 1)]),
        ],
    };

    readonly SpineHero playerHero;
    readonly ClipPlayer blow = new(struck);

    public HeroPortrait(GameManager gameManager)
    {
        Size = new(2 * Radius);
        playerHero = new(gameManager.resourceManager, gameManager.rules.random) { Feet = new(52, 294), Scale = 0.66f };
        // The corner radius is half the size, which makes the window a circle and cuts off the
        // rest of the figure. The blow stands outside the window, so ring and face shake together.
        Children = [new Image("Combat/PortraitRing") { Place = new(-23, -23, 164, 166) }, new Clipped { Size = Size, Corner = Radius, Children = [playerHero] }, blow];
    }

    public void Init(Player player)
    {
        // The figure is set up afresh before it is dressed, so Init can be called again when the
        // player's outfit has changed.
        playerHero.Init(false);
        playerHero.SetupSlotsForHero(player);
    }

    public void Strike() => blow.Play(struck);
}
