/*
 * Checks a button that can be clicked, explain itself with a tooltip, or both, depending on its
 * state and on how long it is pressed. The buttons lie on a sheet that takes drags, and the first
 * has the tooltip as its child. Add makes them with one shared click counter, Hold presses a node
 * for a given time, and the tests then compare clicks, IsShown and the sounds heard.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class TooltipButtonTests : ToolkitTest
{
    static readonly Vector2 elsewhere = new(1800, 1000);

    readonly Sheet sheet = new() { Size = Stage.Size };
    readonly List<TooltipButton> buttons = [];
    readonly Tooltip tooltip = new() { Place = new(0, -300, 200, 200) };
    int clicks;

    TooltipButton button => buttons[0];

    /// <summary>
    /// Exactly 1, so this turns false as soon as the tooltip begins to fade, not when it has gone.
    /// </summary>
    bool IsShown => tooltip.Alpha == 1;

    TooltipButton Add(float x, Node? child = null)
    {
        var button = new TooltipButton { Place = new(x, 500, 200, 100), Pressed = () => clicks++, Children = child == null ? [] : [child] };
        buttons.Add(button);
        sheet.Add(button);
        return button;
    }

    public TooltipButtonTests()
    {
        Add(400, tooltip).Init();
        Shown(sheet);
    }

#pragma warning disable format // a table
    [Theory]
    //          clickable, forced, disabled, held ->  clicks, shown
    [InlineData(true,      false,  false,    0.1,     1,      false)]
    [InlineData(true,      false,  false,    0.4,     0,      true)]
    [InlineData(false,     false,  false,    0.1,     0,      true)]
    [InlineData(true,      true,   false,    0.1,     1,      true)]
    [InlineData(true,      false,  true,     0.4,     1,      false)]
#pragma warning restore format
    public void A_press_is_a_click_an_explanation_or_both(bool clickable, bool forced, bool disabled, double held, int clicks, bool shown)
    {
        // A short press clicks and a long one explains. A button that isn't enabled explains after
        // a short press too, forced gives both, and disabled leaves a click even after 0.4
        // seconds. The sound is expected with the tooltip, not with the click.
        button.Enabled = clickable;
        button.Init(forced, disabled);
        Hold(button, held);

        Assert.Equal((clicks, shown), (this.clicks, IsShown));
        Assert.Equal(shown ? ["click"] : [], Heard);
    }

    [Theory]
    [InlineData(0.5, 3)] // counted from the press
    [InlineData(4, 4)] // never before the release
    public void A_tooltip_fades_by_itself(double held, double seconds)
    {
        double pressed = Now;
        Hold(button, held);
        host.RunUntil(() => !IsShown, "the tooltip fades");
        Assert.Equal(seconds, Now - pressed, 3 * AFrame);

        // Once the fade is over no animation may be left running, and the tooltip must be able to
        // come back.
        host.Run(Fade.DefaultTransitionTime + AFrame);
        Assert.Equal((0, 0), (tooltip.Alpha, animations.Count));
        Hold(button, 0.4);
        Assert.True(IsShown);
    }

    [Fact]
    public void The_next_press_anywhere_makes_it_fade_also_one_that_stays()
    {
        Hold(button, 0.4);
        button.FadeOnlyWhenClicked();
        host.Run(10);
        Assert.True(IsShown);

        host.Click(elsewhere);
        Assert.False(IsShown);
    }

    [Fact]
    public void A_tap_on_the_tooltip_is_none_on_its_button()
    {
        button.Init(forceShowingTooltipForInteractableButton: true);
        Hold(button, 0.1);
        // The tooltip is a child of the button, so the press could pass on to it; clicks must stay
        // at 1 while the tooltip fades.
        host.Click(tooltip);

        Assert.Equal((1, false), (clicks, IsShown));
    }

    [Fact]
    public void A_drag_is_no_click()
    {
        // Both ends lie on the button, which would make it a click if the sheet hadn't taken the
        // drag.
        host.Drag(new(450, 550), new(550, 550), frames: 3);
        Assert.Equal((true, 0), (sheet.wasDragged, clicks));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Buttons_that_share_a_tooltip_take_it_from_each_other(int first, int second)
    {
        var filled = new List<TooltipButton>();
        Add(900);
        foreach (var button in buttons)
        {
            // Not enabled, so that a press brings the tooltip up. Both buttons are given the same
            // one, though it is a child of the first.
            button.Enabled = false;
            button.Init(sharedExternalTooltip: tooltip, onTooltipActivationFunction: filled.Add);
        }
        Hold(buttons[first], 0.4);
        Hold(buttons[second], 0.4);

        Assert.True(IsShown);
        Assert.Equal([buttons[first], buttons[second]], filled);
    }

    void Hold(Node node, double seconds)
    {
        var point = node.StageBox.Middle;
        host.stage.pointer.Move(point);
        host.stage.pointer.Press(point);
        host.Run(seconds);
        host.stage.pointer.Release(point);
        host.Frame();
    }

    /// <summary>Something that moves when it is dragged, like a list.</summary>
    sealed class Sheet : Node, IDragHandler
    {
        public bool wasDragged;

        public void OnBeginDrag(PointerEvent e) => wasDragged = true;
        public void OnDrag(PointerEvent e) { }
        public void OnEndDrag(PointerEvent e) { }
    }
}
