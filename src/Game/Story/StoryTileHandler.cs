using System.Numerics;

namespace Quenmara;

/// <summary>What lies or stands on a tile of the story map. It covers the tile, so that a lifted one still takes the taps for it.</summary>
public sealed class StoryTileHandler : Node
{
    public static readonly Vector2 TileSize = new(192, 160);

    const float LargeSize = 176, ItemChestWidth = 120;

    /// <summary>How far below the middle of the tile things end: those that stand, small ones, and those that float.</summary>
    const float LargeGround = 39, SmallGround = 44, FloatingGround = 24;

    const float EnemyScale = 0.34f;

    static readonly Clip floating = new("Float", 2.4f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Y, [new(0, 0), new(1.2f, -5), new(2.4f, 0)])],
    };

    /// <summary>The lock shakes, then the wings give way.</summary>
    static readonly Clip opening = new("Open", 0.55f)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0), new(0.05f, -3), new(0.11f, 3), new(0.17f, -2), new(0.22f, 0)]),
            new(Channel.Alpha, [new(0, 1), new(0.22f, 1), new(0.55f, 0)]),
        ],
    };

    static readonly Clip vanishing = new("Vanish", 0.3f) { Tracks = [new(Channel.Alpha, [new(0, 1), new(0.3f, 0)])] };

    static readonly Clip sealBreaking = new("BreakSeal", 1.2f)
    {
        Tracks = [new(Channel.Alpha, [new(0, 1), new(0.3f, 1, Ease.In), new(1.2f, 0)]), new(Channel.Scale, [new(0, 1), new(0.3f, 1.08f), new(1.2f, 0.9f)])],
    };

    public readonly StoryTile tile;

    /// <summary>The tutorial's hand.</summary>
    public readonly PointingHand tutorialPointer = new() { Tip = TileSize / 2 };

    /// <summary>What the hero carries away from here, if anything.</summary>
    public readonly Image? loot;

    static readonly Box head = new(51, -70, 90, 90);

    /// <summary>Leads from any point of the head to one of its own tile.</summary>
    public static readonly Vector2 FromHeadToTile = new(0, 95);

    readonly Node content = new() { Size = TileSize, Pivot = new(0.5f, 0.6f) };
    bool isOpen;

    public StoryTileHandler(StoryTile tile, ResourceManager resources, RandomUtil random)
    {
        this.tile = tile;
        Size = TileSize;
        Solid = true;
        isOpen = tile.storyTileExtension!.completed;
        content.Children = tile.storyTileExtension switch
        {
            StoryTileEnemy enemy => [Ring("Story/EnemyRing"), CreateEnemy(enemy, resources, random)],
            StoryTileGate gate => [CreateGate(gate)],
            StoryTileFountain fountain => [Large(fountain.type == StoryTileFountain.Type.IncrementFitness ? "FountainRestore" : "FountainRevive")],
            StoryTilePortal => [Large("Portal")],
            StoryTileNote => [Large("Tablet")],
            StoryTileBlocker => [Large("Seal")],
            StoryTileChest => [Standing("Story/Chest", new(126, 112), SmallGround)],
            StoryTileItemChest chest => [Standing($"UI/Chest{chest.configuration.type}", new(ItemChestWidth), SmallGround)],
            StoryTileKey key => Floating(loot = CreateLoot($"Key{(int)key.type}")),
            StoryTilePowerCrystal crystal => Floating(loot = CreateLoot($"PowerCrystal{(int)crystal.type}")),
            var find => Floating(loot = CreateLoot(find!.GetType().Name["StoryTile".Length..])),
        };
        Children = [content, tutorialPointer];
    }

    /// <summary>What was used up fades away. A seal takes its time, for it has lain there long.</summary>
    public void Vanish()
    {
        Touchable = false;
        var motion = new ClipPlayer { Ended = Destroy };
        Add(motion);
        motion.Play(tile.storyTileExtension is StoryTileBlocker ? sealBreaking : vanishing);
    }

    /// <summary>Under the mouse it is a little larger.</summary>
    public bool IsAimedAt { set => content.Scale = value ? 1.06f : 1; }

    /// <summary>A gate that was opened swings open, and stays so.</summary>
    public void Refresh()
    {
        if (isOpen || tile.storyTileExtension is not StoryTileGate { completed: true } gate) return;
        isOpen = true;
        var closed = content.Children[0];
        content.Insert(CreateGate(gate), 0);
        var motion = new ClipPlayer { Ended = closed.Destroy };
        closed.Add(motion);
        motion.Play(opening);
    }

    static Image CreateGate(StoryTileGate gate) => Large($"Gate{(gate.completed ? "Open" : "")}{(int)gate.type}{(int)gate.orientation}");

    /// <summary>The ring under a figure, around the middle of a tile.</summary>
    public static Image Ring(string pictureName) => new(pictureName) { Position = TileSize / 2 - new Vector2(90, 36) };

    public override bool Covers(Vector2 point) => base.Covers(point) || IsHeadAt(point);

    /// <summary>An enemy's head stands out above his tile.</summary>
    public bool IsHeadAt(Vector2 point) => tile.storyTileExtension is StoryTileEnemy { completed: false } && head.Contains(point);

    static SpineHero CreateEnemy(StoryTileEnemy enemy, ResourceManager resources, RandomUtil random)
    {
        var figure = new SpineHero(resources, random) { Feet = TileSize / 2 + new Vector2(0, FloatingGround), Scale = EnemyScale };
        var (type, rank) = enemy.configuration.GetEnemyType();
        figure.SetupEnemy(type, rank);
        return figure;
    }

    static Image Large(string name) => Standing("Story/" + name, new(LargeSize), LargeGround);

    static Image Standing(string pictureName, Vector2 size, float ground) =>
        new(pictureName) { Position = TileSize / 2 + new Vector2(-size.X / 2, ground - size.Y), Size = size };

    static Image CreateLoot(string name) => Standing("Story/" + name, new(100), FloatingGround);

    static Node[] Floating(Image loot)
    {
        var motion = new ClipPlayer();
        loot.Add(motion);
        motion.Play(floating);
        return [new Image("Story/ItemGlow") { Position = TileSize / 2 - new Vector2(60, 6) }, loot];
    }
}
