using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class LifeTests
{
    /// <summary>The tutorial, then everything that the first visit has to offer, with duels and some steps of the story.</summary>
    [Fact]
    public void The_first_visit_goes_well()
    {
        using var page = new StringWriter();
        using var life = new Life(page, new() { IsLeftAlone = true, Endurance = 4 });
        life.Play(days: 0);
        Assert.True(life.diary.Faults.Count == 0, page.ToString());
        Assert.True(page.ToString().Contains("story against"), page.ToString()); // whom he meets, and who wins, chance decides
    }
}
