/*
 * Checks what the hero and pet figures wear and which animations they play as skin, sex, enemy or
 * time change. The figures come from the base class. Playing tells the animation on a track, and
 * Ended reports the animations that finish while the host runs. Tests that depend on chance run
 * long enough to check ranges instead of exact counts.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class SpineFiguresTests : FigureTest
{
    /// <summary>
    /// The track on which heroes blink, apart from the body's.
    /// </summary>
    const int Blink = 1;

    /// <summary>
    /// What plays on each effect track, with null for a track that is empty.
    /// </summary>
    string?[] Effects => [.. SpineHero.TracksForEffects.Select(hero.Playing)];

    [Fact]
    public void Premium_skins_shine_and_others_do_not()
    {
        hero.SetupSlots(Hero.Sex.Man, Hero.Race.Untamed, 4, new Skin { id = 12, type = Skin.Type.Premium });
        // The number is padded and the kind appended: id 12 as premium becomes set012p.
        Assert.Contains("Figures/torso_set012p", hero.Worn);
        Assert.Contains("Figures/head-eyes_race02_var04", hero.Worn);
        Assert.Equal([null, "set12_premium1"], Effects);
        hero.SetupSlots(Hero.Sex.Woman, Hero.Race.Untamed, 4, new Skin { id = 12, type = Skin.Type.Premium });
        hero.SetupSlots(Hero.Sex.Woman, Hero.Race.Untamed, 4, new Skin { id = 3, type = Skin.Type.Premium });
        // Going straight from set 12 to set 3 must leave nothing of the old effect. Which of the
        // two tracks carries the new one is left open.
        Assert.Single(Effects, effect => effect == "set3_premium1w");
        Assert.Single(Effects, effect => effect == null);
        hero.SetupSlots(Hero.Sex.Woman, Hero.Race.Untamed, 4, new Skin { id = 7, type = Skin.Type.Normal });
        Assert.Contains("Figures/torso_set007w", hero.Worn);
        Assert.Equal([null, null], Effects);
    }

    [Fact]
    public void Enemies_move_in_their_own_way_and_never_blink()
    {
        hero.SetupEnemy(StoryTileEnemy.Type.WindGolem, OpponentMinionCard.RankType.Hard);
        // The ground is shared, but the other parts must carry the enemy's number and its rank,
        // Hard being level03.
        Assert.All(hero.Worn.Except(["Figures/ground"]), name => Assert.EndsWith("_enemy004_level03", name));
        Assert.Equal("Idle_wind_golem_level3", hero.Playing(Figure.Body));
        Assert.Contains("Wind_golem_level3", Effects);
        // Defeat gets the enemy's ending while Blink keeps its plain name.
        Assert.Equal(("Blink", "Defeat_wind_golem_level3"), (hero.GetAnimationName("Blink"), hero.GetAnimationName("Defeat")));
        hero.OnUpdate(true);
        Assert.Null(hero.Playing(Blink));

        // The counterpart: once the figure is a hero again, the same update that did nothing above
        // starts a blink.
        hero.Init(false);
        Assert.Equal("Defeat", hero.GetAnimationName("Defeat"));
        hero.OnUpdate(true);
        Assert.NotNull(hero.Playing(Blink));
    }

    [Fact]
    public void Choosing_the_same_sex_again_disturbs_nothing()
    {
        hero.SetAnimation(Figure.Body, SpineHero.HeroVictoryAnimationName, false, 1);
        // He is a man already, so the victory must go on. A real change, below, puts the figure
        // back to Idle.
        hero.SelectSex(Hero.Sex.Man);
        Assert.Equal("Victory", hero.Playing(Figure.Body));
        hero.SelectSex(Hero.Sex.Woman);
        Assert.Equal("Idle", hero.Playing(Figure.Body));
    }

    [Fact]
    public void Heroes_blink_every_few_seconds()
    {
        var blinks = new List<double>();
        hero.Ended = _ => blinks.Add(host.stage.time.Now);
        host.Run(60);
        // Pairs each blink with the next: ends at 3, 8 and 12 give gaps of 5 and 4. The extra 0.1
        // allows for the length of a frame.
        Assert.All(blinks.Zip(blinks.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, SpineHero.MinimumBlinkInterval, SpineHero.MaximumBlinkInterval + 0.1));
        // Without a lower bound the check above would also pass for a hero who does not blink.
        Assert.InRange(blinks.Count, 9, 60);
    }

    [Fact]
    public void Pets_do_something_special_now_and_then()
    {
        var done = new List<string>();
        pet.Ended = done.Add;
        pet.Init();
        pet.SelectPet(3);
        host.Run(120);
        // Blinks end as well and would be counted as special actions.
        done.RemoveAll(name => name == SpinePet.PetBlinkAnimationName);
        Assert.InRange(done.Count, 8, 24);
        // Each of the four must have come at least once, with the ending of pet 3.
        Assert.Equal(["Action1_03", "Action2_03", "Action3_03", "Sit03"], done.Distinct().Order());
        host.RunUntil(() => pet.Playing(Figure.Body) == "Idle03", "the pet rests again");
    }
}
