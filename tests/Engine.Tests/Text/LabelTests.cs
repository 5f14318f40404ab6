/*
 * Checks how a label reads its tags, breaks and shrinks its text, draws its letters and answers
 * the pointer. Show puts a label on the stage and runs one frame, after which a test reads the
 * label's measures or the pixels of the window. The window is 960 x 540 for a stage of twice that
 * size, so positions on the stage are halved to find a pixel. Inked and Picture take the pixels
 * that are compared before and after a change.
 */
using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class LabelTests() : StageTest(960, 540)
{
    Label Show(Label label)
    {
        host.stage.root.Add(label);
        host.Frame();
        return label;
    }

    /// <summary>
    /// A line break and a sprite count as one character each: "Ok", the break and "+2%" make 2 + 1
    /// + 3 = 6, and "At least " with two sprites makes 9 + 2 = 11.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("Ok\n<size=60%>+2%</size>", 6, 2)]
    [InlineData("<color=#A10000>Full <u>team</u></color> <alpha=#00>!</alpha>", 11, 1)]
    [InlineData("At least <sprite name=\"MinionStar\"><sprite name=\"MinionStar\">", 11, 1)]
    [InlineData("two lines below\n\n", 17, 3)]
    [InlineData("<b>never closed, <link=\"x\">nor this", 22, 1)]
    [InlineData("closed</color></b> twice</size>", 12, 1)]
    [InlineData("1 < 2, <unknown> and a tag cut off <color=#", 43, 1)] // what is no tag stays
    [InlineData("<color=nonsense><size=x><alpha=?><font=none>odd</font>", 3, 1)]
    [InlineData("<color=\"white\"", 14, 1)]
    public void Tags_are_not_letters(string text, int letters, int lines)
    {
        var label = new Label(text);
        Assert.Equal((letters, lines), (label.CharacterCount, label.LineCount)); // known before the label is shown
        Show(label);
        Assert.Equal((letters, lines), (label.CharacterCount, label.LineCount));
    }

    /// <summary>
    /// A width of 60 is too narrow for these texts, so a line ends wherever a break is allowed; a
    /// count of 1 means that there was no such place.
    /// </summary>
    [Theory]
    [InlineData("one two", 2)]
    [InlineData("one\u00a0two", 1)]   // a no-break space
    [InlineData("w lesie", 1)]        // a word of one letter stays with the next
    [InlineData("3 litery", 1)]       // and so does a digit
    [InlineData("single-use", 2)]
    [InlineData("12-34-56", 1)]
    [InlineData("1200 <sprite name=\"Wood\">", 1)] // an amount keeps its picture
    public void Lines_end_between_words_only(string text, int lines) =>
        Assert.Equal(lines, new Label(text) { Width = 60 }.LineCount);

    [Theory]
    [InlineData("Unabbreviatedly", 1)] // a single word that is too wide
    [InlineData("Play a single-use ultimate before spawning a minion.", 1)]
    [InlineData("Play a single-use ultimate before spawning a minion.", 3)]
    [InlineData("Five\nlines\nin\na\nbox", 5)]
    public void Letters_shrink_until_the_text_fits(string text, int lines)
    {
        // The same box without Lines shows that the text overflows as long as nothing shrinks it.
        var whole = Show(new Label(text) { Size = new(150, 60) });
        Assert.False(whole.Fits);
        var label = Show(new Label(text) { Size = new(150, 60), Lines = lines });
        Assert.True(label.Fits);
        Assert.InRange(label.LineCount, 1, lines);
        Assert.InRange(label.LetterSize, 5, 27);
        label.Size = new(2000, 400);
        Assert.Equal(label.Style.Size, label.LetterSize); // and grow again with the box
    }

    [Fact]
    public void Without_a_size_it_is_as_large_as_its_text()
    {
        var label = Show(new Label("Fight"));
        float width = label.Width;
        Assert.True(label.Fits);
        label.Text = "Fight on";
        host.Frame();
        Assert.True(label.Width > width && label.Fits && label.LineCount == 1);
    }

    [Fact]
    public void Letters_appear_one_by_one_where_they_will_stand()
    {
        var label = Show(new Label("<u>II</u> II") { Style = new() { Size = 200, Colour = SKColors.White, Font = Font.Black }, Align = TextAlign.Right, Width = 1000 });
        int[] all = Inked();
        label.VisibleCharacters = 1;
        host.Frame();
        int[] first = Inked();
        Assert.NotEmpty(first);
        // Aligned to the right, a lone letter would stand at the right edge if only visible
        // letters were laid out. Its columns match the first ones of the whole text, so the hidden
        // letters keep their room.
        Assert.Equal(all[..first.Length], first);
        Assert.True(first.Length < all.Length / 2);
        label.VisibleCharacters = 0;
        host.Frame();
        Assert.Empty(Inked());
    }

    /// <summary>The columns of the window in which something shows, at half the height of a capital of 200.</summary>
    int[] Inked() => [.. Enumerable.Range(0, 960).Where(x => host.Pixel(x, 60).Red > 128)];

    [Fact]
    public void Links_take_clicks_and_the_rest_of_the_text_does_not()
    {
        var pressed = new List<string>();
        var label = Show(new Label("Read the <u><link=\"terms\">Terms of Service</link></u> first") { X = 100, LinkPressed = pressed.Add });
        // One point for each unit of the width, at half the height; LinkAt then tells which of
        // them lie on the link.
        var places = Enumerable.Range(0, (int)label.Width).Select(x => new Vector2(x, label.Height / 2)).ToArray();
        var link = places.Where(p => label.LinkAt(p) == "terms").ToArray();
        // At least 100 units belong to the link and at least 100 do not, so neither side of the
        // test is empty.
        Assert.InRange(link.Length, 100, places.Length - 100);
        host.Click(label.ToStage(link[0]));
        host.Click(label.ToStage(link[^1]));
        Assert.Equal(["terms", "terms"], pressed);
        // Five units left of the link's first point is plain text, and the count stays at 2.
        host.Click(label.ToStage(link[0] - new Vector2(5, 0)));
        Assert.Equal(2, pressed.Count);
        // The pointer finds nothing on the plain text, so a label with links does not cover what
        // lies behind it there.
        Assert.Null(host.stage.pointer.Hit(label.ToStage(new(5, 5))));
    }

    [Fact]
    public void Fonts_and_pictures_come_from_the_stage()
    {
        host.stage.fonts["Bright"] = new(Font.Black, SKColors.Red, null);
        host.stage.SpriteLookup = name => host.stage.pictures.Add(name, 100, 300, canvas => canvas.Clear(SKColors.Blue));
        // The style names no colour, so the red below comes from the font that was registered as
        // Bright.
        var style = new TextStyle { Size = 200 };
        var font = Show(new Label("<font=\"Bright\">I</font>") { Style = style });
        // A quarter of the width on the stage is half of it in the window, the middle of the
        // letter's stem.
        Assert.Equal(SKColors.Red, host.Pixel((int)font.Width / 4, 60));
        // Both labels stand at the same place, so the first has to go before the pixels of the
        // second are read.
        font.Destroy();
        var sprite = Show(new Label("<sprite name=\"Tower\">") { Style = style });
        Assert.Equal(SKColors.Blue, host.Pixel((int)sprite.Width / 4, 60));
        // The picture is 100 x 300, so its height is three times its width; a square one would
        // fail here.
        Assert.True(sprite.Width * 2 < sprite.Height); // in its own shape
    }

    [Fact]
    public void What_has_moved_is_sharp_when_it_rests()
    {
        var label = Show(new Label("Moved") { Style = new() { Size = 100, Colour = SKColors.White }, Scale = 0.6f });
        var rested = Picture();
        for (int i = 1; i <= 10; i++)
        {
            // Dips from 0.6 to 0.56 at step 5 and is back at 0.6 in step 10. Even then the picture
            // differs from the rested one, because the label has moved in that very frame.
            label.Scale = 0.6f - 0.04f * MathF.Sin(i * MathF.PI / 10);
            host.Frame();
            Assert.NotEqual(rested, Picture());
        }
        label.Scale = 0.6f;
        // One frame is not enough to rely on after a movement; with the second the label has come
        // to rest and asks for no more drawing.
        host.Frame();
        host.Frame();
        Assert.Equal(rested, Picture());
        Assert.False(host.stage.NeedsDrawing);
    }

    SKColor[] Picture() => [.. from y in Enumerable.Range(0, 60) from x in Enumerable.Range(0, 160) select host.Pixel(x, y)];

    [Fact]
    public void Drawing_again_allocates_nothing()
    {
        Show(new Label("<font=\"x\">Free</font> <u>Chest</u>\n12 <sprite name=\"y\">") { Style = new() { Outline = SKColors.Black }, Lines = 2, Width = 400 });
        using var surface = SKSurface.Create(new SKImageInfo(960, 540));
        using var painter = new Painter(host.stage.pictures);
        // One draw of twenty without an allocation is enough, so early draws may still fill what
        // is kept for later ones.
        Assert.Contains(0, Enumerable.Range(0, 20).Select(_ => Allocated())); // other tests' collections may add to some

        long Allocated()
        {
            // Only what happens between the two readings counts, not the enumeration and the
            // lambda around them.
            long before = GC.GetAllocatedBytesForCurrentThread();
            painter.Begin(surface.Canvas, Matrix3x2.Identity);
            host.stage.Draw(painter);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    /// <summary>
    /// Goes through the string letter by letter, and a failure names the letter that has no glyph.
    /// </summary>
    [Fact]
    public void Fonts_know_both_languages() =>
        Assert.All("AaZz09ĄąĆćĘęŁłŃńÓóŚśŹźŻż–…„”×•\u00a0!", letter => Assert.True(Fonts.Has(letter), $"{letter}"));
}
