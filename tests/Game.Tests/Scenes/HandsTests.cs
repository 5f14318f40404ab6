using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class HandsTests : GameTest
{
    [Fact]
    public void The_hands_that_films_are_made_with_know_their_screens()
    {
        foreach (string name in Hands.Names)
        {
            var screen = Screens.Open(host, run, name);
            Hands.Play(rehearsal, name);
            Assert.True(screen.ActiveInTree, $"the hand has left {name}");
        }
    }
}
