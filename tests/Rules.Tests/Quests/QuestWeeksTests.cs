/*
 * Runs two games through a hundred days of random play and demands that they stay alike, though
 * one of them is often saved and loaded again. The test moves the clock, gives both games the same
 * visit and compares their texts after each one. A visit sets the xp, plays some rounds and, on
 * some days only, claims rewards. In the end the claims gathered by the first game must match the
 * quest tables exactly.
 */
namespace Quenmara.Tests;

/// <summary>Two players do the same for weeks. One of them plays on, the other's game is closed and opened at odd moments.</summary>
public sealed class QuestWeeksTests
{
    const uint StartDay = 2000;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Every_quest_comes_up_and_pays_and_no_save_changes_one(int seed)
    {
        // Starting at 22:30 brings the first change of day soon after the start.
        var now = GameDay.At(StartDay, 22, 30);
        var playsOn = new Game(now);
        var reloads = new Game(now);
        var random = new Random(seed);
        while (now < GameDay.At(StartDay + 100))
        {
            // Nine steps in ten are shorter than 30,000 seconds, about eight hours. The tenth can
            // last almost three and a half days, so whole days go by without a visit.
            now = now.AddSeconds(random.Next(1, random.Next(10) == 0 ? 300_000 : 30_000));
            // One number seeds a separate Random for each game. With a shared one the second game
            // would draw other values than the first, and the texts would differ without any fault
            // in saving.
            int visit = random.Next();
            playsOn.Visit(now, new Random(visit));
            reloads.Visit(now, new Random(visit));
            if (random.Next(2) == 0) reloads.SaveAndLoad(now);
            Assert.Equal(playsOn.ToText(), reloads.ToText());
        }
        // The claims form a set, so this fails for a quest that was never paid, for one that is
        // not in the table and for an id listed twice in it.
        AssertAllClaimed(Quest.Type.Daily, QuestManager.DailyQuestVariants.SelectMany(variants => variants));
        AssertAllClaimed(Quest.Type.Weekly, QuestManager.WeeklyQuestVariants.SelectMany(variants => variants));
        AssertAllClaimed(Quest.Type.Monthly, QuestManager.MonthlyQuests);
        AssertAllClaimed(Quest.Type.General, QuestManager.GeneralQuests);
        // This counts quest types, not quests: three different types must have been paid after
        // their period.
        Assert.Equal(3, playsOn.claimedLate.Count);

        void AssertAllClaimed(Quest.Type type, IEnumerable<Quest.Id> ids) =>
            Assert.Equal(ids.Order(), playsOn.claimed.Where(quest => quest.type == type).Select(quest => quest.id).Order());
    }

    sealed class Game
    {
        readonly GameRules rules;
        public readonly HashSet<(Quest.Type type, Quest.Id id)> claimed = [];

        /// <summary>After the quest's period was over.</summary>
        public readonly HashSet<Quest.Type> claimedLate = [];

        public Game(DateTime now) => rules = SavedQuests.CreateRules(now);

        public void Visit(DateTime now, Random random)
        {
            uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
            // The xp follows from the day alone and overwrites whatever the game held, so it is
            // equal in both games.
            rules.player.xp = (day - StartDay) * Experience.XpPerDay;
            if (day > StartDay + 10) BuildMines(now);
            for (int count = random.Next(5, 15); count > 0; count--) PlayFor(now, random);
            // Rewards lie about for weeks.
            if ((day - StartDay) % 40 > 15) return;
            // Reached only on days 0 to 15 of every 40. From day 16 to 39 finished quests stay
            // unclaimed, which lets some run out and be paid late. ToList takes a copy first, so
            // the loop does not depend on collections that a claim may change.
            ClaimAll(now, rules.player.unclaimedExpiredQuests.SelectMany(quests => quests).ToList(), isLate: true);
            ClaimAll(now, rules.player.quests.SelectMany(quests => quests.Values).ToList(), isLate: false);
        }

        /// <summary>As when a player is loaded.</summary>
        public void SaveAndLoad(DateTime now) => rules.questManager.Load(now, SavedQuests.Save(rules.player));

        public string ToText()
        {
            // Order and description are compared besides the saved texts, so a reload that keeps
            // the data but shows it differently is noticed too.
            var quests = Enumerable.Range(0, (int)Quest.Type.Count)
                .SelectMany(type => rules.questManager.GetSortedQuests((Quest.Type)type));
            var saved = SavedQuests.Save(rules.player);
            return string.Join('\n', [
                saved.questInfo, saved.unclaimedExpiredQuests,
                .. quests.Select(quest => $"{quest.EncodeAsString(0)} {rules.questManager.GetQuestDescription(quest, false)}"),
            ]);
        }

        void BuildMines(DateTime now)
        {
            var info = rules.player.questInfo;
            if (info.laboratoryBuildDay > 0) return;
            // The laboratory's day also marks that this method has run. Both days are set before
            // the manager is told, and from then on PlayFor collects energy and gems.
            info.laboratoryBuildDay = info.gemMineBuildDay = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
            rules.questManager.OnLaboratoryBuilt(now);
            rules.questManager.OnGemMineBuilt(now);
            rules.questManager.OnGoldMineBuilt(now);
            rules.questManager.OnWarRoomBuilt(now);
        }

        void PlayFor(DateTime now, Random random)
        {
            var quests = rules.questManager;
            // Gives 0 to count - 1, hence the 1 + Draw(12) below for a rank from 1 to 12.
            uint Draw(int count) => (uint)random.Next(count);
            quests.OnCombatEnd(now, new()
            {
                isWinner = random.Next(4) > 0, isLevelUp = random.Next(9) == 0, vp = Draw(40_000),
                keyElementCount = Draw(9), greatSpellCount = Draw(9), superbSpellCount = Draw(9), energyFlaskCount = Draw(3),
                colorBombCount = Draw(5), boostedMinionCount = Draw(9), ultimateCount = Draw(3),
            });
            quests.OnCollectStoragedResource(now, (PlayerWorld.ResourceType)random.Next(PlayerWorld.StoragedCount));
            quests.OnCollectVp(now);
            quests.OnBonusWheelUse(now);
            quests.OnCollectPeriodicalChest(now);
            if (rules.player.questInfo.laboratoryBuildDay > 0) quests.OnCollectEnergy(now);
            if (rules.player.questInfo.gemMineBuildDay > 0) quests.OnCollectGem(now);
            switch (random.Next(10))
            {
                case 0: quests.OnCityHallLevelUp(now); break;
                case 1: quests.OnUseMarket(now); break;
                case 2: quests.OnBuyChest(now); break;
                case 3: quests.OnAcquireSkin(now); break;
                case 4: quests.OnChapterComplete(now); break;
                case 5: quests.OnEquipItem(new Item { rarity = (Item.Rarity)random.Next((int)Item.Rarity.Count) }); break;
                case 6: quests.OnAcquireGem(1 + Draw(12)); break;
                case 7: quests.OnAcquireRegionRank(1 + Draw(10)); break;
                case 8: quests.OnAcquireWarRank(1 + Draw(10)); break;
                case 9: quests.OnAcquireOverallRank(1 + Draw(12)); break;
            }
        }

        void ClaimAll(DateTime now, List<Quest> quests, bool isLate)
        {
            foreach (var quest in quests)
            {
                // Quests are offered whether they are done or not, so a refusal is ordinary here.
                // A quest with several steps can be paid repeatedly, but the set keeps it once.
                if (!rules.questManager.ClaimReward(now, quest)) continue;
                claimed.Add((quest.type, quest.id));
                if (isLate) claimedLate.Add(quest.type);
            }
        }
    }
}
