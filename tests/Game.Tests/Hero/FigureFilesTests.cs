/*
 * Dresses the hero and the pet in skins, heads, enemy ranks and pet looks, and plays the
 * animations of their skeletons. Look checks that the needed drawings are worn and adds the worn
 * ones to seen, so the first test can end by asking which pictures were never used. PlayAll copies
 * a dressed figure and hands its animations one by one to Play, which checks that they end and
 * that loops close. The lists at the top must match the pictures' names up to the underscore.
 */
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

/// <summary>Goes through the figures' files: every drawing, every animation.</summary>
public sealed class FigureFilesTests : FigureTest
{
    static readonly string[] itemDrawings = ["torso", "hands-near", "hands-far", "belt", "legs-near", "legs-far", "legs-boot-near", "legs-boot-far"];
    static readonly string[] headDrawings =
        ["head", "head-eyes", "head-lids", "head-mouth", "head-joy", "head-neck", "head-arm-near", "head-arm-far", "head-hand-near", "head-hand-far"];
    static readonly string[] enemyDrawings = ["head", "head-eyes", "head-mouth", "torso", "torso-arm-near", "torso-arm-far", "hands-near", "hands-far", "legs-near"];
    static readonly string[] petDrawings = ["head", "eyes", "lids", "mouth", "body", "tail", "front-near", "front-far", "back-near", "back-far"];

    readonly HashSet<string> seen = [];

    [Fact]
    public void Every_look_is_whole_and_every_drawing_belongs_to_one()
    {
        foreach (var sex in new[] { Hero.Sex.Man, Hero.Sex.Woman })
        {
            // Id 0 is added as a look of its own, without a premium type.
            foreach (var desc in Skin.SkinDescs.Append(new(0, 0, 0, 0, 0, [], [])))
                foreach (var type in desc.id == 0 ? new[] { Skin.Type.Normal } : [Skin.Type.Normal, Skin.Type.Premium])
                {
                    hero.SetupSlots(sex, Hero.Race.Lowlanders, 0, new Skin { id = desc.id, type = type });
                    Look(hero, itemDrawings, $"skin {desc.id} {type} {sex}");
                }
            for (var race = Hero.Race.Lowlanders; race < Hero.Race.Count; race++)
                for (uint head = 0; head < Hero.HeadVariationCount; head++)
                {
                    hero.SetupHead(sex, race, head);
                    Look(hero, headDrawings, $"head {head} {race} {sex}");
                }
        }
        for (var type = StoryTileEnemy.Type.Greenman; type < StoryTileEnemy.Type.Count; type++)
            for (var rank = OpponentMinionCard.RankType.Easy; rank < OpponentMinionCard.RankType.Count; rank++)
            {
                hero.SetupEnemy(type, rank);
                Look(hero, enemyDrawings, $"{rank} {type}");
            }
        // Pets count from 1, so PetCount itself is included.
        for (uint index = 1; index <= SpinePet.PetCount; index++)
        {
            pet.SelectPet(index);
            Look(pet, petDrawings, $"pet {index}");
        }
        // Names without an underscore are passed over; the others must have been worn at least
        // once in the loops above.
        Assert.Empty(pictures.Set("Figures").Values.Select(picture => picture.name).Where(name => name.Contains('_')).Except(seen));
    }

    void Look(Figure figure, string[] needed, string look)
    {
        seen.UnionWith(figure.Worn);
        // Cuts a name down to its slot: Figures/torso_set001 gives torso. Without a slash IndexOf
        // gives -1 and the cut starts at 0.
        var missing = needed.Except(figure.Worn.Select(name => name[(name.IndexOf('/') + 1)..].Split('_')[0]));
        Assert.True(!missing.Any(), $"{look} lacks {string.Join(", ", missing)}");
    }

    [Fact]
    public void Every_animation_comes_to_its_end_and_loops_without_a_jump()
    {
        pet.SelectPet(1);
        foreach (var sex in new[] { Hero.Sex.Man, Hero.Sex.Woman })
        {
            hero.SetupSlots(sex, Hero.Race.Lowlanders, 0, new Skin());
            PlayAll(hero);
        }
        PlayAll(pet);
    }

    /// <summary>On a figure in the same clothes that does nothing by itself, alone on the stage.</summary>
    void PlayAll(Figure model)
    {
        var figure = new Figure(model.Skeleton) { Feet = model.Feet };
        // Splits at the first underscore, which stays with the second half: torso_set001 is
        // dressed as torso and _set001.
        foreach (string? name in model.Worn.Select(name => name[(name.IndexOf('/') + 1)..]).Where(name => name.Contains('_')))
            figure.Dress(name[..name.IndexOf('_')], name[name.IndexOf('_')..]);
        // The copy must be alone, or movements of the other two could change the compared
        // pictures.
        hero.Active = pet.Active = false;
        host.stage.root.Add(figure);
        foreach (string animation in figure.Skeleton.Animations) Play(figure, animation);
        // Taken away so that the next copy isn't drawn together with it.
        figure.Destroy();
    }

    void Play(Figure figure, string animation)
    {
        const float Speed = 20;
        // Half a second at speed 20 leaves room for ten seconds of animation.
        const float Patience = 0.5f;
        string? ended = null;
        figure.Ended = name => ended = name;
        figure.Stop();
        figure.Play(Figure.Body, animation, loop: false, speed: Speed);
        // Drawn before any time passes. Played once, a loop must stop on this same picture, pixel
        // for pixel.
        var first = Picture();
        host.Run(Patience);
        // Null here means that the animation did not end in time.
        Assert.Equal(animation, ended);
        if (IsLoop(animation)) Assert.True(first.SequenceEqual(Picture()), $"{animation} jumps");
    }

    /// <summary>Idle bodies, and effects, whose names all tell a set or a level.</summary>
    static bool IsLoop(string animation) =>
        animation.StartsWith(SpineHero.HeroIdleAnimationName, StringComparison.Ordinal) || animation.Contains("_premium")
        || animation.Contains("_level") && !animation.StartsWith("Victory") && !animation.StartsWith("Defeat") && !animation.StartsWith("Transformation");

    SKColor[] Picture()
    {
        host.Draw();
        // Row by row, 192 by 108 pixels, the size that FigureTest gives the host.
        return [.. from y in Enumerable.Range(0, 108) from x in Enumerable.Range(0, 192) select host.Pixel(x, y)];
    }
}
