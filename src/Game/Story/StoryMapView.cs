using System.Numerics;

namespace Quenmara;

/// <summary>The story map on the stage. It can be dragged and thrown, and tells which tile was tapped.</summary>
public sealed class StoryMapView : Node, IPointerHandler, IDragHandler, IStep
{
    enum Fog : byte { None, Thin, Full }

    readonly ResourceManager resources;
    readonly RandomUtil random;
    readonly StoryPictures pictures;
    readonly Dictionary<StoryTile, Fog> fogs = [];
    readonly Dictionary<StoryTile, StoryTileHandler> handlers = [];

    // From below: the land, what can be guessed under thin fog, the fog, what is seen, and the fog that goes.
    readonly WorldView world = new();
    public readonly WorldLayer land = new();
    readonly Node guessed = new(), seen = new();
    readonly StoryBreath breath;

    /// <summary>Frames the tile under the mouse, if the hero can go there.</summary>
    readonly Image aim = new("Story/Reach") { Active = false, Alpha = 0.7f };

    readonly StoryCamera camera;
    StoryTile? aimedTile;

    public readonly StoryHero hero;

    public StoryMapView(ResourceManager resources, RandomUtil random)
    {
        (this.resources, this.random) = (resources, random);
        pictures = new(resources);
        camera = new(world, ShowsLand) { Moved = HideOutOfSight };
        Size = Stage.Size;
        Solid = true;
        seen.Add(hero = new(resources, random));
        land.Children = [new StoryCells(DrawCloud), new StoryCells(DrawGround), new StoryCells(DrawReach)];
        world.Children = [land, aim, guessed, new StoryCells(DrawFog), seen, breath = new(pictures)];
        Children = [world];
    }

    public StoryMap? Map { get; private set; }

    public Action<StoryTile>? Tapped { get; set; }

    /// <summary>All that the land is drawn with is at hand.</summary>
    public bool IsReady { get; private set; }

    // ---- what the map shows

    /// <summary>Shows a map as it stands, whatever was shown before.</summary>
    public void Show(StoryMap map)
    {
        Map = map;
        map.changedTiles.Clear();
        foreach (var handler in world.FindAll<StoryTileHandler>().ToList()) handler.Destroy();
        handlers.Clear();
        fogs.Clear();
        breath.Clear();
        foreach (var tile in map.Tiles)
        {
            fogs[tile] = FogOn(tile);
            ShowContent(tile);
        }
    }

    /// <summary>Follows what has changed on the map: fog thins, and what was used up goes.</summary>
    public void Refresh()
    {
        if (Map!.changedTiles.Count == 0) return;
        var breathFrom = IsInSight(hero.Place.Middle) ? hero.Place.Middle : camera.Middle;
        foreach (var tile in Map.changedTiles)
        {
            var (before, now) = (fogs[tile], FogOn(tile));
            if (now != before && IsInSight(MiddleOf(tile))) breath.Add(tile, before == Fog.Thin, MiddleOf(tile), breathFrom);
            fogs[tile] = now;
            ShowContent(tile);
        }
        Map.changedTiles.Clear();
        HideOutOfSight();
        land.Changed();
    }

    /// <summary>None where nothing shows.</summary>
    public StoryTileHandler? GetHandler((int x, int y) tilePosition) => Map!.GetTile(tilePosition) is { } tile ? handlers.GetValueOrDefault(tile) : null;

    public void PlaceHero(StoryTile tile) => Stand(hero, seen, tile);

    public void MoveHero(StoryTile tile)
    {
        var before = hero.Position;
        PlaceHero(tile);
        hero.Leap(hero.Position - before);
    }

    void ShowContent(StoryTile tile)
    {
        bool isThere = fogs[tile] != Fog.Full && tile.storyTileExtension is { completed: false } or StoryTileGate;
        if (!handlers.TryGetValue(tile, out var handler))
        {
            if (!isThere) return;
            handlers.Add(tile, handler = new(tile, resources, random));
        }
        else if (!isThere)
        {
            handlers.Remove(tile);
            handler.Vanish();
            return;
        }
        var layer = fogs[tile] == Fog.None ? seen : guessed;
        if (handler.Parent != layer) Stand(handler, layer, tile);
        handler.Refresh();
    }

    /// <summary>Near rows stand before far ones, and the hero before what else is on his tile.</summary>
    static void Stand(Node node, Node layer, StoryTile tile)
    {
        node.Position = MiddleOf(tile) - StoryTileHandler.TileSize / 2;
        layer.Insert(node, layer.Children.Count(other => other != node && other.Y <= node.Y));
    }

    static Fog FogOn(StoryTile tile) => tile.visible ? Fog.None : tile.semiVisible ? Fog.Thin : Fog.Full;

    static Vector2 MiddleOf(StoryTile tile) => WorldLayer.ToPixels(tile.GetWorldTilePosition());

    // ---- the land

    /// <summary>Where no land is, one looks down on the clouds.</summary>
    void DrawCloud(Painter painter, (int x, int y) cell, Vector2 middle)
    {
        if (Map!.GetTile(cell) == null) pictures.DrawFog(painter, cell, middle, isThin: false);
    }

    void DrawGround(Painter painter, (int x, int y) cell, Vector2 middle)
    {
        if (Map!.GetTile(cell) is { } tile) pictures.DrawGround(painter, tile, middle);
    }

    /// <summary>Frames what the hero can deal with.</summary>
    void DrawReach(Painter painter, (int x, int y) cell, Vector2 middle)
    {
        if (Map!.GetTile(cell) is { accessible: true, storyTileExtension: { completed: false } and not StoryTileBlocker }) pictures.DrawReach(painter, middle);
    }

    void DrawFog(Painter painter, (int x, int y) cell, Vector2 middle)
    {
        if (Map!.GetTile(cell) is { } tile && fogs[tile] is var fog and not Fog.None) pictures.DrawFog(painter, cell, middle, fog == Fog.Thin);
    }

    protected override void PaintContent(Painter painter)
    {
        IsReady = IsReady || pictures.Prepare(painter);
        if (Map == null || !IsReady)
        {
            Changed();
            return;
        }
        painter.Clip(new(0, 0, Width, Height));
        base.PaintContent(painter);
        painter.Unclip();
    }

    // ---- what is in sight

    public void LookAt((int x, int y) tilePosition) => camera.LookAt(WorldLayer.ToPixels(StoryTile.GetWorldTilePosition(tilePosition)));

    /// <summary>Whether anything but fog shows from there.</summary>
    bool ShowsLand(Vector2 middle)
    {
        var (left, bottom) = CellAt(middle + new Vector2(-Width, Height) / 2);
        var (right, top) = CellAt(middle + new Vector2(Width, -Height) / 2);
        for (int y = bottom; y < top; y++)
            for (int x = left; x < right; x++)
                if (Map!.GetTile((x, y))?.visible == true) return true;
        return false;
    }

    static (int x, int y) CellAt(Vector2 point) => StoryTile.ConvertToTilePosition(WorldLayer.FromPixels(point));

    /// <summary>What nobody sees doesn't move either.</summary>
    void HideOutOfSight()
    {
        foreach (var handler in handlers.Values) handler.Active = IsInSight(handler.Place.Middle);
    }

    bool IsInSight(Vector2 point)
    {
        const float Overhang = 150;
        var way = Vector2.Abs(point - camera.Middle);
        return way.X < Width / 2 + Overhang && way.Y < Height / 2 + Overhang;
    }

    // ---- the pointer

    void IPointerHandler.OnPointerDown(PointerEvent e) => camera.Hold();

    void IPointerHandler.OnPointerUp(PointerEvent e) { }

    void IPointerHandler.OnPointerClick(PointerEvent e)
    {
        if (TileAt(e.Position) is { } tile) Tapped?.Invoke(tile);
    }

    /// <summary>Who points at an enemy's head means him, not the ground behind.</summary>
    StoryTile? TileAt(Vector2 stagePoint)
    {
        var point = world.FromStage(stagePoint);
        var (tile, before) = (Map!.GetTile(CellAt(point)), Map.GetTile(CellAt(point + StoryTileHandler.FromHeadToTile)));
        if (before is not { visible: true } || tile?.storyTileExtension is { completed: false }) return tile;
        return handlers.TryGetValue(before, out var handler) && handler.IsHeadAt(point - handler.Position) ? before : tile;
    }

    void IDragHandler.OnBeginDrag(PointerEvent e)
    {
        camera.BeginDrag();
        camera.Drag(e.Position - e.PressedAt - e.Delta); // what it took to be a drag counts too
    }

    void IDragHandler.OnDrag(PointerEvent e) => camera.Drag(e.Delta);

    void IDragHandler.OnEndDrag(PointerEvent e) => camera.EndDrag();

    public void Step(FrameTime time)
    {
        if (time.Delta > 0) camera.Step(time.Delta);
        Aim();
    }

    /// <summary>What can be tapped answers to the mouse.</summary>
    void Aim()
    {
        var pointer = Stage!.pointer;
        var tile = pointer.Over == this && !camera.IsDragged ? TileAt(pointer.Position) : null;
        if (tile is not { accessible: true }) tile = null;
        if (tile == aimedTile) return;
        if (aimedTile != null && handlers.GetValueOrDefault(aimedTile) is { } before) before.IsAimedAt = false;
        aimedTile = tile;
        aim.Active = tile != null;
        if (tile == null) return;
        aim.Position = StoryPictures.PlaceReach(MiddleOf(tile));
        if (handlers.GetValueOrDefault(tile) is { } handler) handler.IsAimedAt = true;
    }
}
