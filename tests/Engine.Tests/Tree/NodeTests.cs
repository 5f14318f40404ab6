/*
 * Checks how nodes move between parents and how often they enter and leave the stage. Guest counts
 * its calls of OnEnter and OnLeave, and the tests compare these counts after nodes were added,
 * detached or moved. Being on the stage depends on the whole chain of parents, so a guest also
 * enters and leaves with the group that holds it.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class NodeTests() : StageTest(480, 270)
{
    sealed class Guest : Node, IStep
    {
        public int entered, left;

        public void Step(FrameTime time) { }
        protected override void OnEnter() => entered++;
        protected override void OnLeave() => left++;
    }

    [Theory]
    [InlineData(1, 0, 1, 0)]
    [InlineData(0.5f, 0, 2, 0)]
    [InlineData(1.5f, 30, 1, 0)]  // out of a fan of cards
    [InlineData(1, -20, 0.7f, 45)]
    public void Moving_to_another_parent_keeps_place_size_and_turn(float scale, float rotation, float newScale, float newRotation)
    {
        var guest = new Guest { Place = new(30, 40, 100, 60), Scale = 1.2f, Rotation = 10 };
        var from = new Node { Place = new(100, 200, 300, 300), Scale = scale, Rotation = rotation, Children = [guest] };
        var to = new Node { Place = new(700, 10, 50, 80), Scale = newScale, Rotation = newRotation };
        host.stage.root.Add(from);
        host.stage.root.Add(to);
        // One point would show only the place; three corners also show a change of size or turn.
        Vector2[] corners = [new(0, 0), new(100, 0), new(100, 60)];
        var before = corners.Select(guest.ToStage).ToArray();

        guest.MoveTo(to);

        Assert.Same(to, guest.Parent);
        // The distance may be up to 0.1, since scales and turns are calculated back and forth in
        // floats.
        foreach (var (expected, corner) in before.Zip(corners)) Assert.InRange(Vector2.Distance(expected, guest.ToStage(corner)), 0, 0.1f);
        Assert.Equal((1, 0), (guest.entered, guest.left)); // it never left the stage, so its tasks and drags go on
    }

    [Fact]
    public void Leaving_the_stage_and_coming_back()
    {
        var guest = new Guest();
        var group = new Node { Children = [guest] };
        host.stage.root.Add(group);
        group.Detach();
        Assert.Null(guest.Stage);
        host.stage.root.Add(group);
        host.stage.root.Add(group); // again to the last place
        // Two entries come from the first Add and the one after Detach; adding a child that is
        // already there only reorders it.
        Assert.Equal((2, 1), (guest.entered, guest.left));
        Assert.Single(host.stage.root.Children);
    }

    sealed class Host(Guest guest) : Node
    {
        /// <summary>
        /// The guest is added while its parent is still entering, so it could be told once by Add
        /// and again as one of the parent's children.
        /// </summary>
        protected override void OnEnter() => Add(guest);
    }

    [Fact]
    public void A_child_that_is_added_on_entering_enters_once()
    {
        var guest = new Guest();
        host.stage.root.Add(new Host(guest));
        Assert.Equal(1, guest.entered);
    }
}
