/*
 * Loads the Polish wording for buildings, market, war, recruiting, mailbox, store, error notices
 * and quests into the LanguageManager that Init passes on. It assigns finished strings and arrays
 * and reads nothing back. Many strings are templates: numbered placeholders stay in them until a
 * caller formats them, and the colour tags from TextTags are wrapped around those placeholders
 * beforehand. Array entries carry no key, so their position is their meaning, and several arrays
 * must keep the same order as one another.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    /// <summary>
    /// In an interpolated string a placeholder has to sit inside a quoted argument. Green("{0}")
    /// becomes &lt;color=#005500&gt;{0}&lt;/color&gt;, which can still be formatted later, whereas
    /// a bare {0} in a string with a dollar sign would be evaluated on the spot and leave the digit
    /// 0. Strings without the dollar sign keep {0} as written.
    /// </summary>
    static void FillWorld(LanguageManager texts)
    {
        // Positions matter: 0 wood, 1 stone, 2 gold, 3 energy, 4 gem. A name inserted in the
        // middle would shift the ones after it.
        texts.resourceNames = ["Drewno", "Kamień", "Złoto", "Energia", "Klejnot"];
        texts.maxCapacityPrefix = "Maks.:";
        // The adjective is masculine, so the name put in for {0} must be too. The storage names
        // below, Skład Drewna, Skład Kamienia and Bank, all fit.
        texts.messageBoxFullStorage = "{0} jest pełny.";
        texts.nextLevelTitle = "Następny poziom";
        texts.requirementsTitle = "Wymagania";
        texts.upgradeButton = "Rozbuduj";
        texts.buildButton = "Zbuduj";
        // {0} is the longest working time and {1} the hourly output. The quarry and gold mine
        // texts use the same two in the same order. Lines are broken by hand, so a longer wording
        // needs its \n moved.
        texts.sawmillDescription =
            "Wytwarza drewno potrzebne do rozbudowy budynków\n" +
            "i werbowania nowych sługusów.\n" +
            $"Pracuje najwyżej {Green("{0}")}, a po zebraniu surowców zaczyna od nowa.\n" +
            $"Wydajność obecnych robotników na godzinę: {Green("{1}")}.";
        // There are no workers to report on yet, so this text has no placeholders. InvisibleLine
        // makes its two lines as tall as three, and it follows the full stop directly, without a
        // \n before it.
        texts.sawmillNotBuiltDescription =
            "Wytwarza drewno potrzebne do rozbudowy budynków\n" +
            $"i werbowania nowych sługusów.{InvisibleLine}";
        texts.quarryDescription =
            "Wytwarza kamień potrzebny do rozbudowy budynków\n" +
            "i ulepszania sługusów.\n" +
            $"Pracuje najwyżej {Green("{0}")}, a po zebraniu surowców zaczyna od nowa.\n" +
            $"Wydajność obecnych robotników na godzinę: {Green("{1}")}.";
        texts.quarryNotBuiltDescription =
            "Wytwarza kamień potrzebny do rozbudowy budynków\n" +
            $"i ulepszania sługusów.{InvisibleLine}";
        texts.goldMineDescription =
            "Wytwarza złoto potrzebne do rozbudowy budynków,\n" +
            "kupowania skrzyń i awansowania sługusów.\n" +
            $"Pracuje najwyżej {Green("{0}")}, a po zebraniu surowców zaczyna od nowa.\n" +
            $"Wydajność obecnych robotników na godzinę: {Green("{1}")}.";
        texts.goldMineNotBuiltDescription =
            "Wytwarza złoto potrzebne do rozbudowy budynków,\n" +
            $"kupowania skrzyń i awansowania sługusów.{InvisibleLine}";
        // Four values in a fixed order: {0} units per flask, {1} hourly output, {2} time per
        // flask, {3} time left for the next one. The third follows from the first two: 100 units
        // at 50 an hour make one flask every two hours.
        texts.laboratoryDescription =
            "Wytwarza energię, która napełnia flaszki wzmacniające sługusy\n" +
            $"podczas walki. Flaszka wymaga {Green("{0}")} jednostek i można ją odebrać,\n" +
            $"gdy będzie gotowa. Wydajność obecnych robotników na godzinę: {Green("{1}")}\n" +
            $"(jedna flaszka co {Green("{2}")}). Następna flaszka będzie gotowa za {Green("{3}")}.";
        texts.laboratoryNotBuiltDescription =
            "Wytwarza energię, która napełnia flaszki wzmacniające\n" +
            $"sługusy podczas walki.{InvisibleLine}";
        // Takes the same four values in the same order as the laboratory, with a gem in place of
        // the flask.
        texts.gemMineDescription =
            "Wytwarza klejnoty, które wzmacniają przedmioty z gniazdami.\n" +
            "Poziom klejnotu nie przekracza poziomu budynku. Klejnot wymaga\n" +
            $"{Green("{0}")} jednostek i można go odebrać, gdy będzie gotowy.\n" +
            $"Wydajność robotników na godzinę: {Green("{1}")} (jeden klejnot co {Green("{2}")}).\n" +
            $"Następny klejnot będzie gotowy za {Green("{3}")}.";
        texts.gemMineNotBuiltDescription =
            "Wytwarza klejnoty, które wzmacniają przedmioty z gniazdami.\n" +
            $"Poziom klejnotu nie przekracza poziomu budynku.{InvisibleLine}";
        // {0} is the capacity and {1} how full the store is. The percent sign belongs to the text
        // and is coloured with the number, so the value must be a bare percentage: 45 gives 45%,
        // while 0.45 would give 0.45%.
        texts.timberYardDescription =
            "Przechowuje zebrane drewno. Mieści najwyżej\n" +
            $"{Green("{0}")} jednostek i jest zapełniony w {Green("{1}%")}.\n" +
            "Gdy jest pełny, nie można zbierać surowców.";
        texts.stoneStorageDescription =
            "Przechowuje zebrany kamień. Mieści najwyżej\n" +
            $"{Green("{0}")} jednostek i jest zapełniony w {Green("{1}%")}.\n" +
            "Gdy jest pełny, nie można zbierać surowców.";
        texts.bankDescription =
            "Przechowuje zebrane złoto. Mieści najwyżej\n" +
            $"{Green("{0}")} jednostek i jest zapełniony w {Green("{1}%")}.\n" +
            "Gdy jest pełny, nie można zbierać surowców.";
        texts.warRoomDescription =
            $"Zwiększa liczbę zdobywanych Punktów Zwycięstwa o {Green("{0}%")}.\n" +
            $"Punkty Zwycięstwa powstają najwyżej przez {Green("{1}")},\n" +
            "a po ich zebraniu czas liczy się od nowa.";
        // Word for word the same as the text for the finished building, with the same two
        // placeholders, so a change to one belongs in the other. With three lines of its own it
        // gets no InvisibleLine.
        texts.warRoomNotBuiltDescription =
            $"Zwiększa liczbę zdobywanych Punktów Zwycięstwa o {Green("{0}%")}.\n" +
            $"Punkty Zwycięstwa powstają najwyżej przez {Green("{1}")},\n" +
            "a po ich zebraniu czas liczy się od nowa.";
        texts.cityHallDescription =
            "Główny budynek twojej osady.\n" +
            "Pozwala odblokowywać i rozbudowywać pozostałe budynki.\n" +
            $"Zapewnia {Green("{0}")} robotników każdemu budynkowi, który wytwarza surowce.";
        texts.generationBonusPrefix = "Wydajność";
        texts.gemBonusPrefix = "Klejnot";
        texts.capacityBonusPrefix = "Pojemność";
        texts.workTimeBonusPrefix = "Czas pracy";
        texts.vpBonusPrefix = "Premia do PZ";
        texts.hero = "Bohater";
        texts.warRoom = "Sztab";
        texts.cityHall = "Ratusz";
        texts.laboratory = "Laboratorium";
        texts.sawmill = "Tartak";
        texts.timberYard = "Skład Drewna";
        texts.gemMine = "Kopalnia Klejnotów";
        texts.goldMine = "Kopalnia Złota";
        texts.bank = "Bank";
        texts.stoneStorage = "Skład Kamienia";
        texts.quarry = "Kamieniołom";
        texts.marketTitle = "Targ";
        texts.marketNewOffer = "Nowe oferty za";
        texts.marketRefresh = "Odśwież teraz";
        texts.marketOr = "lub";
        // This text has no line breaks, so the space at the end of each piece is what separates
        // the sentences. The full stop of the abbreviation "godz." also ends its sentence, and {0}
        // is a bare number of hours.
        texts.marketDescription =
            "Pozwala wymieniać jedne surowce na drugie. " +
            $"Oferty są chwilowe i zmieniają się co {Green("{0} godz.")} " +
            "Jedna z nich jest wyjątkowa i najbardziej się opłaca: dostajesz więcej, niż dajesz.";
        texts.marketTradeTitle = "Wymiana";
        texts.marketTradePrice = "Koszt:";
        texts.marketTradeButton = "Wymień";

        texts.nextRegionRank = "Następna Ranga Regionów";
        texts.battleTimerText = "Bitwa";
        texts.warTimerText = "Wojna";
        texts.recruitInfoText = "WERBUJ";
        texts.messageBoxFullRecruits = "Nie ma już miejsca dla nowych rekrutów.";
        texts.regionNames = ["Pustynia", "Przystań", "Las", "Jeziora", "Wulkany"];
        texts.battleSummaryTitle = "Ostatnia bitwa";
        texts.warSummaryTitle = "Bilans wojny";
        // The word "regionie" takes the case ending, so the name after it can stay in its basic
        // form, as regionNames has it: "Wynik w regionie Las".
        texts.warSummaryRegionScoreTitle = "Wynik w regionie {0}";
        // The full stop after {0} makes the number an ordinal. It needs a bare 3, since the result
        // of GetPosition(3) is already "3." and would double the stop.
        texts.warSummaryRewardsTitle = "Nagrody wojenne {0}. stopnia";
        texts.warSummaryRewardDescriptions =
        [
            "Walcz dalej o lepsze nagrody!",
            "Nagrody odblokują się po zakończeniu wojny!",
            "Tak trzymaj w następnej wojnie!",
            "Zamknij ten panel, aby odebrać nagrody!",
        ];
        // The two numbers differ in form. {0} has no full stop after it and so has room for a
        // finished ordinal such as "3.", while {1} brings its own and takes a bare number.
        texts.warSummaryInWarAdvice = "Zdobądź {0} Rangę Regionów, a odblokujesz nagrody {1}. stopnia!";
        texts.warSummaryEndOfWarAdvice = "Wojna dobiegła końca! Twoja Ranga Wojenna: {0}.";
        texts.warSummaryCalculatingText = "Trwa liczenie punktów...";
        texts.warRulesTitle = "Zasady wojny";
        // The number 5 is written into the rules on regions, battles and averaged ranks, and
        // regionNames has five entries. A change in the number of regions touches all of these.
        texts.warRules =
        [
            "Na wyspie czeka na podbój 5 zupełnie różnych regionów.",
            "Codziennie toczy się bitwa o jeden z nich.",
            "Punkty Zwycięstwa podnoszą twoją Rangę Regionów.",
            "Im wyższa ranga, tym więcej robotników z regionu.",
            "Pracują dla ciebie do następnej bitwy o ten region.",
            "Po 5 bitwach wojna się kończy i zaczyna się nowa.",
            "O nagrodach decyduje średnia z 5 zdobytych rang.",
        ];
        texts.vpGenerationBonusTitleText = "Premia do PZ";
        texts.vpGenerationBonusDescription =
            $"Zakręć kołem, aby na {Green("{0} godz.")} przyspieszyć zdobywanie Punktów Zwycięstwa. " +
            "Dopóki premia działa, w bieżącym regionie przybywa ich więcej.";
        // The space at the end keeps the words apart from a time placed directly after them. The
        // last entry of vpGenerationBonusRespinText ends the same way.
        texts.vpGenerationBonusTimerText = "Koniec premii za ";
        texts.vpGenerationNoBonusTimerText = "Zakręć kołem po premię!";
        texts.vpGenerationBonusSpinText = "Zakręć";
        texts.vpGenerationBonusRespinText = ["Zakręć znowu", "lub", "Darmowy obrót za "];
        texts.recruitTitle = "Werbunek sługusów";
        // Twelve entries that pair by position with recruitDescriptions. Entries 4 to 8 consist of
        // a placeholder alone, so their whole name comes from the caller.
        texts.recruitNames =
        [
            "1 gwiazdka", "2 gwiazdki", "Szybki", "Tani", "{0}", "{0}", "{0}", "{0}", "{0}", "3 gwiazdki", "4 gwiazdki",
            "5 gwiazdek",
        ];
        // The five entries with {0} are not interchangeable: 4 to 6 promise 1 or 2 stars, 7 and 8
        // up to 3.
        texts.recruitDescriptions =
        [
            "Zwerbuj sługusa z 1 gwiazdką.",
            "Zwerbuj sługusa z 1 lub 2 gwiazdkami.",
            "Szybko zwerbuj sługusa z 1 gwiazdką.",
            "Powoli, ale tanio zwerbuj sługusa z 1 lub 2 gwiazdkami.",
            "Zwerbuj sługusa {0} z 1 lub 2 gwiazdkami.",
            "Zwerbuj sługusa {0} z 1 lub 2 gwiazdkami.",
            "Zwerbuj sługusa {0} z 1 lub 2 gwiazdkami.",
            "Zwerbuj sługusa {0} z najwyżej 3 gwiazdkami.",
            "Zwerbuj sługusa {0} z najwyżej 3 gwiazdkami.",
            "Zwerbuj sługusa z 3 gwiazdkami.",
            "Zwerbuj sługusa z 4 gwiazdkami.",
            "Zwerbuj sługusa z 5 gwiazdkami.",
        ];
        texts.recruitButtons = ["Werbuj", "Pomiń", "Odbierz"];
        texts.recruitLockedOption = "Zablokowane";
        texts.recruitClaimMinionButton = "{0} sługus";
        // Polish has two plurals. The first form goes with 2 to 4 ("3 sługusy"), the second with 5
        // to 21 ("5 sługusów"), and from 22 on the last digits decide. One minion has its own text
        // above.
        texts.recruitClaimMinionsButtons = ["{0} sługusy", "{0} sługusów"];

        texts.newsTitle = "Nowości";
        texts.inboxTitle = "Poczta";
        texts.inboxCollectAll = "Odbierz wszystko";
        texts.inboxCollect = "Odbierz";
        texts.inboxDeleteAll = "Usuń wszystko";
        texts.inboxDelete = "Usuń";
        texts.inboxNoMessages = "Brak wiadomości";
        texts.storeTitle = "Sklep";
        texts.storeSummonDescriptions = ["Losowy sługus", $"Co najmniej {Star}{Star}{Star}"];
        texts.startingMinionsText = "Pierwsze sługusy!";
        texts.utilityPanelTitle = "Uwaga";
        texts.restartButtonText = "Restartuj";
        texts.updateButtonText = "Aktualizuj";
        texts.noAuthenticationText = "Nie udało się zalogować do Google!";
        texts.connectionLostText = "Utracono połączenie!";
        texts.exceptionIssueText = "Wystąpił błąd!";
        texts.invalidVersionText = "Gra wymaga aktualizacji!";
        texts.restartRequiredText = "Gra wymaga ponownego uruchomienia!";
        texts.maintenanceText = "Trwa przerwa techniczna!";

        texts.questTitles = ["Zadania codzienne", "Zadania tygodniowe", "Zadania miesięczne", "Zadania ogólne"];
        // Same order as questTitles and questType: daily, weekly, monthly, general. These are
        // capitalised because they can open questResetText, as in "Codzienne zadania odnowią się
        // za ...", while questType has the lower-case forms for use inside a sentence.
        texts.questTypes = ["Codzienne", "Tygodniowe", "Miesięczne", "Ogólne"];
        texts.questResetText = "{0} zadania odnowią się za {1}";
        texts.questCompletedText = "Ukończone: {0} / {1}";
        texts.completedQuest = "Ukończone";
        texts.claimButton = "Odbierz";
        // Thirty-five names that pair by position with questDescriptions: entry 15, "Budowa
        // Kopalni Złota", belongs to the task of building the gold mine. Add, move or remove
        // entries in both arrays together.
        texts.questNames =
        [
            "Cudowne dziecko", "Szyk i styl", "Sroka", "Kariera", "Odwaga", "Triumf", "Zastrzyk energii", "Specjalizacja",
            "Perfekcja", "Boski dotyk", "Bombardier", "As w rękawie", "Wzmacniacz", "Sprint", "Weteran",
            "Budowa Kopalni Złota", "Budowa Laboratorium", "Budowa Sztabu", "Budowa Kopalni Klejnotów", "Remont",
            "Burmistrz", "Handel wymienny", "Żądza przygód", "Generał", "Koło fortuny", "Drwal", "Kamieniarz",
            "Gorączka złota", "Alchemik", "Jubiler", "Łowca okazji", "Szał zakupów", "Do kompletu", "Odkrywca",
            "Ikona mody",
        ];
        // Where "razy" is written out, {0} is a bare number. Where the sentence ends in {0} alone,
        // as in "Użyj supermocy", it needs a whole phrase like "raz" or "3 razy". Entries 13 and
        // 14 run {0} and {1} together, so any space between them has to come with the values.
        texts.questDescriptions =
        [
            "Osiągnij poziom {0}.",
            "Załóż {0} przedmiot.",
            "Zdobądź klejnot poziomu {0}.",
            "Osiągnij rangę {0}.",
            "Walcz {0} razy.",
            "Wygraj {0} razy.",
            "Zużyj {0}, aby wzmocnić sługusa.",
            "Wystaw sługusa kluczowego\nżywiołu {0} razy.",
            "Rzuć {0} razy zaklęcie ocenione\nco najmniej na „Świetnie”.",
            "Rzuć {0} razy zaklęcie ocenione\nco najmniej na „Wspaniale”.",
            "Stwórz kolorową bombę\n{0} razy.",
            "Użyj supermocy\n{0}.",
            "Wystaw wzmocnionego sługusa\n{0} razy.",
            "Osiągnij {0}{1} Rangę Regionów.",
            "Osiągnij {0}{1} Rangę Wojenną.",
            "Zbuduj Kopalnię Złota\nw osadzie.",
            "Zbuduj Laboratorium\nw osadzie.",
            "Zbuduj Sztab\nw osadzie.",
            "Zbuduj Kopalnię Klejnotów\nw osadzie.",
            "Rozbuduj budynki\nw osadzie {0}.",
            "Rozbuduj Ratusz\ndo poziomu {0}.",
            "Wymień surowce\nna Targu {0}.",
            "Zdobądź {0} Punktów Zwycięstwa.",
            "Zbierz Punkty Zwycięstwa\nw regionach {0}.",
            "Zakręć kołem Punktów Zwycięstwa {0}.",
            "Zbierz drewno {0} razy.",
            "Zbierz kamień {0} razy.",
            "Zbierz złoto {0} razy.",
            "Zbierz {0}.",
            "Zbierz {0}.",
            "Odbierz darmową skrzynię\n{0}.",
            "Kup skrzynię w sklepie\n{0}.",
            "Ukończ wszystkie zadania {0}.",
            "Ukończ rozdział {0}.",
            "Zdobądź nowy strój\n{0}.",
        ];
        // Two forms are enough here, because "razy" follows every whole number from 2 up: "2
        // razy", "5 razy".
        texts.questOneOrMoreTime = ["raz", "{0} razy"];
        // Forms for 1, for 2 to 4 and for 5 or more, with 22 to 24 and the like returning to the
        // second. Fill the number in before the phrase goes into a description, because
        // string.Format does not look for placeholders in inserted values: 3 gives "3 flaszki
        // energii", then "Zbierz 3 flaszki energii."
        texts.questEnergyFlask = ["flaszkę energii", "{0} flaszki energii", "{0} flaszek energii"];
        texts.questGem = ["klejnot", "{0} klejnoty", "{0} klejnotów"];
        // Worded to stand before "przedmiot" in the second quest description: "Załóż co najmniej
        // epicki przedmiot."
        texts.questItemType = ["co najmniej epicki", "legendarny"];
        texts.questType = ["codzienne", "tygodniowe", "miesięczne", "ogólne"];
        texts.questRewardGem = "Poz. {0}";
    }
}
