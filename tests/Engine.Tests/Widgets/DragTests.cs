/*
 * Checks the order in which a dragged node and its drop target are told of things, through one
 * shared list. Card leaves its parent for a layer on top when the drag begins and then follows the
 * pointer's deltas; Slot writes down what falls on it.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class DragTests : StageTest
{
    sealed class Card(List<string> told, Node dragLayer) : Node, IPointerHandler, IDragHandler
    {
        public void OnPointerDown(PointerEvent e) => told.Add("press");
        public void OnPointerUp(PointerEvent e) => told.Add("release");
        public void OnPointerClick(PointerEvent e) => told.Add("click");

        public void OnBeginDrag(PointerEvent e)
        {
            told.Add("begin");
            MoveTo(dragLayer);
            Touchable = false; // what lies below gets the drop
        }

        public void OnDrag(PointerEvent e)
        {
            // Joins a run of moves into one entry, so the expected list does not depend on the
            // number of frames. The list cannot be empty here, as "begin" was written before.
            if (told[^1] != "drag") told.Add("drag");
            Position += e.Delta;
        }

        public void OnEndDrag(PointerEvent e) => told.Add("end");
    }

    sealed class Slot(List<string> told) : Node, IDropHandler
    {
        public void OnDrop(PointerEvent e) => told.Add($"drop {e.Dragged!.Name}");
    }

    readonly List<string> told = [];
    readonly Card card;

    public DragTests() : base(480, 270)
    {
        var layer = new Node { Size = Stage.Size };
        card = new(told, layer) { Name = "card", Size = new(100, 100), Solid = true };
        host.stage.root.Add(new Node { Position = new(50, 50), Children = [card] });
        host.stage.root.Add(new Slot(told) { Place = new(500, 500, 200, 200), Solid = true });
        host.stage.root.Add(layer);
        host.Frame();
    }

    [Fact]
    public void A_card_is_carried_above_everything_and_dropped()
    {
        host.Drag(new(100, 100), new(600, 600));
        Assert.Equal(["press", "begin", "drag", "drop card", "end", "release"], told);
        // MoveTo keeps the place on the stage: 0 within the parent at 50 becomes 50 in the layer,
        // and the deltas add 500.
        Assert.Equal(new Vector2(550, 550), card.Position); // it was held in its middle all the way
    }

    [Fact]
    public void A_small_slip_is_still_a_click()
    {
        // 4 across and 6 down are about 7 units, too few to begin a drag.
        host.Drag(new(100, 100), new(104, 106));
        Assert.Equal(["press", "release", "click"], told);
    }
}
