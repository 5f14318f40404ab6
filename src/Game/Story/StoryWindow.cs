using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>Shows what is on a tile, large and in a good light. Around it the land of the map lies in the dusk.</summary>
public sealed class StoryWindow : Node
{
    static readonly SKColor dusk = new(0x14, 0x0F, 0x46, 0x80);

    readonly CameraPanel land;
    readonly Image halo, picture;
    readonly float pictureHeight;

    /// <summary>Stands before the picture.</summary>
    public readonly Node foreground;

    public StoryWindow(WorldLayer land, Box place, float pictureHeight)
    {
        this.pictureHeight = pictureHeight;
        Place = place;
        float light = pictureHeight * 2;
        var lit = new Box((Width - light) / 2, (Height - light) / 2, light, light);
        Children =
        [
            new GoldFrame
            {
                Size = Size,
                Children =
                [
                    this.land = new(land) { Size = Size }, new Blocker { Colour = dusk },
                    halo = new("Kit/Halo") { Place = lit }, new Image("Cards/Rays") { Place = lit, Alpha = 0.6f },
                    picture = new(), Sparkle(-0.62f, -0.3f, 64, 0), Sparkle(0.66f, -0.42f, 80, 0.7f), Sparkle(0.8f, 0.3f, 48, 1.3f), Sparkle(-0.5f, 0.42f, 44, 1.8f),
                    foreground = new() { Size = Size },
                ],
            },
        ];
    }

    /// <summary>The warmer, the more golden light lies around it.</summary>
    public void Show(StoryTile tile, string pictureName, float warmth = 0.75f)
    {
        const float Closeness = 2.4f;
        var middle = tile.GetWorldTilePosition();
        land.Camera = new(middle.X, middle.Y, Height / 2 / WorldLayer.PixelsPerUnit / Closeness);
        var drawn = Stage!.pictures.Find(pictureName)!;
        var size = new Vector2(drawn.width, drawn.height) * pictureHeight / drawn.height;
        halo.Alpha = warmth;
        picture.PictureName = pictureName;
        picture.Place = new((Width - size.X) / 2, (Height - size.Y) / 2, size.X, size.Y);
    }

    /// <summary>Flashes up now and then. Its place is told in heights of the picture from the middle.</summary>
    Image Sparkle(float x, float y, float size, float delay)
    {
        var twinkle = new ClipPlayer();
        var sparkle = new Image("Chest/Sparkle")
        {
            Place = new(Width / 2 + x * pictureHeight - size / 2, Height / 2 + y * pictureHeight - size / 2, size, size), Children = [twinkle],
        };
        twinkle.Play(new Clip("Twinkle", 2.6f, ClipEnd.Loop)
        {
            Tracks = [new(Channel.Alpha, [new(delay, 0.2f), new(delay + 0.35f, 1), new(delay + 0.8f, 0.2f)])],
        });
        return sparkle;
    }
}
