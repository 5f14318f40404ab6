/*
 * Shows a tablet's or portal's picture beside a title and a text, with the hero and his pet
 * standing in front. ShowNote and ShowPortal choose picture, light and words by the type in the
 * tile's extension; both hand them to Show, which fills the window and labels, sets the figures up
 * anew and opens the panel.
 */
namespace Quenmara;

/// <summary>What the hero reads at the ancient tablet or in front of a portal. He and his pet are there too.</summary>
public sealed class StoryNotePanel : ViewPanel
{
    readonly LanguageManager texts;
    readonly StoryWindow window;
    readonly SpineHero hero;
    readonly SpinePet pet;
    readonly Label noteTitleText = new() { Style = Theme.Outlined(62), Align = TextAlign.Middle, Lines = 1, Place = new(680, 68, 560, 88) };
    readonly Label noteDescriptionText = new() { Style = Theme.Body(40) with { LineSpacing = 1.15f }, VerticalAlign = VerticalAlign.Top, Lines = 10, Place = new(1010, 226, 626, 496) };

    public StoryNotePanel(GameManager game, WorldLayer land, Action onExit)
    {
        texts = game.languageManager;
        Content =
        [
            Theme.Panel(new(190, 118, 1540, 862)),
            window = new(land, new(250, 184, 680, 730), 540),
            Theme.TitlePlate(new(600, 56, 720, 124)), noteTitleText,
            new Button { Look = Theme.CloseButton, Place = new(1654, 84, 108, 108), Pressed = onExit },
            Theme.Stretched("Kit/Inset", new(970, 194, 706, 560)), noteDescriptionText,
            new Button
            {
                Look = Theme.GoldButton, Place = new(1103, 782, 440, 130), Breathes = true, Pressed = onExit,
                Children = [new Label(texts.exitCombat) { Style = Theme.Outlined(58), Lines = 1 }],
            },
        ];
        // The figures hang in the window's foreground, the last of its layers, so the picture and
        // halo stay behind them. Their feet are measured from the corner of the 680 by 730 window,
        // not from the panel's.
        window.foreground.Children =
        [
            hero = new(game.resourceManager, game.rules.random) { Feet = new(166, 678), Scale = 0.78f },
            pet = new(game.resourceManager, game.rules.random) { Feet = new(516, 684), Scale = 0.84f },
        ];
    }

    public void ShowNote(StoryTile tile, Player player)
    {
        // The type's number is the index into titles and descriptions alike, so both need an entry
        // for each type. The cast throws on a tile with another kind of extension.
        int type = (int)((StoryTileNote)tile.storyTileExtension!).type;
        Show(tile, player, "Story/Tablet", 0.75f, texts.storyNoteTitle[type], texts.storyNoteDescription[type]);
    }

    public void ShowPortal(StoryTile tile, Player player)
    {
        Show(tile, player, "Story/Portal", 0.2f, texts.storyPortalTitle, texts.storyPortalDescription[(int)((StoryTilePortal)tile.storyTileExtension!).type]);
        // Has to follow Show, which runs hero.Init and dresses him.
        hero.SetAnimation(Figure.Body, SpineHero.HeroVictoryAnimationName, true, 1);
    }

    void Show(StoryTile tile, Player player, string pictureName, float warmth, string title, string description)
    {
        // The window finds its picture through Stage, so the panel must already hang on a stage
        // here, though it opens only at the end.
        window.Show(tile, pictureName, warmth);
        (noteTitleText.Text, noteDescriptionText.Text) = (title, description);
        hero.Init(false);
        hero.SetupSlotsForHero(player);
        pet.Init();
        pet.SelectPet(player.pet);
        Open();
    }
}
