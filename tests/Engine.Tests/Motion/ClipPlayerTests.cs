/*
 * Plays short clips on one node of a stage and checks its poses, the events told and the state at
 * the end. Player hooks its callbacks to the shared list told and joins the node; Run then
 * advances the stage in equal frames. A clip adds to a rest pose that may itself change meanwhile,
 * so positions are expected as rest plus offset, such as 10 + 50.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class ClipPlayerTests : IDisposable
{
    static readonly Clip rightwards = new("Rightwards", 1) { Tracks = [new(Channel.X, [new(0, 0, Ease.Line), new(1, 100)])] };
    static readonly Clip pulse = new("Pulse", 1, ClipEnd.Rest) { Tracks = [new(Channel.Scale, [new(0, 2)])] };
    static readonly Clip still = new("Still");

    readonly Stage stage = new(new PictureBook());
    readonly Node node = new() { Position = new(10, 20), Size = new(50, 50) };
    readonly List<string> told = [];

    public ClipPlayerTests() => stage.root.Add(node);

    ClipPlayer Player(params Clip[] clips)
    {
        var player = new ClipPlayer(clips);
        player.Event = number => told.Add($"{number}");
        player.Ended = () => told.Add($"end, {player.State ?? "at rest"}");
        node.Add(player);
        return player;
    }

    void Run(float seconds, float frame = 0.05f)
    {
        // Rounded because a quotient such as 0.48 / 0.016 may come out just below the whole
        // number, and a cast alone would then drop a frame.
        for (int frames = (int)MathF.Round(seconds / frame); frames > 0; frames--) stage.Advance(frame, () => { });
    }

    [Theory]
    [InlineData(0.002f)]
    [InlineData(0.016f)]
    [InlineData(0.08f)] // longer than a whole round
    public void Tells_each_event_once_however_long_a_frame_takes(float frame)
    {
        // The events stand out of order, yet must be told by time. A run of 0.48 holds nine whole
        // rounds of 0.05, which gives 27 notes, and the tenth adds its 1 at 0.45 and its 2 at
        // 0.46.
        var player = Player(new Clip("Beat", 0.05f, ClipEnd.Loop) { Events = [new(0.05f, 3), new(0, 1), new(0.01f, 2)] });
        player.Play("Beat");
        Run(0.48f, frame);
        Assert.Equal("1 2 3 1 2 3 1 2 3 1 2 3 1 2 3 1 2 3 1 2 3 1 2 3 1 2 3", string.Join(' ', told.Take(27)));
        Assert.InRange(told.Count, 28, 29); // nine rounds, and the start of the tenth
    }

    [Fact]
    public void Tells_the_last_event_before_the_end_and_the_end_in_the_state_that_follows()
    {
        // Hit ends in rest, so State is already null when Ended comes; Close names no end and
        // keeps its state.
        var player = Player(new("Hit", 0.1f, ClipEnd.Rest) { Events = [new(0.1f, 7)] }, new("Close", 0.1f) { Events = [new(0.1f, 8)] });
        player.Play("Hit");
        Run(0.5f);
        player.Play("Close");
        Assert.Equal("Close", player.State);
        Run(0.5f);
        Assert.Equal(["7", "end, at rest", "8", "end, Close"], told);
        Assert.True(player.Finished);
    }

    [Fact]
    public void A_clip_played_by_a_handler_ends_the_one_that_told_it()
    {
        var player = Player(new("Fall", 0.1f) { Events = [new(0.01f, 1), new(0.02f, 2)] }, rightwards);
        // This handler is added second, so 1 is noted before the clip changes. Event 2 falls in
        // the same frame of 0.1 and must be dropped with its clip.
        player.Event += _ => player.Play("Rightwards");
        player.Play("Fall");
        Run(0.6f, 0.1f);
        Assert.Equal(["1"], told);
        // The first of the six frames goes to reaching the event; the other five move the node by
        // 0.5 * 100.
        Assert.Equal(10 + 50, node.X, 3);
    }

    [Fact]
    public void Begins_at_its_start_in_the_frame_in_which_it_is_played()
    {
        var player = Player(rightwards);
        stage.Advance(0.1f, () => player.Play("Rightwards"));
        Assert.Equal(0, player.Time);
        Run(0.1f);
        Assert.Equal(0.1f, player.Time, 4);
    }

    [Fact]
    public void Motions_on_one_node_neither_spoil_each_other_nor_its_rest()
    {
        var player = Player(rightwards);
        player.Play("Rightwards");
        var breathing = new Breathing();
        node.Add(breathing);
        node.Arrive();
        Run(0.1f);
        node.Position = new(200, 20); // as a layout does
        node.Scale = 0.5f;
        Run(0.7f);
        // The clip has run 0.1 + 0.7 seconds at 100 a second and adds 80 to the new position,
        // while breathing multiplies the new scale by 1.03.
        Assert.Equal(200 + 80, node.X, 2);
        Assert.Equal(0.5f * 1.03f, node.Scale, 3);

        player.Rest();
        breathing.Going = false;
        Assert.Equal((new Vector2(200, 20), new Vector2(0.5f), 1), (node.Position, node.Scale2, node.Alpha));
    }

    [Fact]
    public void Blends_from_the_present_pose_even_into_a_clip_that_moves_nothing()
    {
        var player = Player(pulse, still);
        player.Play("Pulse", blend: 0.2f);
        Assert.Equal(1, node.Scale);
        Run(0.5f);
        Assert.Equal(2, node.Scale);
        player.Play("Still", blend: 0.2f);
        Run(0.1f);
        // Halfway through the blend the scale is halfway from 2 to the resting 1.
        Assert.Equal(1.5f, node.Scale, 3);
        Run(0.2f);
        Assert.Equal(1, node.Scale);
        // Pulse was replaced after half of its second, so it reports no end.
        Assert.Equal("end, Still", Assert.Single(told));
    }

    [Fact]
    public void Moves_the_parts_that_it_is_given_and_names_one_that_is_missing()
    {
        var lid = new Node();
        node.Add(lid);
        var open = new Clip("Open", 1) { Tracks = [new("lid", Channel.Rotation, [new(0, -30)])] };
        var player = Player(open);
        Assert.Contains("lid", Assert.Throws<ArgumentException>(() => player.Play("Open")).Message);
        player.Parts["lid"] = lid;
        player.Play("Open");
        // Play sets the first pose at once, without a frame.
        Assert.Equal((-30, 0), (lid.Rotation, node.Rotation));
        player.Destroy();
        Assert.Equal(0, lid.Rotation);
    }

    [Fact]
    public void A_running_clip_allocates_nothing()
    {
        var breathing = new Breathing();
        node.Add(breathing);
        Run(0.2f);
        long before = GC.GetAllocatedBytesForCurrentThread();
        // Stepping the motion directly keeps the rest of the stage out of the count.
        for (int i = 0; i < 100; i++) breathing.Step(stage.time);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    public void Dispose() => stage.Dispose();
}
