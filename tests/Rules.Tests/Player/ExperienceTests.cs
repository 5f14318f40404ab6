namespace Quenmara.Tests;

public sealed class ExperienceTests
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(83_999, 49)]
    [InlineData(84_000, 50)]
    [InlineData(1_000_000, 50)]
    public void Levels(uint xp, uint level) => Assert.Equal(level, Experience.GetLevelFromXp(xp));
}
