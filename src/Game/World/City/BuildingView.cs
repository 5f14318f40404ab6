using System.Numerics;

namespace Quenmara;

/// <summary>A building in the city. What is painted of it can be pressed, and its sign too.</summary>
public sealed class BuildingView : Button
{
    public readonly BuildingPlace place;

    /// <summary>None for the market, which has no levels.</summary>
    public readonly Building? building;

    /// <summary>Hangs in a layer of its own, over all buildings.</summary>
    public readonly BuildingSign sign;

    readonly Node parts = new() { Fills = true, Touchable = false };

    public BuildingView(BuildingPlace place, Building? building, Action<BuildingView> pressed)
    {
        (this.place, this.building) = (place, building);
        Pressed = () => pressed(this);
        sign = new() { At = place.Sign, Pressed = Click, Active = false };
        Children = [parts];
        ShowLook();
    }

    public BuildingPlace.Look CurrentLook { get; private set; } = null!;

    /// <summary>What the preview of its panel sees: the square that its picture fills, as far as there is a city.</summary>
    public Camera PreviewCamera
    {
        get
        {
            float size = Height / 2 / WorldLayer.PixelsPerUnit;
            return new(CurrentLook.X, Math.Min(CurrentLook.Y, Camera.FullSize - size), size);
        }
    }

    public void ShowLook()
    {
        Enabled = building?.IsUnlocked() != false;
        var look = place.LookAt(building?.Level ?? 0);
        if (!Enabled) look = look with { PictureName = place.LockedPicture!, Parts = [] };
        if (look == CurrentLook) return;
        CurrentLook = look;
        At = look.Middle;
        Look = new(look.PictureName, look.PictureName, look.PictureName, Sink: 0);
        parts.Children = [.. look.Parts.Select(part => part.Make())];
    }

    public void RefreshSign()
    {
        if (building != null) sign.Refresh(building.Level, building.IsLevelUpPossible());
    }

    public override bool Covers(Vector2 point) => Stage?.pictures.Find(CurrentLook.PictureName)?.IsPaintedAt(point) == true;
}
