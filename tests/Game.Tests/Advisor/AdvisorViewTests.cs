/*
 * Tests the advisor's view by itself on a stage of 1920 by 1080, without a running game: how
 * speeches fit, what clicks do, which controls can be reached, where the hand points and how the
 * introduction changes pictures. View starts the texts in a language and then shows a new view
 * over whatever is on the stage already, so tests put their controls there first. After that they
 * call Say and Lift, let a frame pass where places have to settle, and look at clicks, boxes or
 * pixels.
 */
using System.Collections.Immutable;
using System.Numerics;
using System.Reflection;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

using Corner = Advisor.AdvisorLocation;
using Language = LanguageManager.Language;

public sealed class AdvisorViewTests : ToolkitTest
{
    /// <summary>
    /// The middle of the stage, for clicks that are meant for no control.
    /// </summary>
    static readonly Vector2 free = new(960, 540);

    readonly LanguageManager texts = new();
    readonly ResourceManager resources = new();

    public AdvisorViewTests() => resources.OnStart(host.stage.pictures);

    /// <summary>
    /// The language is started before the view is built with the texts, and Speeches reads the same
    /// texts later, so what is said and the long names filled in match it.
    /// </summary>
    AdvisorView View(Language language = Language.English)
    {
        texts.OnStart(language);
        return Shown(new AdvisorView(texts, audio, resources));
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Polish)]
    public void Every_speech_stands_in_two_lines_that_can_be_read(Language language)
    {
        // Letters may shrink to make a speech fit, but by a quarter at most.
        const float SmallestLetters = 0.75f * SpeechPlate.Letters;
        var view = View(language);
        // Found once and used for all speeches: each Say puts its text into this same object.
        var words = view.Find<RevealingText>()!.textToReveal;
        foreach (var (name, text) in Speeches())
        {
            view.Say(new(text, Corner.BottomLeft) { WaitsForClick = true, IsOffer = name == nameof(texts.gadaboutVpOffer) });
            Assert.True(words.Fits && words.LineCount <= 2 && words.LetterSize >= SmallestLetters, $"{words.LineCount} lines, {words.LetterSize}: {name}: {text}");
        }
    }

    /// <summary>All that he says, with long names in the places of those that the game fills in.</summary>
    IEnumerable<(string Name, string Text)> Speeches() =>
        from field in typeof(LanguageManager).GetFields()
        where IsSpeech(field)
        from text in field.GetValue(texts) is string single ? [single] : (ImmutableArray<string>)field.GetValue(texts)!
        select (field.Name, string.Format(text, texts.language == Language.Polish ? "Kopalnia Klejnotów" : "Mountain Guard", "23h 59m"));

    /// <summary>
    /// Speeches are recognised by how their field names begin, so a new text with such a name is
    /// tested without being listed. It must be a string or an immutable array of strings, or the
    /// cast in Speeches throws. The two exceptions share a beginning but aren't spoken.
    /// </summary>
    static bool IsSpeech(FieldInfo field) =>
        new[] { "tutorial", "inGameAdvices", "gadaboutVp", "guide" }.Any(field.Name.StartsWith)
        && !field.Name.StartsWith("tutorialProgress") && field.Name != nameof(texts.tutorialTapToContinue);

    [Fact]
    public void The_first_click_shows_the_whole_text_and_the_next_one_ends_the_speech()
    {
        int ended = 0;
        var view = View();
        view.ScreenClicked = () => ended++;
        view.Say(new("Once upon a time there was a map", Corner.BottomLeft) { WaitsForClick = true });
        Assert.True(view.IsRevealing);
        host.Click(free);
        Assert.Equal((false, 0), (view.IsRevealing, ended));
        // The label shows the text on one line, so its line break is compared as a space.
        Assert.Contains(texts.tutorialTapToContinue.Replace('\n', ' '), view.FindAll<Label>().Where(label => label.ActiveInTree).Select(label => label.Text));
        host.Click(free);
        Assert.Equal(1, ended);

        // A whole text has nothing left to reveal, and without WaitsForClick a click on the screen
        // ends nothing: the count stays at 1.
        view.Say(new("Now do something", Corner.BottomLeft) { IsWhole = true });
        host.Click(free);
        Assert.Equal((false, 1), (view.IsRevealing, ended));
    }

    [Fact]
    public void Only_what_is_lifted_can_be_clicked_unless_the_mask_is_off()
    {
        var clicked = new List<string>();
        // The list of clicks is never cleared, so each expectation holds the earlier ones too.
        // Lifting opens one control and not the bystander, and dropping the lifts adds nothing.
        // With the mask off, the first two answer, while the third, at 600, 900, stays out of
        // reach in the bottom left where he then speaks.
        var (lifted, other, covered) = (Control("lifted", 900), Control("other", 1100), Control("covered", 600));
        var view = View();
        view.Say(new("Press it!", Corner.TopLeft));
        view.Lift([lifted], lifted, bystander: other);
        ClickAll();
        Assert.Equal(["lifted"], clicked);

        view.DropLifts();
        ClickAll();
        Assert.Equal(["lifted"], clicked);

        view.IsMaskOn = false;
        view.Say(new("Press anything!", Corner.BottomLeft));
        ClickAll();
        Assert.Equal(["lifted", "lifted", "other"], clicked);

        Button Control(string name, float x) => Shown(new Button { Place = new(x, name == "covered" ? 900 : 500, 100, 100), Pressed = () => clicked.Add(name) });

        void ClickAll()
        {
            foreach (var control in new[] { lifted, other, covered }) host.Click(control);
        }
    }

    [Theory]
    [InlineData(Corner.BottomLeft, true)]
    [InlineData(Corner.TopLeft, true)]
    [InlineData(Corner.BottomRight, true)]
    [InlineData(Corner.TopRight, false)] // as in a combat, where everything can be touched
    public void He_makes_room_for_what_he_speaks_of(Corner corner, bool isLifted)
    {
        int clicks = 0;
        var control = Shown(new Button { Size = new(130), Pressed = () => clicks++ });
        var view = View();
        // Four corners, two edges and the middle, with the button wholly on the stage: 1780 + 130
        // is 1910. One view goes through all of them, so he must also move away from where the
        // last place had put him.
        Vector2[] places = [new(30, 900), new(1780, 900), new(30, 30), new(1780, 30), new(900, 30), new(900, 900), new(900, 500)];
        foreach (var place in places)
        {
            control.Position = place;
            view.Say(new("Press it!", corner));
            view.IsMaskOn = isLifted;
            view.Lift(isLifted ? [control] : [], control);
            // The new places take effect in a frame. Only then does a click tell whether the panel
            // covers the control, and a covered one leaves the count below seven.
            host.Frame();
            host.Click(control);
        }
        Assert.Equal(places.Length, clicks);
    }

    [Theory]
    [InlineData(40, 40)]
    [InlineData(1880, 40)]
    [InlineData(40, 1040)]
    [InlineData(1880, 1040)]
    public void The_hand_stays_on_the_screen_wherever_it_points(float x, float y)
    {
        // The target is centred on the point: 40, 40 gives a box from 20 to 60. The hand's box
        // must hold that point, and its middle must be on the stage, though its edges may stick
        // out.
        var control = Shown(new Button { Place = new(x - 20, y - 20, 40, 40) });
        var view = View();
        view.Lift([control], control);
        host.Frame();
        var hand = view.Find<PointingHand>()!.StageBox;
        Assert.True(hand.Contains(new(x, y)), $"{hand} points beside it");
        Assert.True(new Box(0, 0, 1920, 1080).Contains(hand.Middle), $"{hand} is off the screen");
    }

    [Fact]
    public void The_introduction_goes_over_to_its_second_picture_with_the_second_line()
    {
        // One plain colour for each picture, so that a single pixel tells which one shows. They
        // are added before the view is made, under names that count from 1.
        SKColor[] colours = [SKColors.Red, SKColors.Lime, SKColors.Blue];
        foreach (var (i, colour) in colours.Index())
            host.stage.pictures.Add($"Dynamic/StoryIntro{i + 1}/far", 1920, 1080, canvas => canvas.Clear(colour));
        var view = View();
        view.introduction.Show();
        view.introduction.Reveal(0, 1);
        view.Say(new($"{new string('x', 60)}\n{new string('x', 60)}", Corner.BottomLeft));
        // Nothing shows at the start. After 1.3 seconds the first of the two long lines is still
        // being written, and after 2.3 the second has begun. The third picture, in blue, must not
        // come.
        Assert.Equal(SKColors.Black, Sky());
        host.Run(1.3);
        Assert.Equal(SKColors.Red, Sky());
        host.Run(1);
        Assert.Equal(SKColors.Lime, Sky());

        SKColor Sky() => host.Pixel(96, 20);
    }
}
