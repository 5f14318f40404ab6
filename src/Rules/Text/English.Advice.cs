/*
 * Fills the LanguageManager with the English advice, guide and video offer texts. Some are single
 * strings, others arrays whose entries are told apart only by their index, so an entry put in the
 * middle shifts the meaning of those after it. The TextTags helpers run while the strings are
 * built, so the stored texts already contain their tags. FillAdvice and FillCatalogue set
 * different fields and read none, so neither needs the other to run first.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class English
{
    /// <summary>
    /// Placeholders stand inside the quoted argument of a tag helper, as in White("{0}%"), where
    /// they are ordinary characters. Written straight into a $ string, {0} would be evaluated at
    /// once and leave a plain 0, with no place for the value.
    /// </summary>
    static void FillAdvice(LanguageManager texts)
    {
        // Entries 0 and 1 open with the same sentence, but 0 asks for a click on the construction
        // site and 1 only for a look at the settlement. Then come gold (2 and 3), the Laboratory
        // (4 and 5), the War Room (6 and 7), the Gem Mine (8 and 9), the City Hall (10 to 13) and
        // the Market (14).
        texts.inGameAdvicesBuilding =
        [
            $"Great, you are ready to start collecting {Gold("Gold")} now.\n" +
                $"Click on the construction site to build a {White("Gold Mine")}.",
            $"Great, you are ready to start collecting {Gold("Gold")} now.\nCheck your settlement for details.",
            $"Here's the spot for your {White("Gold Mine")}.\nThey say money doesn't stink, but my nose disagrees.",
            $"{Gold("Gold")} can be used to develop your settlement or acquire powerful items.",
            $"Your settlement is ready for some {White("science")}. What could go wrong?",
            $"The Laboratory fills {White("energy flasks")}. " +
                $"A single one casts a spell at {White("full power")}, no drawing required.",
            $"Victories need planning, and planning needs a big table.\nHow about a {White("War Room")}?",
            $"The War Room brings you more {White("Victory Points")} and gives you more {White("time")} to " +
                "collect them.",
            $"The ground is glittering here, and for once it isn't gold.\nWhat a place for a {White("Gem Mine")}!",
            $"{White("Gems")} go into the sockets of your items and make them {White("stronger")}.",
            $"Your settlement is bursting at the seams.\nTime to {White("upgrade")} the City Hall!",
            $"There's a letter from home: the {White("City Hall")} has become too small!\nLet's have a look.",
            $"There it is. The {White("City Hall")} looked much bigger on the plans.",
            $"A bigger City Hall means {White("new buildings")}, better old ones and more {White("workers")}.",
            $"The {White("Market")} is open! Too much {Stone("Stone")} and too little {Wood("Wood")}?\n" +
                "They trade anything there.",
        ];
        // Entries 2 to 4 are for special cases: no item worn, a socket just made, no socket free.
        // Entry 3 speaks of the new socket as done, so it is true only once the socket exists.
        // Entries 8 to 12 differ only in the element and keep the order of elementName: Lightning
        // is 2 there and 8 + 2 = 10 here. Only entry 5 takes a value, the percentage.
        texts.inGameAdvicesGem =
        [
            $"Your first {White("gem")}! It would be a pity to keep it in a drawer.",
            $"This way, just follow the {White("sparkle")}.",
            $"A gem needs an {White("item")} to shine on, and you aren't wearing any.\n" +
                $"{White("Equip")} one first, the gem will wait.",
            $"None of your items had a free {White("socket")}, so I made one.\nDon't ask how.",
            $"All your {White("sockets")} are taken. Keep the gem for your next item!",
            $"This {White("gem")} can power up a single {White("element")} of your item by {White("{0}%")}.\n" +
                $"Click on the {White("gem")} to start using it.",
            $"{White("Insert")} it! Don't worry, you can take it out again.",
            $"This {White("item")} has a free socket. They were made for each other.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Fire("Fire")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Wind("Wind")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Lightning("Lightning")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Earth("Earth")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Water("Water")} to proceed.",
            $"A perfect fit! All your minions of this {White("element")} will feel it.",
            $"By the way, {White("three")} gems of the same level make one {White("better")} gem.",
        ];
        // "With these" in entry 5 refers to the bonuses that entry 4 introduces, so the two have
        // to stay in this order.
        texts.inGameAdvicesAmulet =
        [
            $"An {White("amulet")}! They say it brings luck, and that's not even the best part.",
            $"There it is. I've checked it for {White("curses")}: none at all.",
            $"{White("Equip")} it and let's see what it can do.",
            $"That {White("amulet")} of yours is more than a pretty trinket.",
            $"It holds two {White("bonuses")}. Have a look at the first one!",
            $"With these you bring home more {White("rewards")} from every combat.",
        ];
        texts.inGameAdvicesVpBonusWheel =
        [
            $"Your {White("free spin")} is ready, and the wheel is getting bored.",
            $"{White("Spin")} it with feeling!",
        ];
        // The 5 days and the five battles are fixed words without placeholders. If either rule
        // changes, the text has to be changed by hand.
        texts.inGameAdvicesWarSummary =
        [
            $"The dust has settled and the {White("battle")} is over.\nLet's see what it has brought you!",
            $"A good {White("Region Rank")} brings you workers for {White("5 days")}.\n" +
                "After that you'll have to charm them again.",
            $"All {White("five battles")} together decide your {White("war rewards")}.\n" +
                "So don't sleep through the next one!",
        ];
        texts.inGameAdvicesUnlockPvpDifficulty =
        [
            $"Yawning already? Then it's time for {White("Medium")} duels.",
            $"The heroes here hit harder, but the {White("rewards")} are better, too.",
        ];
        texts.inGameAdvicesSummonMinion =
        [
            $"Your pockets are full of {White("summon tokens")}!\nThe store will gladly take them.",
            $"At least {White("three stars")}, and no returns. Who will it be?",
        ];
        // The entries follow the steps of a team change. Entry 3 picks who leaves, 4 who comes in
        // and 5 applies it, so "the replacement" makes sense only after 3.
        texts.inGameAdvicesReceiveMinion =
        [
            $"You've got a new {White("minion")}! Let's go and say hello.",
            $"All your {White("minions")} live here. Don't mind the howling.",
            $"There's room for {White("five")} in your team. Shall we mix it up a little?",
            $"First choose who gets a {White("day off")}.",
            $"And here's the {White("replacement")}, fresh and eager.",
            $"Good choice! {White("Apply")} it before they start to argue.",
        ];
        texts.inGameAdvicesRecruitMinion =
        [
            $"There are more {White("minions")} out there who'd like to join you.\n" +
                "Let's look for them in the regions!",
            $"The {White("recruits")} gather here. Don't expect a tidy queue.",
            $"{White("Recruiting")} takes a while, but it goes on while you're away.\n" +
                $"So never leave the camp {White("empty")}!",
        ];
        texts.inGameAdvicesEnemyTrait = $"One of them has an ace up his sleeve. Check his {White("trait")}!";
        // Only two kinds of field have advice, the shield for armor at 0 and the heart for HP at
        // 1. In combatFieldNames the same fields are 2 and 3, so an index from there doesn't fit
        // here unchanged.
        texts.inGameAdvicesBonusFields =
        [
            $"See that {White("shield")} on the field? " +
                $"Spawn a minion right there, and all your minions get more {White("armor")}.",
            $"That {White("heart")} isn't a love letter. " +
                $"Spawn a minion there, and you'll get some {White("HP")} back.",
        ];
        // Each piece of a joined string needs a $ of its own if it calls a tag helper. The first
        // piece has no tag and does without.
        texts.inGameAdvicesEnergy =
            "Not in the mood for drawing? " +
            $"An {White("energy flask")} casts the spell for you, and always at {White("full power")}.";
        texts.inGameAdvicesUltimate =
            $"Your {White("ultimate")} can't wait to show off!\n" +
            $"It works only {White("once")} per combat, so pick the right moment.";
        // Entry 4 points to the fountains, which give back fitness, and entry 5 to the button that
        // skipRiftButton labels. Their wording should change together with those.
        texts.inGameAdvicesRifts =
        [
            $"The {White("Portal")} stands open! Aren't you the least bit curious?",
            $"Behind it lie the {White("Rifts")}. Mind the gap!",
            $"Every {White("rift")} is a land of its own, with a {White("portal")} at the end.\n" +
                "Step through it and the next one begins.",
            $"The enemies here are about as {White("strong")} as you are.\nI measured them. From a safe distance.",
            $"Fighting here wears your minions out. Look for a {White("fountain")}:\n" +
                "one sip works wonders.",
            $"Too hard? You can always {White("skip")} a rift.\n" +
                $"But the best {White("rewards")} go to those who finish it.",
        ];
        // {0} means something else in each entry: the starting points in 0, the percentage of
        // attack lost per point in 1. With 3 and 10 they read "3 Fitness Points" and "10%", so one
        // value can't serve both.
        texts.inGameAdvicesFitness =
        [
            $"When entering the rift each minion starts with {White("{0} Fitness Points")} (FP).\n" +
                $"{White("HP")} left at the end of each combat determines {White("how many")} minions lose their {White("FP")}.",
            $"Losing {White("1 FP")} decreases the minion's attack by {White("{0}%")} (this rift only).\n" +
                $"With no {White("FP")} a minion gets {White("exhausted")} and must not be used again in this rift.",
        ];
        // Links.Community is passed for both of the first arguments, so a new address needs
        // changing only where that constant is defined.
        texts.inGameAdvicesBlockGame =
            $"That's it for now! Thank you for trying out {White("Quenmara Early Access")}!\n" +
            $"Please share your feedback on our Discord server: {Link(Links.Community, Links.Community, "#599ed6")}";

        texts.gadaboutAdButtonText = "Double";
        texts.gadaboutSkipButtonText = "Skip";
        // {0} is the amount before doubling, since the offer to double it comes after. With 50 it
        // offers to turn 50 points into 100.
        texts.gadaboutVpOffer =
            $"You have got {White("{0} Victory Points")} generated while you were away.\n" +
            $"Watch a video and {White("double")} them now!";
        // {0} is the amount really received: if 50 points were doubled, it has to be 100.
        texts.gadaboutVpSummary =
            $"Congratulations, you have just received {White("{0} Victory Points")}!\n" +
            $"Collect as many {White("Victory Points")} as possible to get to the top of rankings.";
        texts.guideLostCombat =
            "Everybody loses now and then. I once lost a whole ocean!\n" +
            $"Better {White("items")} and stronger {White("minions")} will help.";
        texts.guideNoRecruitment =
            $"It's awfully quiet in the camp: nobody is being {White("recruited")}.\n" +
            $"New {White("minions")} are always welcome!";
        // {1} follows "ends in", so it has to be a span of time such as "2 hours", not a time of
        // day. {0} is the region's name; swapping the two raises no error and just gives a wrong
        // sentence.
        texts.guideEndOfBattle =
            $"Today's battle for the {White("{0}")} region ends in {White("{1}")}. " +
            $"Keep collecting {White("Victory Points")} and fight in as many {White("PvP")} combats as possible to improve your {White("rank")}.";
        // The index tells how many steps stand before the upgrade: 0 none, 1 the City Hall, 2 the
        // hero's level and then the City Hall. {0} is the storage's name in all three, so the same
        // argument fits whichever is chosen.
        texts.guideFullStorage =
        [
            $"The {White("{0}")} is {White("full")}. You should {White("upgrade")} it to increase its capacity.",
            $"The {White("{0}")} is {White("full")}. " +
                $"You should {White("upgrade")} it to increase its capacity but you must start with upgrading the {White("City Hall")} first.",
            $"The {White("{0}")} is {White("full")}. " +
                $"You should {White("upgrade")} it to increase its capacity but you must start with {White("leveling up")} your hero to be able to upgrade the {White("City Hall")} first.",
        ];
    }
}
