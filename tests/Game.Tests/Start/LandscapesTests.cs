using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class LandscapesTests
{
    [Fact]
    public void Title_and_introduction_have_their_layers()
    {
        using var pictures = new PictureBook(Path.Combine(AppContext.BaseDirectory, "art.pack"));
        foreach (string? name in Enumerable.Range(1, 7).Select(i => $"StoryIntro{i}").Append("Title"))
            foreach (string? layer in new[] { "far", "back", "middle", "near" }) Assert.NotNull(pictures.Find($"Dynamic/{name}/{layer}"));
    }
}
