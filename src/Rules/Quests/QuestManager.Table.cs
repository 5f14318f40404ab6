/*
 * Sets out what each quest asks for and pays, and which quests a day, a week, a month and the
 * general list are made of. The lists name ids, and QuestsConfig has the target and rewards of an
 * id for each period it can occur in, so an id needs an entry there for each list it stands in.
 * General quests have an array of steps instead, taken in order. The fields are built once, from
 * top to bottom, when the class is first initialized; the small methods at the end only shorten
 * the writing of the table.
 */
using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class QuestManager
{
    // By Quest.Type, without General. They size the rewards of the Relative kinds.
    public static readonly ImmutableArray<uint> QuestRewardMultiplier = [5, 26, 94];

    /// <summary>In days.</summary>
    public static readonly ImmutableArray<uint> QuestCompletionEstimation = [1, 5, 20];

    /// <summary>How often a period pays each of the three resources.</summary>
    public static readonly ImmutableArray<uint> QuestResourceRewardOccurrence = [2, 4, 9];

    /// <summary>
    /// A day has one quest of each row, and all of a row pay the same. Those that need a building stand behind three
    /// that don't.
    /// </summary>
    public static readonly ImmutableArray<ImmutableArray<Quest.Id>> DailyQuestVariants =
    [
        [Quest.Id.Courageous],
        [Quest.Id.Victorious],
        [Quest.Id.Specialist, Quest.Id.Perfectionist, Quest.Id.Booster, Quest.Id.Buffed],
        [Quest.Id.Adventurer, Quest.Id.General, Quest.Id.Opportunist],
        [Quest.Id.Gambler],
        [Quest.Id.Lumberjack, Quest.Id.Stonemason, Quest.Id.GoldMiner, Quest.Id.Alchemist, Quest.Id.Jeweler],
        [Quest.Id.Completionist],
    ];

    /// <summary>A week has one quest of each row, and all of a row pay the same.</summary>
    public static readonly ImmutableArray<ImmutableArray<Quest.Id>> WeeklyQuestVariants =
    [
        [Quest.Id.Courageous],
        [Quest.Id.Victorious],
        [Quest.Id.Perfectionist, Quest.Id.Buffed],
        [Quest.Id.Booster],
        [Quest.Id.Adventurer, Quest.Id.General],
        [Quest.Id.Opportunist],
        [Quest.Id.Gambler],
        [Quest.Id.Lumberjack, Quest.Id.Stonemason, Quest.Id.GoldMiner],
        [Quest.Id.Alchemist, Quest.Id.Jeweler],
        [Quest.Id.Completionist],
    ];

    /// <summary>
    /// A month has no rows of variants; the list is flat. It has the same ids as those with a
    /// monthlyQuest in QuestsConfig, so Specialist and Adventurer, which have none, are left out,
    /// and an id added here needs one. The rewards are balanced over the whole list: wood, stone
    /// and gold in their Relative kinds stand in nine quests each, which is the 9 in
    /// QuestResourceRewardOccurrence. Apart from Completionist, a monthly target is 30 times the
    /// daily one, as a weekly one is 7 times it: Courageous asks for 8, 56 and 240.
    /// </summary>
    public static readonly ImmutableArray<Quest.Id> MonthlyQuests =
    [
        Quest.Id.Courageous, Quest.Id.Victorious, Quest.Id.Buffed, Quest.Id.Perfectionist, Quest.Id.Booster,
        Quest.Id.General, Quest.Id.Gambler, Quest.Id.Lumberjack, Quest.Id.Stonemason, Quest.Id.GoldMiner,
        Quest.Id.Alchemist, Quest.Id.Jeweler, Quest.Id.Opportunist, Quest.Id.Completionist,
    ];

    /// <summary>
    /// These are the same ids as those with a generalQuest in QuestsConfig, so the two must change
    /// together. Completionist is not among them, and SetCurrentValue therefore copes with a type
    /// that has none. GetSuggestedQuest asks for some of them by id, such as Courageous and Mayor,
    /// and passes over one that the player doesn't have. An id may also stand in the lists of the
    /// periods; ProgressQuest then counts for the general quest and the periodic ones alike.
    /// </summary>
    public static readonly ImmutableArray<Quest.Id> GeneralQuests =
    [
        Quest.Id.Prodigy, Quest.Id.Trendy, Quest.Id.JewelFreak, Quest.Id.Courageous, Quest.Id.Victorious,
        Quest.Id.Buffed, Quest.Id.Perfectionist, Quest.Id.Godlike, Quest.Id.Bomber, Quest.Id.Trickster,
        Quest.Id.Booster, Quest.Id.Sprinter, Quest.Id.Veteran, Quest.Id.Careerist, Quest.Id.GoldMineBuilder,
        Quest.Id.LaboratoryBuilder, Quest.Id.WarRoomBuilder, Quest.Id.GemMineBuilder, Quest.Id.Decorator,
        Quest.Id.Mayor, Quest.Id.Barterer, Quest.Id.Gambler, Quest.Id.Opportunist, Quest.Id.Shopaholic,
        Quest.Id.Explorer, Quest.Id.Fashionable,
    ];

    /// <summary>
    /// The amount is 0 because one reward serves day, week and month, and QuestRewardMultiplier
    /// scales the Relative kinds by period, with 5, 26 or 94. It has no entry for General, so
    /// general quests pay fixed amounts through Wood, Stone and Gold. This field and the two below
    /// must stay above QuestsConfig in the same file: static initializers run in the order of the
    /// text, and the table would otherwise pick up unset values.
    /// </summary>
    static readonly CommonReward WoodRelative = new(CommonReward.Type.WoodRelative, 0);
    /// <summary>
    /// A day pays it twice whichever variants are drawn: once for Courageous and once for the row
    /// that starts with Specialist, whose four quests all have it. That is the 2 in
    /// QuestResourceRewardOccurrence, so a daily reward can't change alone without upsetting the
    /// count.
    /// </summary>
    static readonly CommonReward StoneRelative = new(CommonReward.Type.StoneRelative, 0);
    /// <summary>
    /// The two daily payments come from the row of Specialist and the row of Adventurer. Courageous
    /// pays wood and stone that day, so over the three quests each resource comes up twice.
    /// </summary>
    static readonly CommonReward GoldRelative = new(CommonReward.Type.GoldRelative, 0);

    /// <summary>
    /// What each quest asks for and pays. Saved quests hold neither, so that a change here reaches them too.
    /// The target of a Completionist follows from its period.
    /// </summary>
    public static readonly IReadOnlyDictionary<Quest.Id, QuestConfig> QuestsConfig = new Dictionary<Quest.Id, QuestConfig>
    {
        [Quest.Id.Prodigy] = new()
        {
            generalQuest =
            [
                new(5, NormalSummonToken(50)), new(10, SpecialSummonToken(50)), new(15, NormalSummonToken(50)),
                new(20, SpecialSummonToken(50)), new(25, NormalSummonToken(50)), new(30, SpecialSummonToken(50)),
                new(35, NormalSummonToken(50)), new(40, SpecialSummonToken(50)), new(45, NormalSummonToken(100)),
                new(50, SpecialSummonToken(100)),
            ],
        },
        [Quest.Id.Trendy] = new() { generalQuest = CreateLadder(Diamond(1), 1, 1), resetable = true },
        [Quest.Id.JewelFreak] = new()
        {
            generalQuest =
            [
                new(1, Energy(1)), new(1, Energy(1)), new(1, Energy(1)), new(1, Energy(2)), new(1, Energy(2)),
                new(1, Energy(2)), new(1, Energy(3)), new(1, Energy(3)), new(1, Energy(3)), new(1, Energy(4)),
                new(1, Energy(4)), new(1, Energy(4)),
            ],
            resetable = true,
        },
        [Quest.Id.Careerist] = new()
        {
            generalQuest =
            [
                new(1, NormalSummonToken(25)), new(1, NormalSummonToken(50)), new(1, NormalSummonToken(75)),
                new(1, NormalSummonToken(100)), new(1, SpecialSummonToken(20)), new(1, SpecialSummonToken(40)),
                new(1, SpecialSummonToken(60)), new(1, SpecialSummonToken(80)), new(1, SpecialSummonToken(100)),
                new(1, SpecialSummonToken(150)), new(1, SpecialSummonToken(200)),
            ],
            resetable = true,
        },
        [Quest.Id.Courageous] = new()
        {
            dailyQuest = new(8, WoodRelative, StoneRelative),
            weeklyQuest = new(56, WoodRelative, GoldRelative),
            monthlyQuest = new(240, StoneRelative, GoldRelative),
            generalQuest =
            [
                new(3, Wood(30), Stone(30)),
                new(10, Wood(160)),
                new(20, Stone(400)),
                new(30, Wood(870), Stone(870)),
                new(50, Stone(1700), Gold(1700)),
                new(100, Wood(3700), Gold(3700)),
                new(200, Wood(6800), Stone(6800)),
                new(300, Stone(10000), Gold(10000)),
                new(400, Wood(15000), Gold(15000)),
                new(500, Wood(22000), Stone(22000)),
                new(600, Stone(29000), Gold(29000)),
                new(700, Wood(39000), Gold(39000)),
                new(800, Wood(52000), Stone(52000), Gold(52000)),
                new(900, Wood(73000), Stone(73000), Gold(73000)),
                new(1000, Wood(109000), Stone(109000), Gold(109000)),
            ],
        },
        [Quest.Id.Victorious] = new()
        {
            dailyQuest = new(5, SkinToken(10)),
            weeklyQuest = new(35, StoneRelative, GoldRelative),
            monthlyQuest = new(150, WoodRelative, StoneRelative, GoldRelative),
            generalQuest =
            [
                new(5, NormalSummonToken(20)), new(10, NormalSummonToken(20)), new(20, NormalSummonToken(20)),
                new(30, NormalSummonToken(20)), new(50, NormalSummonToken(20)), new(100, NormalSummonToken(20)),
                new(200, NormalSummonToken(50)), new(300, NormalSummonToken(50)), new(400, NormalSummonToken(50)),
                new(500, NormalSummonToken(50)), new(600, NormalSummonToken(50)), new(700, NormalSummonToken(50)),
                new(800, SpecialSummonToken(25)), new(900, SpecialSummonToken(25)), new(1000, SpecialSummonToken(50)),
            ],
        },
        [Quest.Id.Buffed] = new()
        {
            dailyQuest = new(2, StoneRelative, GoldRelative),
            weeklyQuest = new(14, WoodRelative, StoneRelative),
            monthlyQuest = new(60, WoodRelative, GoldRelative),
            generalQuest =
            [
                new(1, Wood(80)),
                new(5, Stone(200)),
                new(10, Gold(480)),
                new(25, Stone(860), Gold(860)),
                new(50, Wood(1700), Gold(1700)),
                new(100, Wood(3700), Stone(3700)),
                new(200, Stone(6800), Gold(6800)),
                new(300, Wood(10000), Gold(10000)),
                new(400, Wood(15000), Stone(15000)),
                new(500, Stone(22000), Gold(22000)),
                new(600, Wood(29000), Gold(29000)),
                new(700, Wood(39000), Stone(39000)),
                new(800, Wood(52000), Stone(52000), Gold(52000)),
                new(900, Wood(73000), Stone(73000), Gold(73000)),
                new(1000, Wood(109000), Stone(109000), Gold(109000)),
            ],
        },
        [Quest.Id.Specialist] = new() { dailyQuest = new(20, StoneRelative, GoldRelative) },
        [Quest.Id.Perfectionist] = new()
        {
            dailyQuest = new(15, StoneRelative, GoldRelative),
            weeklyQuest = new(105, WoodRelative, StoneRelative),
            monthlyQuest = new(450, WoodRelative, GoldRelative),
            generalQuest =
            [
                new(20, Stone(50)),
                new(50, Gold(160)),
                new(100, Wood(580)),
                new(200, Wood(1700), Gold(1700)),
                new(300, Wood(3700), Stone(3700)),
                new(400, Stone(5700), Gold(5700)),
                new(500, Wood(7700), Gold(7700)),
                new(600, Wood(10500), Stone(10500)),
                new(800, Stone(15000), Gold(15000)),
                new(1000, Wood(20000), Gold(20000)),
                new(1200, Wood(25000), Stone(25000)),
                new(1400, Stone(30000), Gold(30000)),
                new(1600, Wood(44000), Stone(44000), Gold(44000)),
                new(1800, Wood(66000), Stone(66000), Gold(66000)),
                new(2000, Wood(109000), Stone(109000), Gold(109000)),
            ],
        },
        [Quest.Id.Godlike] = new()
        {
            generalQuest =
            [
                new(10, Stone(80)),
                new(25, Wood(200)),
                new(50, Gold(580)),
                new(100, Wood(1100), Gold(1100)),
                new(200, Stone(1700), Gold(1700)),
                new(300, Wood(3700), Stone(3700)),
                new(400, Wood(6800), Gold(6800)),
                new(500, Stone(10000), Gold(10000)),
                new(600, Wood(15000), Stone(15000)),
                new(700, Wood(22000), Gold(22000)),
                new(800, Stone(29000), Gold(29000)),
                new(900, Wood(39000), Stone(39000)),
                new(1100, Wood(52000), Stone(52000), Gold(52000)),
                new(1300, Wood(73000), Stone(73000), Gold(73000)),
                new(1500, Wood(109000), Stone(109000), Gold(109000)),
            ],
        },
        [Quest.Id.Bomber] = new()
        {
            generalQuest =
            [
                new(2, Gold(80)),
                new(5, Stone(200)),
                new(10, Wood(580)),
                new(25, Wood(1100), Stone(1100)),
                new(50, Wood(1700), Gold(1700)),
                new(100, Stone(3700), Gold(3700)),
                new(200, Wood(6800), Stone(6800)),
                new(300, Wood(10000), Gold(10000)),
                new(400, Stone(15000), Gold(15000)),
                new(500, Wood(22000), Stone(22000)),
                new(600, Wood(29000), Gold(29000)),
                new(700, Stone(39000), Gold(39000)),
                new(800, Wood(52000), Stone(52000), Gold(52000)),
                new(900, Wood(73000), Stone(73000), Gold(73000)),
                new(1000, Wood(109000), Stone(109000), Gold(109000)),
            ],
        },
        [Quest.Id.Trickster] = new()
        {
            generalQuest =
            [
                new(1, Energy(1)), new(5, Energy(1)), new(10, Energy(1)), new(25, Energy(2)), new(50, Energy(2)),
                new(100, Energy(2)), new(200, Energy(3)), new(300, Energy(3)), new(400, Energy(3)), new(500, Energy(4)),
                new(600, Energy(4)), new(700, Energy(4)), new(800, Energy(5)), new(900, Energy(5)), new(1000, Energy(5)),
            ],
        },
        [Quest.Id.Booster] = new()
        {
            dailyQuest = new(15, StoneRelative, GoldRelative),
            weeklyQuest = new(105, RecruitToken(50)),
            monthlyQuest = new(450, WoodRelative, StoneRelative),
            generalQuest =
            [
                new(10, Wood(80)),
                new(25, Gold(200)),
                new(50, Stone(480)),
                new(100, Stone(860), Gold(860)),
                new(200, Wood(1700), Stone(1700)),
                new(300, Wood(3700), Gold(3700)),
                new(400, Stone(6800), Gold(6800)),
                new(500, Wood(10000), Stone(10000)),
                new(600, Wood(15000), Gold(15000)),
                new(700, Stone(22000), Gold(22000)),
                new(800, Wood(29000), Stone(29000)),
                new(900, Wood(39000), Gold(39000)),
                new(1100, Wood(52000), Stone(52000), Gold(52000)),
                new(1300, Wood(73000), Stone(73000), Gold(73000)),
                new(1500, Wood(109000), Stone(109000), Gold(109000)),
            ],
        },
        [Quest.Id.Sprinter] = new() { generalQuest = CreateLadder(Diamond(1), 1, 1, 1, 1, 1, 1), resetable = true },
        [Quest.Id.Veteran] = new() { generalQuest = CreateLadder(Diamond(1), 1, 1, 1, 1, 1, 1), resetable = true },
        [Quest.Id.GoldMineBuilder] = new() { generalQuest = [new(1, Diamond(1))] },
        [Quest.Id.LaboratoryBuilder] = new() { generalQuest = [new(1, Diamond(1))] },
        [Quest.Id.WarRoomBuilder] = new() { generalQuest = [new(1, Diamond(1))] },
        [Quest.Id.GemMineBuilder] = new() { generalQuest = [new(1, Diamond(1))] },
        [Quest.Id.Decorator] = new()
        {
            generalQuest =
            [
                new(2, Diamond(1)), new(5, Diamond(1)), new(10, Diamond(1)), new(20, Energy(1), Diamond(1)),
                new(30, Energy(1), Diamond(1)), new(40, Energy(1), Diamond(1)), new(50, Energy(1), Diamond(1)),
                new(60, Energy(2), Diamond(1)), new(70, Energy(2), Diamond(1)), new(80, Energy(2), Diamond(1)),
                new(90, Energy(2), Diamond(1)), new(100, Energy(3), Diamond(1)), new(110, Energy(3), Diamond(1)),
                new(120, Energy(3), Diamond(1)), new(130, Energy(3), Diamond(1)), new(140, Energy(3), Diamond(1)),
                new(150, Energy(3), Diamond(1)), new(160, Energy(3), Diamond(1)), new(170, Energy(3), Diamond(1)),
                new(180, Energy(3), Diamond(1)),
            ],
        },
        [Quest.Id.Mayor] = new()
        {
            generalQuest =
            [
                new(1, Diamond(1)), new(1, Diamond(1)), new(1, Energy(1), Diamond(1)), new(1, Energy(2), Diamond(1)),
                new(1, Gem(1), Diamond(1)), new(1, Energy(3), Diamond(1)), new(1, Gem(2), Diamond(1)),
                new(1, Energy(4), Diamond(1)), new(1, Gem(3), Diamond(1)), new(1, Energy(5), Diamond(1)),
                new(1, Gem(4), Diamond(1)), new(1, Energy(6), Diamond(1)), new(1, Gem(5), Diamond(1)),
                new(1, Energy(7), Diamond(1)), new(1, Gem(6), Diamond(1)), new(1, Energy(8), Diamond(1)),
                new(1, Gem(7), Diamond(1)), new(1, Energy(9), Diamond(1)), new(1, Gem(8), Diamond(1)),
                new(1, Energy(10), Diamond(1)), new(1, Gem(9), Diamond(1)), new(1, Energy(11), Diamond(1)),
                new(1, Energy(12), Gem(10), Diamond(1)),
            ],
            resetable = true,
        },
        [Quest.Id.Barterer] = new()
        {
            generalQuest = CreateLadder(Diamond(1), 1, 3, 5, 10, 15, 20, 25, 30, 40, 50, 60, 70, 80, 90, 100),
        },
        [Quest.Id.Adventurer] = new()
        {
            dailyQuest = new(100000, WoodRelative, GoldRelative),
            weeklyQuest = new(700000, SkinToken(25)),
        },
        [Quest.Id.General] = new()
        {
            dailyQuest = new(7, WoodRelative, GoldRelative),
            weeklyQuest = new(49, SkinToken(25)),
            monthlyQuest = new(210, WoodRelative, GoldRelative),
        },
        [Quest.Id.Gambler] = new()
        {
            dailyQuest = new(3, RecruitToken(20)),
            weeklyQuest = new(21, SpecialSummonToken(20), NormalSummonToken(50)),
            monthlyQuest = new(90, WoodRelative, StoneRelative),
            generalQuest = CreateLadder(Diamond(1), 1, 5, 10, 25, 50, 100, 200, 300, 400, 500, 600, 700, 800, 900, 1000),
        },
        [Quest.Id.Lumberjack] = new()
        {
            dailyQuest = new(7, Stamina(10)),
            weeklyQuest = new(49, WoodRelative, GoldRelative),
            monthlyQuest = new(210, StoneRelative, GoldRelative),
        },
        [Quest.Id.Stonemason] = new()
        {
            dailyQuest = new(7, Stamina(10)),
            weeklyQuest = new(49, WoodRelative, GoldRelative),
            monthlyQuest = new(210, WoodRelative, GoldRelative),
        },
        [Quest.Id.GoldMiner] = new()
        {
            dailyQuest = new(7, Stamina(10)),
            weeklyQuest = new(49, WoodRelative, GoldRelative),
            monthlyQuest = new(210, WoodRelative, StoneRelative),
        },
        [Quest.Id.Alchemist] = new()
        {
            dailyQuest = new(2, Stamina(10)),
            weeklyQuest = new(14, WoodRelative, StoneRelative),
            monthlyQuest = new(60, WoodRelative, StoneRelative),
        },
        [Quest.Id.Jeweler] = new()
        {
            dailyQuest = new(2, Stamina(10)),
            weeklyQuest = new(14, WoodRelative, StoneRelative),
            monthlyQuest = new(60, StoneRelative, GoldRelative),
        },
        [Quest.Id.Opportunist] = new()
        {
            dailyQuest = new(2, WoodRelative, GoldRelative),
            weeklyQuest = new(14, Stamina(25)),
            monthlyQuest = new(60, StoneRelative, GoldRelative),
            generalQuest = CreateLadder(Diamond(1), 1, 5, 10, 25, 50, 100, 200, 300, 400, 500, 600, 700, 800, 900, 1000),
        },
        [Quest.Id.Shopaholic] = new()
        {
            generalQuest = CreateLadder(Diamond(1), 1, 3, 5, 10, 15, 20, 25, 30, 40, 50, 60, 70, 80, 90, 100),
        },
        [Quest.Id.Completionist] = new()
        {
            dailyQuest = new(1, NormalSummonToken(100), RecruitToken(30), VictoryPoints(30000)),
            weeklyQuest = new(1, Energy(5), Diamond(1)),
            monthlyQuest = new(1, SpecialSummonToken(100), Energy(10), Diamond(1)),
        },
        [Quest.Id.Explorer] = new() { generalQuest = [new(1, Diamond(1))] },
        [Quest.Id.Fashionable] = new()
        {
            generalQuest =
            [
                new(2, RecruitToken(25)), new(5, RecruitToken(50)), new(10, RecruitToken(75)), new(15, RecruitToken(100)),
                new(20, RecruitToken(125)), new(25, RecruitToken(150)), new(30, RecruitToken(200)),
            ],
        },
    };

    /// <summary>
    /// Makes one step for each target, in the order given, all with the same reward. The first
    /// number after the reward is already a target: CreateLadder(Diamond(1), 1, 3, 5) has three
    /// steps, not one diamond and two targets. The place in the array counts, since quest.level
    /// starts at 0 and numbers the steps. Repeated targets are meant for quests whose progress is
    /// measured beyond the steps claimed: in ProgressNonAdditiveQuest a measured 3 at level 2
    /// leaves 1, which meets a target of 1.
    /// </summary>
    static QuestConfig.QuestInternalConfig[] CreateLadder(CommonReward reward, params uint[] targetValues) =>
        Array.ConvertAll(targetValues, targetValue => new QuestConfig.QuestInternalConfig(targetValue, reward));

    /// <summary>
    /// A fixed amount, used in general quests only, where no multiplier for a period applies. Where
    /// a step pays more than one of wood, stone and gold, the amounts are equal, as in the first
    /// step of Courageous with 30 wood and 30 stone.
    /// </summary>
    static CommonReward Wood(uint value) => new(CommonReward.Type.Wood, value);

    /// <summary>
    /// Six general quests pay the three resources, and the last three steps of each pay all of
    /// them: Courageous, Buffed, Perfectionist, Godlike, Bomber and Booster. Their final steps
    /// alone come to 6 × 109000 = 654000 stone, and as much wood and gold.
    /// </summary>
    static CommonReward Stone(uint value) => new(CommonReward.Type.Stone, value);

    /// <summary>
    /// Steps with two resources leave out a different one each time, so that three in a row even
    /// out. In Buffed the targets 25, 50 and 100 leave out wood, stone and gold in turn. A step put
    /// in between has to keep that turn.
    /// </summary>
    static CommonReward Gold(uint value) => new(CommonReward.Type.Gold, value);

    /// <summary>
    /// Amounts stay small and rise slowly. Trickster goes up by one after three steps, so its 15
    /// steps pay 3 × (1 + 2 + 3 + 4 + 5) = 45. Among the periodic quests only Completionist pays
    /// it, with 5 for a week and 10 for a month.
    /// </summary>
    static CommonReward Energy(uint value) => new(CommonReward.Type.Energy, value);

    /// <summary>
    /// Only Mayor pays it, from its fifth step on and in turn with energy, until the last step pays
    /// both. The amounts run from 1 to 10, which makes 55 gems over the whole quest.
    /// </summary>
    static CommonReward Gem(uint value) => new(CommonReward.Type.Gem, value);

    /// <summary>
    /// The amount is 1 wherever it is used, so what a quest pays in all is the number of its steps
    /// that have it: 23 for Mayor, 20 for Decorator. Adding a step to a ladder thus also adds a
    /// diamond.
    /// </summary>
    static CommonReward Diamond(uint value) => new(CommonReward.Type.Diamond, value);

    /// <summary>
    /// Victorious pays 10 for a day. For a week Adventurer and General pay 25 each, but they share
    /// a row and only one of them is drawn, so the two amounts must stay equal.
    /// </summary>
    static CommonReward SkinToken(uint value) => new(CommonReward.Type.SkinToken, value);

    /// <summary>
    /// Only the daily Completionist pays it. The progress of that quest comes from SetCurrentValue,
    /// which adds one when another quest of the same type is completed, so these points reward
    /// finishing the day's other quests.
    /// </summary>
    static CommonReward VictoryPoints(uint value) => new(CommonReward.Type.VictoryPoints, value);

    /// <summary>
    /// The five quests of the daily row that starts with Lumberjack pay 10 each, so the draw
    /// doesn't change what a day is worth. The weekly Opportunist, alone in its row, pays 25.
    /// </summary>
    static CommonReward Stamina(uint value) => new(CommonReward.Type.Stamina, value);

    /// <summary>
    /// In general quests it leads up to the special token: Victorious pays it for twelve steps, 6 ×
    /// 20 + 6 × 50 = 420, before its last three turn to the other kind. Careerist changes over
    /// after four steps, and Prodigy takes turns.
    /// </summary>
    static CommonReward NormalSummonToken(uint value) => new(CommonReward.Type.NormalSummonToken, value);

    /// <summary>
    /// Prodigy pays as many of these as of the normal ones, 4 × 50 + 100 = 300. Careerist starts
    /// again at 20 when it changes over from 100 normal tokens, so a lower number there is no step
    /// down in kind.
    /// </summary>
    static CommonReward SpecialSummonToken(uint value) => new(CommonReward.Type.SpecialSummonToken, value);

    /// <summary>
    /// A day has 50 to give, 20 from Gambler and 30 from Completionist, since both stand alone in
    /// their rows. Fashionable is the only general quest with it and pays 725 over its seven steps.
    /// </summary>
    static CommonReward RecruitToken(uint value) => new(CommonReward.Type.RecruitToken, value);
}
