/*
 * Checks that a version becomes a number with two digits for each later part: 1.10.5 gives 10000 +
 * 1000 + 5 = 11005, above the 10203 of 1.2.3.
 */
namespace Quenmara.Tests;

public sealed class PatchTests
{
    [Theory]
    [InlineData("1.2.3", 10203u)]
    [InlineData("0.12.0", 1200u)]
    [InlineData("1.10.5", 11005u)]
    public void Versions_compare_as_numbers(string version, uint number) =>
        Assert.Equal(number, Patch.ConvertToAppVersionInt(version));

    [Fact]
    public void The_game_has_three_plain_numbers() => Assert.Matches(@"^\d+\.\d+\.\d+$", Patch.AppVersion);
}
