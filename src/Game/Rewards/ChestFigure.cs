/*
 * Stacks the pictures of a chest and moves them with one ClipPlayer. The constructor makes a clip
 * for each chest type, all with the same motion under different names, and registers the moving
 * layers under the names that the tracks use. The owner calls SetSkin to choose the pictures, then
 * Open to play the clip of that type, and follows its course through Event and Ended.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>A chest in layers: it trembles, its lid springs open, and light comes out.</summary>
public sealed class ChestFigure : Node
{
    public const string ChestOpenAnimationNamePrefix = "ChestOpen_";

    /// <summary>"ChestOpeningPart2": the lid springs open.</summary>
    public const int LidOpenEvent = 2;

    /// <summary>
    /// In seconds: the closed lid starts to fall at 1.15 and is gone at 1.15 + 0.12 = 1.27; the
    /// open one has sprung up at 1.27 + 0.2 = 1.47, well inside the clip's length of 2.
    /// </summary>
    const float Lidless = 1.15f, Closing = 0.12f, Opening = 0.2f, Length = 2;

    /// <summary>Of the box in which all layers are drawn: where the lid hangs.</summary>
    const float Hinge = 80f / 140;

    static readonly Vector2 side = new(600, 840);

    readonly ClipPlayer player;
    readonly Image back, farRays, rays, lidOpen, inside, beam, body, lid;

    /// <param name="content">What the chest holds: it rises between the light and the front.</param>
    public ChestFigure(Node content)
    {
        Size = side;
        player = new([.. Enum.GetValues<ChestManager.ChestType>().Select(type => Motion($"{ChestOpenAnimationNamePrefix}{type}"))]);
        Children =
        [
            farRays = new() { Place = new(-600, -510, 1800, 1800), Alpha = 0.6f, Children = [new Turning { Speed = -0.03f }] },
            rays = new() { Place = new(-320, -230, 1240, 1240), Children = [new Turning { Speed = 0.05f }] },
            back = Layer(), lidOpen = Layer(), inside = Layer(), beam = Layer(), content, body = Layer(), lid = Layer(), player,
        ];
        // Both lids scale about the same height, 840 * 80 / 140 = 480 from the top, so that one
        // shrinking and the other growing look like a single lid.
        lidOpen.Pivot = lid.Pivot = new(0.5f, Hinge);
        // These names must match those in the tracks of Motion. The back, the inside and the body
        // are missing because no track moves them by themselves.
        foreach (var (name, part) in new (string, Node)[] { ("rays", rays), ("farRays", farRays), ("lidOpen", lidOpen), ("beam", beam), ("lid", lid), ("content", content) })
            player.Parts[name] = part;
    }

    static Image Layer() => new() { Size = side };

    /// <summary>The lid falls back out of sight before the open one takes its place.</summary>
    static Clip Motion(string name) => new(name, Length)
    {
        Tracks =
        [
            new(Channel.Rotation, [.. Tremble()]),
            new(Channel.Scale, [new(0, 0.9f, Ease.Over), new(0.3f, 1), new(Lidless, 1, Ease.Out), new(Lidless + 0.1f, 1.07f), new(Lidless + 0.4f, 1)]),
            new("lid", Channel.ScaleY, [new(0, 1), new(Lidless, 1, Ease.In), new(Lidless + Closing, 0.1f)]),
            new("lid", Channel.Alpha, [new(0, 1, Ease.Hold), new(Lidless + Closing, 0)]),
            new("lidOpen", Channel.ScaleY, [new(0, 0.1f), new(Lidless + Closing, 0.1f, Ease.Over), new(Lidless + Closing + Opening, 1)]),
            new("lidOpen", Channel.Alpha, [new(0, 0, Ease.Hold), new(Lidless + Closing, 1)]),
            new("beam", Channel.Alpha, [new(0, 0), new(Lidless + 0.15f, 0), new(Lidless + 0.5f, 1)]),
            new("rays", Channel.Alpha, [new(0, 0), new(Lidless + 0.1f, 0), new(Lidless + 0.6f, 1)]),
            new("farRays", Channel.Alpha, [new(0, 0), new(Lidless + 0.2f, 0), new(Lidless + 0.8f, 1)]),
            new("content", Channel.Alpha, [new(0, 0), new(Lidless + 0.22f, 0), new(Lidless + 0.36f, 1)]),
            new("content", Channel.Y, [new(0, 330), new(Lidless + 0.22f, 330, Ease.Over), new(Length - 0.1f, 0)]),
            new("content", Channel.Scale, [new(0, 0.4f), new(Lidless + 0.22f, 0.4f, Ease.Out), new(Length - 0.2f, 1)]),
        ],
        Events = [new(Lidless, LidOpenEvent)],
    };

    /// <summary>Three times, each a little wilder.</summary>
    static IEnumerable<KeyFrame> Tremble()
    {
        yield return new(0, 0);
        for (int i = 0; i < 3; i++)
        {
            // The rounds start at 0.34, 0.61 and 0.88 with swings of 1.4, 2.4 and 3.4. The last is
            // at rest again at 0.88 + 0.2 = 1.08, before the lid moves at 1.15.
            float from = 0.34f + 0.27f * i, swing = 1.4f + i;
            yield return new(from, 0);
            // The sign changes with each key: the first round goes to 1.4 at 0.38, -1.4 at 0.42,
            // 1.4 at 0.46 and -1.4 at 0.5.
            for (int way = 0; way < 4; way++) yield return new(from + 0.04f * (way + 1), way % 2 == 0 ? swing : -swing);
            yield return new(from + 0.2f, 0);
        }
    }

    public Action<int>? Event { set => player.Event = value; }

    /// <summary>The item has risen.</summary>
    public Action? Ended { set => player.Ended = value; }

    public float TimeScale { set => player.Speed = value; }

    public void SetSkin(ChestManager.ChestType type)
    {
        // Both ray layers share one picture and differ only in size, strength and turning.
        foreach (var (layer, name) in new[] { (back, "Back"), (rays, "Rays"), (farRays, "Rays"), (lidOpen, "LidOpen"), (inside, "Inside"), (beam, "Beam"), (body, "Body"), (lid, "Lid") })
            layer.PictureName = $"Chest/{type}{name}";
    }

    public void Open(ChestManager.ChestType type)
    {
        // The speed outlasts a clip, so a chest that follows a hurried one would otherwise open
        // hurriedly too.
        TimeScale = 1;
        player.Play($"{ChestOpenAnimationNamePrefix}{type}");
    }
}
