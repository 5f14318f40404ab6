/*
 * Lays a sheet of minion cards over the hub's main scene, to show tiles, details and stats without
 * playing for them. Open raises the player first and then builds the sheet, whose constructor
 * makes all children at once. One card, rising, is shared by the fed tile, the details and the
 * stats, and Fed works out what it would be after the gain without touching the card itself.
 */
using Quenmara.Engine;
using Location = Quenmara.HeroProfileMinion.Location;

namespace Quenmara.Tools;

/// <summary>Minion cards in all their states, over the hub: the one in the middle is being fed, and its numbers count.</summary>
public sealed class CardSheet : Node
{
    public const string SheetName = "MinionCards";

    /// <summary>
    /// Both the tile's running numbers and Fed use this gain, so they agree: the card with 3100
    /// points is shown on its way to 3350.
    /// </summary>
    const uint GainedXp = 250;

    readonly GameManager game;

    CardSheet(GameManager game)
    {
        this.game = game;
        Size = Stage.Size;
        var rising = MakeCard(PlayerMinionCard.Type.Jerrik, 2, 3100);
        Children =
        [
            new Blocker { Colour = Theme.Veil },
            Theme.Panel(new(40, 40, 1840, 900)),
            new Row { Position = new(110, 104), Gap = 50, Children = [.. MakeStates()] },
            new Row { Position = new(130, 480), Gap = 90, Children = [MakeTile(MakeCard(PlayerMinionCard.Type.Gael, 1, 60)), MakeFedTile(rising), MakeTile(MakeCard(PlayerMinionCard.Type.Ulf, 2, 2369))] },
            MakeDetails(rising),
            MakeStats(rising),
        ];
    }

    public static CardSheet Open(GameRun run)
    {
        // The cards are made for this player and their base stats are calculated from him, so he
        // is raised before the sheet is built.
        CombatScreens.Raise(run.gameManager!.playerManager.player);
        var sheet = new CardSheet(run.gameManager);
        run.gameManager.gameSceneManager.main.Add(sheet);
        return sheet;
    }

    /// <summary>
    /// perXpData is derived from type, ascension and xp, so it is set together with xp; whoever
    /// changes one alone leaves the card at odds with itself.
    /// </summary>
    PlayerMinionCard MakeCard(PlayerMinionCard.Type type, uint ascension, uint xp, uint fitness = 0) =>
        new(game.playerManager.player, type, ascension, isNew: true, fitness, isOnRiftHand: false)
        {
            xp = xp, perXpData = PlayerMinionCard.CalculatePerXpData(type, ascension, xp),
        };

    HeroProfileMinion[] MakeStates()
    {
        HeroProfileMinion[] tiles = [new(), new(), new(), new()];
        tiles[0].Init(game, MakeCard(PlayerMinionCard.Type.Egan, 1, 500), null, Location.Hand);
        tiles[1].Init(game, MakeCard(PlayerMinionCard.Type.Runa, 1, 0), null, Location.Pool);
        tiles[2].Init(game, MakeCard(PlayerMinionCard.Type.Inge, 1, 900), null, Location.Count);
        tiles[3].Init(game, MakeCard(PlayerMinionCard.Type.Arne, 1, 300, PlayerMinionCard.MaxFitness), null, Location.Hand, isRiftCombat: true);
        // The first tile is selected and the third marked as a team member; the second stays plain
        // and the fourth differs by its fitness and the rift.
        tiles[0].IsSelected = tiles[2].IsMarkedTeamMember = true;
        return tiles;
    }

    HeroProfileMinion MakeTile(PlayerMinionCard card)
    {
        var tile = new HeroProfileMinion(showsLevel: true);
        tile.Init(game, card, null, Location.Count);
        return tile;
    }

    HeroProfileMinion MakeFedTile(PlayerMinionCard card)
    {
        var tile = MakeTile(card);
        tile.ShowGain(GainedXp, Fed(card));
        return tile;
    }

    /// <summary>
    /// Calculates from the sum and leaves card.xp as it is, so the same card can still serve as the
    /// state before the gain.
    /// </summary>
    static PlayerMinionCard.PerXpData Fed(PlayerMinionCard card) => PlayerMinionCard.CalculatePerXpData(card.type, card.ascension, card.xp + GainedXp);

    Column MakeDetails(PlayerMinionCard card)
    {
        var (details, level) = (new HeroProfileMinionDetails(), new HeroProfileMinionLevel(HeroProfileMinionDetails.DetailsSize.X));
        details.Show(game.languageManager, card, isRiftCombat: false);
        level.Init(game.languageManager, card);
        return new() { Position = new(1230, 96), Gap = 12, Children = [details, level] };
    }

    Row MakeStats(PlayerMinionCard card)
    {
        HeroProfileMinionStats before = new(game.languageManager, showsAscensions: true), after = new(game.languageManager, showsAscensions: true);
        before.Init(card);
        after.Init(card);
        var perXpData = Fed(card);
        uint baseStats = PlayerMinionCard.CalculateBaseStats(card.type, card.player);
        // Both panels start from the same card, and only this one is then overwritten with the
        // values after the gain. Ascension and base stats stay the same on both sides, so the
        // difference comes from the points alone.
        after.UpdateValues(perXpData, PlayerMinionCard.CalculatePerPlayerData(perXpData, baseStats), card.GetAscensionCount(), card.ascension);
        return new() { Position = new(1142, 580), Gap = 24, Children = [before, new Image("Kit/ArrowRight") { Size = new(64) }, after] };
    }
}
