using SkiaSharp;

namespace Quenmara;

/// <summary>The common hand: colours, letters and the looks of the kit's widgets.</summary>
public static class Theme
{
    public static readonly SKColor Ink = new(0x19, 0x21, 0x4B);
    public static readonly SKColor Night = new(0x10, 0x15, 0x3A);
    public static readonly SKColor Gold = new(0xFF, 0xE5, 0x8F);

    /// <summary>What is wrong or missing, on parchment.</summary>
    public static readonly SKColor Warning = new(0xA1, 0, 0);

    /// <summary>Lies between a panel and what it covers.</summary>
    public static readonly SKColor Veil = new(0x0B, 0x0F, 0x33, 0xB0);

    static readonly SKColor Shade = new(0x0B, 0x0F, 0x33, 0x80);

    /// <summary>The ornaments of a panel reach farther up from its lower edge than down from its upper one.</summary>
    public static readonly Slice PanelCorners = new(32, 32, 32, 36);

    static readonly Slice Corners = Slice.All(32);
    static readonly Slice LargeCorners = Slice.All(32, 1.4f);
    static readonly Slice Plate = Slice.Sideways(60);

    public static readonly ButtonLook GoldButton = Pill("Gold");
    public static readonly ButtonLook LargeGoldButton = GoldButton with { Slice = LargeCorners };
    public static readonly ButtonLook BlueButton = Pill("Blue");
    public static readonly ButtonLook RedButton = Pill("Red");
    public static readonly ButtonLook GreenButton = Pill("Green");
    public static readonly ButtonLook RoundButton = new("Kit/ButtonRound", "Kit/ButtonRoundPressed");
    public static readonly ButtonLook FightButton = new("Kit/ButtonFight", "Kit/ButtonFightPressed");
    public static readonly ButtonLook CloseButton = new("Kit/ButtonClose", "Kit/ButtonClosePressed");
    public static readonly ButtonLook BackButton = new("Kit/ButtonBack", "Kit/ButtonBackPressed");

    /// <summary>Running text on parchment.</summary>
    public static TextStyle Body(float size = 26) => new() { Font = Font.Medium, Size = size, Colour = Ink };

    /// <summary>Titles, buttons and numbers on pictures.</summary>
    public static TextStyle Outlined(float size) => new() { Font = Font.Black, Size = size, Colour = SKColors.White, Outline = Ink };

    /// <summary>Small numbers that only developers see.</summary>
    public static readonly TextStyle Counter = Outlined(26);

    /// <summary>The two fonts that texts switch to by name.</summary>
    public static void NameFonts(Stage stage)
    {
        stage.fonts[LanguageManager.FontDarkOutline.Trim('"')] = new(Font.Black, SKColors.White, Ink);
        stage.fonts[LanguageManager.FontWhiteOutline.Trim('"')] = new(Font.Black, Ink, SKColors.White);
    }

    static ButtonLook Pill(string colour) =>
        new($"Kit/Button{colour}", $"Kit/Button{colour}Pressed", "Kit/ButtonGrey", Corners);

    public static Image Panel(Box place) => new("Kit/Panel") { Slice = PanelCorners with { Scale = 1.4f }, Place = place, Solid = true };

    /// <summary>The evening sky, quiet enough to lie behind a full screen.</summary>
    public static Node Dusk() => new Kept { Size = Stage.Size, Children = [new Image("Kit/Dusk") { Size = Stage.Size, Solid = true }, new Blocker { Colour = Shade }] };

    public static Image TitlePlate(Box place) => new("Kit/TitlePlate") { Slice = Plate, Place = place };

    public static Image Stretched(string name, Box place, float scale = 1) => new(name) { Slice = Slice.All(32, scale), Place = place };
}
