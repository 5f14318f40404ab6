/*
 * Stores the guide's spoken lines for the tutorial on the LanguageManager passed in, one array per
 * stage. Read top to bottom, the arrays tell one story: the intro, a first fight that earns stone,
 * the Sawmill it pays for, a second fight, new gear, the Quarry, the regions with a duel, and the
 * return to the story. The lines refer back to earlier ones, so moving or inserting an entry can
 * break the sense as well as the indexes. White marks key words, and the element and resource
 * helpers mark the words tied to them.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class English
{
    /// <summary>
    /// Sets only tutorial members of the object, which must exist beforehand. A literal joined by a
    /// plus needs its own dollar sign if it calls a helper; without it the call would be stored as
    /// plain text.
    /// </summary>
    static void FillTutorial(LanguageManager texts)
    {
        texts.tutorialTapToContinue = "Tap anywhere\nto continue";
        // A plain literal, so the braces stay without the help of a markup call: 40 gives Tutorial
        // progress: 40%.
        texts.tutorialProgress = "Tutorial progress: {0}%";
        // Nine lines in speaking order. The first five set the scene and the next two lead into
        // creating the hero, so they come before the line that greets the player by {0}, which can
        // only be filled once a name exists. The three peoples have to agree with the number of
        // entries in raceNames.
        texts.tutorialIntro =
        [
            $"Ahoy! I'm the one who draws the {White("maps")} on this expedition.\n" +
                "Make yourself comfortable, it's quite a story.",
            $"Old songs tell of {White("Quenmara")}, a land of peace high in the sky.\n" +
                $"{White("Three peoples")} forgot their quarrels and set sail to find it.",
            $"On the fortieth night a {White("storm")} threw us onto this {White("island")}.\n" +
                "It wasn't on any of my maps. Awkward, I know.",
            $"The island has its {White("guardians")}, and they aren't fond of guests.\n" +
                "They're big, they're grumpy and they want us gone.",
            $"Behind {White("five gates")} stands the {White("Ancient Tablet")}. It knows the way!\n" +
                "We only need somebody brave enough to go and read it.",
            $"Ah, there you are! Exactly how I imagined a {White("hero")}.\n" +
                "Well, more or less. Let me have a closer look.",
            $"Your {White("race")} decides which {White("elements")} obey you best.\n" +
                "The hairdo is entirely up to you.",
            $"Great, you are ready now, {White("{0}")}.\nThere is no time to waste, let the adventure begin!",
            $"There it stands, the {White("Ancient Tablet")}! Quite far away, I admit.\n" +
                "But nobody writes songs about a short walk.",
        ];
        // Seventeen lines for a guided fight, which only make sense if board and minions fit: Fire
        // flasks first, then Earth. {0} appears at index 6 and index 13. At index 6 the minion is
        // said to have the smallest armor, so the name put in must fit that, just as the unnamed
        // one at index 10 must have the best. The last two lines announce the stone that the next
        // stage spends.
        texts.tutorialFirstCombat =
        [
            $"See who's blocking the road? That's one of the {White("guardians")}.\nGo and say hello!",
            $"He doesn't seem to be in the mood for talking.\nThen let's {White("fight")}!",
            "Don't worry, you won't get your hands dirty.\n" +
                $"Your {White("minions")} do the fighting, you only have to call them.",
            $"Every {White("flask")} you match fills the bar above the board.\n" +
                $"Once it's full, you may {White("spawn")} a minion.",
            $"Let's start with {White("matching")} 3 flasks of {Fire("Fire")}.",
            $"Now 3 flasks of {Earth("Earth")}, and then carry on until the bar is {White("full")}.\n" +
                "I'll look the other way if it takes a while.",
            $"Let's spawn {White("{0}")}.\n" +
                $"He has the smallest {White("armor")} but is quite powerful while {White("attacking")}.",
            $"Now pick a {White("field")} for him.\nHe'll go for the enemy right in {White("front")} of him.",
            "Your minions strike first. " +
                $"Then the enemies hit back, straight along their {White("lanes")} and straight at {White("you")}.",
            $"A minion in their way softens the blows with his {White("armor")}.\n" +
                $"An {White("empty")} lane is an open door.",
            "Remember the open doors? This fellow could guard one of them.\n" +
                $"He's got the best {White("armor")} of the three.",
            $"Put him in the {White("middle")} lane. He loves to be the center of attention.",
            $"Fighting is hard work: every round costs a minion 1 {White("HP")}.\n" +
                $"With no HP left he's off, so keep {White("new ones")} coming!",
            $"Let's finish your opponents with {White("{0}")}.",
            $"One {White("lane")} is still free, and I think you know what to do.",
            "Perfect, you have won this combat!\n" +
                $"Look, along with experience, you have received some {Stone("Stone")} as a reward.",
            $"That {Stone("Stone")} is too heavy to carry around all day.\n" +
                $"Let's take it to your {White("settlement")}!",
        ];
        // Picks up the stone from the first fight: it pays for the Sawmill, whose wood later pays
        // for the Quarry in tutorialCityQuarry. The third entry asks for a click on the site and
        // the fourth for the order to build, so they have to follow the player's steps.
        texts.tutorialCitySawmill =
        [
            $"Welcome to your {White("settlement")}!\nA bit of a building site, I know, but what a view!",
            $"There are three main {White("resources")} used to build or upgrade buildings:\n" +
                $"{Wood("Wood")}, {Stone("Stone")} and {Gold("Gold")}.",
            $"You have enough {Stone("Stone")} to build a {White("Sawmill")}.\n" +
                "Click on the construction site to see details.",
            $"The workers have rolled up their sleeves.\nThey're only waiting for one word: {White("build")}!",
            $"Great, the {White("Sawmill")} is ready and your workers have been assigned to it.\n" +
                $"{Wood("Wood")} will be needed to build a {White("Quarry")} later on.",
        ];
        // Seventeen lines, with {0} at indexes 8, 10, 13 and 15. Cause and effect run across
        // entries: five Earth flasks make the color bomb, swapping it with Water clears the Water
        // flasks, and that boosts the minion named at index 8. At index 15 the placeholder shares
        // one White call with the word boost, so both are highlighted as a single phrase. The 4
        // rounds at index 10 are literal.
        texts.tutorialSecondCombat =
        [
            "The workers say they can manage without us. They said it twice.\n" +
                $"Shall we go back to the {White("adventure")}?",
            $"We're still in the {White("Introduction")}. The best is yet to come!",
            $"Something is sparkling over there: a {White("Power Crystal")}!\n" +
                "Quick, before somebody else picks it up.",
            $"Another {White("guardian")} in our way. Shall we knock?",
            $"For a {White("Power Crystal")} he'll throw in an {White("extra reward")}.\n" +
                "You only pay if you win, so be bold!",
            $"It's a deal! Now {White("fight")} for it!",
            $"{White("Five")} in a row make something special.\n" +
                $"This flask of {Earth("Earth")} is just what's missing!",
            $"Well done! You have just received a {White("color bomb")}.\n" +
                $"{White("Swap")} it with a {Water("Water")} flask to destroy all {Water("Water")} ones.",
            $"Because you destroyed a lot of {Water("Water")} flasks your {White("{0}")} minion is now {White("boosted")}.\n" +
                "Let's spawn it.",
            $"All the way to the {White("front")}! From there he can't miss.",
            $"Look, you can spawn a minion who {White("pierces")} through the opponent's {White("armor")}.\n" +
                $"However, {White("{0}")} will stand by your side for {White("4 rounds")} only.",
            $"This {White("lane")} could do with some light, and he's brought a lantern.",
            $"Look who's back, hammer and all!\nLet's {White("strike")} while the iron is hot.",
            $"Let's spawn {White("{0}")} in the middle lane.",
            $"This one cheers on everybody in his {White("lane")}, and suddenly they {White("attack")} a bit harder.",
            $"Let's spawn him in the middle to {White("boost {0}")} and defeat all opponents at once.",
            $"What a finish! And now to the best part of every fight: the {White("rewards")}.",
        ];
        // Ten lines without placeholders in three steps: indexes 0 to 2 put on the breastplate, 3
        // to 8 choose and equip a skin, and 9 sends the player back for wood. That hint has to
        // come last, because tutorialCityQuarry opens with collecting the wood.
        texts.tutorialAfterSecondCombat =
        [
            $"A {White("breastplate")} belongs on a chest, not in one.\nLet's go and try it on!",
            $"There it is! Better not ask about the {White("previous owner")}.",
            $"Exactly your size, what a coincidence. {White("Equip")} it!",
            $"Much safer! Now let's have a word about your {White("looks")}.",
            $"Songs always mention what the hero was wearing.\nTime to choose a {White("skin")}!",
            $"A {White("skin")} isn't just for show: it also makes your {White("elements")} stronger.",
            $"You've got enough {White("skin tokens")} for this one. Treat yourself!",
            $"Go on, {White("equip")} it. I'll turn around.",
            $"Splendid! If the {White("guardians")} had any taste, they'd give up right now.",
            $"By now there should be some {Wood("Wood")} waiting in your {White("settlement")}.",
        ];
        // Starts with collecting wood and ends by pointing to the regions for more workers, which
        // leads into tutorialRegions. The 2 hours are typed in, so the text doesn't follow a
        // change of the production time.
        texts.tutorialCityQuarry =
        [
            $"Look, there is some {Wood("Wood")} to collect in your {White("Sawmill")}.",
            $"Great, note that {Wood("Wood")} will be produced for the next {White("2 hours")} only.\n" +
                "Don't forget to collect it again in the future!",
            $"Now you have enough {Wood("Wood")} to build a {White("Quarry")}.\n" +
                "Click on the construction site to see details.",
            $"You know the magic word by now: {White("build")}!",
            $"Awesome, your workers started working in the {White("Quarry")}.\n" +
                $"With {Wood("Wood")} and {Stone("Stone")} you will be able to build a {White("Gold Mine")} soon.",
            $"To generate {Wood("Wood")} and {Stone("Stone")} quicker you need more workers.\n" +
                $"You can conquer {White("island regions")} so that their {White("residents")} work for you.",
        ];
        // Thirty-one lines, not all meant for a single run. Indexes 21 to 24 are alternative
        // results of tracing the spell symbol: 21 praises a success and takes the boost as {0}, so
        // 30 gives 30%; 22 asks for another try, 23 offers the last one and 24 follows the final
        // miss. A player who succeeds at once has no use for the other three. Around them the
        // order follows the tour: Victory Points, the wheel, the duel, then the rankings from
        // today's battle to the overall list.
        texts.tutorialRegions =
        [
            $"Here's the whole {White("island")} on one map, drawn by me!\n" +
                $"Its {White("five regions")} can't wait to meet you.",
            $"Every day there's a {White("battle")} for one of them.\n" +
                $"Gather {White("Victory Points")} and the people there will take your side.",
            $"Some {White("Victory Points")} are ready for you already. Help yourself!",
            $"They keep coming for a few {White("hours")}, even while you sleep.\n" +
                $"Then somebody has to {White("collect")} them. Guess who.",
            $"When the battle is over, your points earn you a {White("Region Rank")}.\n" +
                $"The higher it is, the more {White("workers")} join you.",
            $"Five battles make a {White("war")}, and every war ends with {White("rewards")}.\n" +
                "Then we all shake hands and start again.",
            $"Want your {White("Victory Points")} to grow faster? I know a trick.",
            $"This {White("wheel")} makes them grow up to {White("4 times")} faster.\n" +
                "It used to steer our ship, but don't tell the captain.",
            $"Give it a {White("spin")}! I'll cross my fingers. And my tail.",
            $"Well spun! Every {White("3 hours")} there's another {White("free spin")} for you.",
            $"Enough {White("gambling")} for today. The rest has to be earned!",
            $"Nothing brings in {White("Victory Points")} like a good fight.",
            $"The story can wait. This calls for a {White("duel")}!",
            $"Here you meet {White("other heroes")}. They have minions, too, and they aren't afraid to use them.",
            $"Every duel costs a {White("ticket")}, and a new one comes {White("every hour")}.\n" +
                "So there's no need to be stingy.",
            $"Your opponent has been stretching for an hour. Let's {White("fight")}!",
            $"Careful, these three have {White("shields")}. " +
                $"They stop your blows and come back {White("every round")}.",
            $"But do you see the {White("marked tiles")} on the board?\n" +
                $"Destroy them all and the shields are gone {White("for good")}.",
            $"Start here: you'll break a tile and free a {White("locked")} flask.\nTwo birds with one stone!",
            $"This minion belongs to one of your {White("key elements")}.\n" +
                $"Spawn him, and you may cast a {White("spell")}!",
            $"Trace the {White("symbol")} in the circle, and be quick about it.\n" +
                $"The clock starts with your {White("first stroke")}.",
            $"Nice, this will {White("boost")} your minion's attack by {White("{0}%")}.",
            $"That looks like modern art. Stay on the {White("lines")} and try again!",
            $"Don't worry, my first map looked just the same.\nYou've got one {White("last try")}!",
            $"The spell has fizzled out, but your minion {White("fights")} all the same.\nYou'll get it next time!",
            $"Win or lose, a duel gets people {White("talking")}.\nLet's hear what they say about you.",
            $"Are you famous yet? Let's ask the {White("ranking")}.",
            $"This is today's battle. But who's winning the whole {White("war")}?",
            $"And now the {White("overall")} ranking. This one is for the long haul.",
            $"The higher your {White("Overall Rank")}, the better the {White("minions")} you can recruit.",
            $"Your name would look good up there. It won't climb by {White("itself")}, though!",
        ];
        // Eight lines for a fight the player handles alone. {0} at index 4 is the stamina gained
        // per hour, passed in as a value, unlike the hours typed into tutorialRegions. The last
        // line only fits a defeat, since it tells the player to try again.
        texts.tutorialSpecialStoryCombat =
        [
            $"You've learned a lot, and the guardians have no idea.\nLet's go back to the {White("story")}!",
            $"Enough duels for now. Our {White("story")} is getting jealous.",
            $"Where were we? Ah yes, still in the {White("Introduction")}.",
            $"This {White("guardian")} keeps an eye on a gate. Let's give him the day off!",
            $"Notice that you need {White("stamina")} to fight.\n" +
                $"You get {White("{0}")} units every hour and you can always get more by playing PvPs.",
            $"Enough theory. {White("Fight")}!",
            $"This fight is all {White("yours")}, and I won't say a word.\nNot a single one. Well, starting now.",
            $"Ouch! Even the best heroes fall over now and then.\nDust yourself off and {White("try again")}!",
        ];
        // The locked gate is the reason for the key hunt, so the second line has to stand between
        // the push and the farewell. Red goes through Fire and not White, matching the first entry
        // of storyKeyNeeded, and the word key is highlighted separately right after it.
        texts.tutorialStoryGrandFinale =
        [
            $"The first of the {White("five gates")}! Go on, give it a push.",
            $"Oh no, it's {White("locked")}. " +
                $"We need to start looking for a {Fire("Red")} {White("key")}, which opens this {White("gate")}.",
            $"The {White("keys")} are out there, and from now on you lead the way.\n" +
                "I'll drop by when there's news. Good luck!",
        ];
    }
}
