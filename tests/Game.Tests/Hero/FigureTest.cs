/*
 * Sets up a host with the game's pictures and puts one hero and one pet on its stage, side by
 * side, for derived tests to dress and play.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

/// <summary>Dresses and moves the game's own figures on an empty stage.</summary>
public abstract class FigureTest : IDisposable
{
    protected readonly PictureBook pictures = new(Path.Combine(AppContext.BaseDirectory, "art.pack"));
    protected readonly HeadlessHost host;
    protected readonly SpineHero hero;
    protected readonly SpinePet pet;

    protected FigureTest()
    {
        host = new(pictures, 192, 108);
        var resources = new ResourceManager();
        resources.OnStart(pictures);
        // Seeded alike each time, so chance in the figures repeats.
        var random = new RandomUtil(new Random(1));
        hero = new(resources, random) { Feet = new(600, 900) };
        pet = new(resources, random) { Feet = new(1300, 900) };
        host.stage.root.Add(hero);
        host.stage.root.Add(pet);
    }

    public void Dispose()
    {
        // The host was built on the pictures, so it goes first.
        host.Dispose();
        pictures.Dispose();
    }
}
