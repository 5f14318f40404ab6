/*
 * Loads the Polish wording for the hero, duel lobby, notifications, rankings, story, minions,
 * daily rewards and help into the LanguageManager it is given. FillHero runs straight through and
 * only assigns, so it can be called before or after the other Fill methods. Much of the text sits
 * in lists that share one order, such as titles with their bodies or the three rankings with their
 * rewards and messages, and the index is the only link between them. Interpolation adds colours
 * and links at once, while numbered slots survive into the stored text for later formatting.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillHero(LanguageManager texts)
    {
        // The plural names, singular names and descriptions share one order, so a race is the same
        // index in all three lists.
        texts.raceNames = ["Nizinowcy", "Morzanie", "Nieugięci"];
        texts.raceNamesSingular = ["Nizinowiec", "Morzanin", "Nieugięty"];
        // Each race is one entry built from several literals joined by +, and the comma ends it;
        // swapping a + for a comma would split a story and shift the races after it. The key
        // elements are repeated as prose at the end, Ogień and Błyskawica for index 0, so they
        // need editing whenever a race's elements change.
        texts.raceDescriptions =
        [
            "Nizinowcy żyli na rozległych równinach, za dnia kuli stal, " +
                "a nocą łapali błyskawice na szczytach wież. Pewnego lata nie spadł deszcz, a następnego też nie. " +
                "Dołączyli do wyprawy, by go odszukać, i wzięli kanapki dla wszystkich.\n\n" +
                "Ich kluczowe żywioły to Ogień i Błyskawica.",
            "Morzanie żyli w koralowych salach i śpiewali razem z przypływem. " +
                "Potem morze cichło, pieśń po pieśni, aż została tylko ta o Quenmarze. " +
                "Dołączyli do wyprawy, by się dowiedzieć, jak się kończy.\n\n" +
                "Ich kluczowe żywioły to Wiatr i Woda.",
            "Nieugięci żyli w najstarszej z puszcz, wokół ognia, który nigdy nie gasł. " +
                "Pewnej nocy jednak zgasł, a drzewa przestały szeptać. " +
                "Dołączyli do wyprawy, by przynieść do domu nową iskrę. Nikt nie śmiał im odmówić.\n\n" +
                "Ich kluczowe żywioły to Ziemia i Ogień.",
        ];
        texts.heroCreationTitle = "Stwórz bohatera";
        texts.heroCreationChooseRace = "Wybierz rasę";
        texts.heroCreationKeyElements = "Kluczowe żywioły";
        texts.heroCreationNameInputField = "Wpisz imię";
        texts.heroCreationCreateButton = "Stwórz";
        // The minimum of 3 letters or digits is only stated here, not checked; it has to agree
        // with the code that validates the name.
        texts.heroCreationNameRules = "Wpisz imię. Użyj co najmniej 3 liter lub cyfr.";
        texts.heroCreatioKeyElementsTooltipTitle = "Kluczowe żywioły";
        texts.heroCreatioKeyElementsTooltipDescription =
            "Twoje najsilniejsze żywioły. W walce zwiększysz ich obrażenia, rzucając zaklęcia.";
        texts.heroProfileInventory = "Ekwipunek";
        texts.heroProfileGems = "Klejnoty";
        texts.heroProfileTeam = "Drużyna";
        texts.heroProfileRewardBonuses = "Premie do nagród";
        texts.combatLobbyTitle = "Pojedynek";
        texts.combatLobbyPlayedTitle = "Rozegrane";
        texts.combatLobbyWinsTitle = "Wygrane";
        texts.combatLobbyFightButton = "Walcz";
        texts.combatLobbyTipPrefix = "Rada:";
        // The entries leave out "Rada:", which combatLobbyTipPrefix supplies. The 5 days mentioned
        // are the length of a war as rankingDescriptions tells it: five daily battles.
        texts.combatLobbyTips =
        [
            "W pojedynkach PvP zdobywasz wigor potrzebny w fabule.",
            "W pojedynkach PvP zdobywasz żetony werbunku i strojów.",
            "Za żetony werbunku zyskasz w regionach nowe sługusy.",
            "Za żetony strojów kupisz nowe stroje i poprawisz wygląd.",
            "W pojedynkach PvP zdobywasz Punkty Zwycięstwa.",
            "Dzięki Punktom Zwycięstwa pniesz się w rankingach.",
            "Wyższa Ranga Regionów przyspiesza produkcję surowców.",
            "Wyższa Ranga Wojenna to lepsze nagrody co 5 dni.",
            "Wyższa Ranga Globalna odblokowuje nowe opcje werbunku.",
        ];
        texts.combatLobbyLevelReq = "Poziom {0}";
        texts.combatLobbyDifficultyNames = ["Łatwy", "Średni", "Trudny"];
        texts.combatLobbyDifficultyTooltipHeader = "Nagrody za wygraną";

        texts.levelUnlockTitle = "Level Unlock Info";
        texts.levelUnlockLevelText = "Level {0}";
        texts.levelUnlockDescriptions =
        [
            "City Hall {0}", "Market", "Laboratory", "War Room", "Gem Mine", "Skin {0}x", "Cooldown {0}",
            "Medium Difficulty", "Hard Difficulty", "Critical Chance", "Critical Damage", "Amulet Slot", "Ring Slot",
            "Crystal Slot", "Bonus Reward", "Ultimate",
        ];
        texts.notificationChannelNames = ["Produkcja surowców", "Do odebrania", "Bitwy o regiony", "Aktywność"];
        texts.notificationChannelDescriptions =
        [
            "Wysyłane, gdy budynek jest pełny surowców.",
            "Wysyłane, gdy coś czeka na odebranie.",
            "Wysyłane przy ważnych wydarzeniach w bitwach o regiony.",
            "Wysyłane, gdy gracz dawno się nie pojawiał.",
        ];
        // Paired by index with notificationTexts, eleven of each. The pronoun in the body agrees
        // with the noun in the title: Flaszka at index 1 gives "Odbierz ją!", klejnot at index 2
        // gives "Odbierz go!", and the several minions at index 4 give "Odbierz je!". Rewording a
        // title can therefore force a change in its body.
        texts.notificationTitles =
        [
            "Budynki są pełne surowców",
            "Flaszka energii jest gotowa",
            "Nowy klejnot jest gotowy",
            "Darmowa skrzynia czeka",
            "Werbunek sługusów zakończony",
            "Komplet Punktów Zwycięstwa czeka",
            "Bitwa właśnie się skończyła",
            "Darmowy obrót czeka",
            "Czeka wielka przygoda",
            "Dawno cię nie było",
            "Nie ma cię już od tygodnia",
        ];
        // The last two bodies are equal, yet both are needed: without one, the title at index 10
        // would have no text.
        texts.notificationTexts =
        [
            "Zbierz surowce!",
            "Odbierz ją!",
            "Odbierz go!",
            "Odbierz ją!",
            "Odbierz je!",
            "Zbierz Punkty Zwycięstwa!",
            "Odbierz nagrody!",
            "Zakręć i zdobywaj więcej Punktów Zwycięstwa!",
            "Wróć i dokończ szkolenie!",
            "Wróć i nie przegap nagród!",
            "Wróć i nie przegap nagród!",
        ];

        // Regions, war, global: the same order holds in rankingDescriptions, rankingRankFlags,
        // rankingRewards, messageSubjects and messageContents, so one index picks a ranking in all
        // six lists.
        texts.rankingMainTitles = ["Ranking Regionów", "Ranking Wojenny", "Ranking Globalny"];
        // The slots change meaning by entry. For regions {0} is the region and {1} the time left;
        // for war {0} is the time left; for global {0} is the number of ranks, {1} the time and
        // {2} the percentage of points lost. A slot in Green("{0}") is an ordinary string
        // argument, so the surrounding interpolation does not evaluate it and it stays {0}.
        texts.rankingDescriptions =
        [
            $"Codziennie zbierasz {Green("Punkty Zwycięstwa")} w jednym z 5 regionów wyspy. " +
                $"W nagrodę dostajesz {Green("Rangę Regionów")} (I–X) i robotników z tego regionu, " +
                "którzy przez 5 dni przyspieszają produkcję surowców.\n" +
                "Aby ich zatrzymać albo zyskać nowych, zawalcz o region ponownie w następnej wojnie.\n" +
                $"Obecna bitwa o region {Green("{0}")} kończy się za {Green("{1}")}.",
            "Wojna to 5 codziennych bitew z rzędu. " +
                $"Zawsze zaczyna ją {Green("Pustynia")}, a kończą {Green("Wulkany")}.\n" +
                $"Po wojnie czekają różne nagrody zależne od twojej {Green("Rangi Wojennej")} (I–X),\n" +
                $"czyli średniej z 5 {Green("Rang Regionów")} zdobytych w jej trakcie.\n" +
                $"Obecna wojna kończy się za {Green("{0}")} i od razu zaczyna się następna.",
            $"Zbieraj {Green("Punkty Zwycięstwa")}, aby odblokować kolejne {Green("Rangi Globalne")}. " +
                $"Liczba rang do zdobycia: {Green("{0}")}.\n" +
                "Po każdej wojnie dostajesz nagrody zależne od obecnej Rangi Globalnej (następne za " +
                $"{Green("{1}")}).\n" +
                $"Na początku nowej wojny tracisz {Green("{2}%")} {Green("Punktów Zwycięstwa")}.",
        ];
        texts.rankingTop50Title = "Top 50";
        texts.rankingMyRankingTitle = "Mój ranking";
        texts.rankingPositionFlag = "Miejsce";
        texts.rankingRankFlags = ["Ranga Regionów", "Ranga Wojenna", "Ranga Globalna"];
        texts.rankingVictoryPointsFlag = "Punkty Zwycięstwa";
        texts.rankingRewardInitial = "Nagrody";
        texts.rankingRewards = ["Zmiana liczby robotników", "Nagrody za Rangę Wojenną {0}", "Nagrody za rangę {0}"];
        // Five materials, each followed by its master rank, then Legenda and Nieśmiertelny: Złoto
        // is index 4 and Mistrz Złota index 5.
        texts.rankingOverallRankNames =
        [
            "Brąz", "Mistrz Brązu", "Srebro", "Mistrz Srebra", "Złoto", "Mistrz Złota", "Platyna", "Mistrz Platyny",
            "Diament", "Mistrz Diamentu", "Legenda", "Nieśmiertelny",
        ];
        texts.nextOverallRank = "Następna Ranga Globalna";
        texts.battleDay = "Dzień {0}";
        texts.messageSubjects =
        [
            "Nagrody Rankingu Regionów",
            "Nagrody Rankingu Wojennego",
            "Nagrody Rankingu Globalnego",
        ];
        // Doubled braces in an interpolated string come out single, so Ukończył{{1}} is stored as
        // Ukończył{1}; with single braces the number 1 would be inserted at once and the slot
        // lost. The slot takes the verb's gender ending: "a" gives the feminine Ukończyła, and
        // nothing leaves the masculine form. The ending is {1} in the first two messages but {2}
        // in the third, where {1} is the rank.
        texts.messageContents =
        [
            $"Ukończył{{1}} wczorajszą bitwę na {Green("{0}")} miejscu. Nie zwlekaj z odebraniem Twoich nagród.\n\n" +
                "Z pozdrowieniami,\n" +
                "Dowódca wojenny",
            $"Ukończył{{1}} ostatnią wojnę na {Green("{0}")} miejscu. Nie zwlekaj z odebraniem Twoich nagród.\n\n" +
                "Z pozdrowieniami,\n" +
                "Dowódca wojenny",
            $"Na koniec wojny był{{2}} na {Green("{0}")} miejscu w Rankingu Globalnym z {Green("rangą {1}")}. " +
                "Oto Twoje zasłużone nagrody.\n\n" +
                "Z pozdrowieniami,\n" +
                "Dowódca wojenny",
        ];
        // The rank is {0} here, while in the third entry of messageContents it is {1}, after the
        // position. No verb depends on gender, so there is no ending to fill in. The word "rangę"
        // carries the grammatical case, which lets the rank itself go in uninflected.
        texts.messageContentWithoutPosition =
            $"Wojna dobiegła końca, a Ty masz {Green("rangę {0}")}. Oto Twoje zasłużone nagrody.\n\n" +
            "Z pozdrowieniami,\n" +
            "Dowódca wojenny";

        texts.storyTileBlocked = "Tędy nie przejdziesz.";
        // Keys in element order: red for Fire, purple for Wind, yellow for Lightning, green for
        // Earth, blue for Water. storyProgressBarTitles lists the gates in the same order of
        // colours.
        texts.storyKeyNeeded =
        [
            $"Potrzebny {Fire("czerwony")} klucz.",
            $"Potrzebny {Wind("fioletowy")} klucz.",
            $"Potrzebny {Lightning("żółty")} klucz.",
            $"Potrzebny {Earth("zielony")} klucz.",
            $"Potrzebny {Water("niebieski")} klucz.",
        ];
        // Not in element order: wood and stone come first, then fire, wind and water. An index
        // into elementName would pick the wrong golem.
        texts.storyCombatEnemyNames =
        [
            "Drewniany Golem",
            "Kamienny Golem",
            "Ognisty Golem",
            "Wietrzny Golem",
            "Wodny Golem",
        ];
        // Wraps a name such as those in storyCombatEnemyNames: "Ognisty Golem" stays as it is at
        // index 0 and becomes "Ognisty Golem Czempion" at index 2.
        texts.storyCombatEnemyFullNames = ["{0}", "{0} Weteran", "{0} Czempion"];
        texts.storyCombatDefaultDescription = "Nie mam żadnych specjalnych zdolności.";
        // The slots differ by entry: points and rounds in the first, element and percentage in the
        // next two, HP in the fifth and an element in the last. Element slots need the genitive,
        // as in "Ataki sługusów Wody". The choice of 2 cards is fixed text, not a slot.
        texts.storyCombatTraitDescriptions =
        [
            "Rzucasz tylko zaklęcia. " +
                $"Zdobądź {Outlined(White("{0}"))} punktów w ciągu {Outlined(White("{1}"))} rund.",
            $"Ataki sługusów {Outlined("{0}")} są silniejsze o {Outlined(White("{1}%"))}.",
            $"Ataki sługusów {Outlined("{0}")} są słabsze o {Outlined(White("{1}%"))}.",
            $"Wystawiając nowego sługusa, masz do wyboru tylko {Outlined(White("2"))} karty.",
            $"Co rundę wszystkie twoje sługusy tracą {Outlined(White("{0}"))} HP.",
            $"W tej walce nie pojawiają się flaszki {Outlined("{0}")}.",
        ];
        texts.storyOpponentTraitHeaderDescription = "Uważaj na moje cechy:";
        // The twelve traits of opponentTraits in the same order, cut down to lower-case fragments
        // that read on from storyOpponentTraitHeaderDescription. The slots at indexes 4 and 5
        // follow "na" and need the accusative: "wrażliwość na Ziemię", not Ziemia.
        texts.storyOpponentTraitDescriptions =
        [
            "wzmocnienie po otrzymaniu ciosu",
            "wzmocnienie we wściekłości",
            "osłabienie po zniszczeniu kafelków",
            "wzmocnienie za sługusy naprzeciw",
            $"wrażliwość na {Outlined("{0}")}",
            $"odporność na {Outlined("{0}")}",
            "odporność na ataki na ukos",
            "prowokacja",
            "regularne leczenie",
            "regularne blokowanie obrażeń",
            "regularne zabijanie sługusów w linii",
            "regularne odbieranie HP losowemu sługusowi",
        ];
        texts.storyCombatEnemyCustomDescriptions =
        [
            "Wracaj do domu, kruszyno. Ten las nie lubi śladów stóp.",
            "Z powrotem do łodzi! Następny krok będzie gorący.",
            "To ja was tu przywiałem. Mogę też wywiać was z powrotem!",
        ];
        // The colour is itself a slot, so the tag is written out instead of coming from a helper.
        // Level 7 in red needs 7 as {0} and red as {1}, although {1} appears first in the text.
        texts.storyCombatLevelInfo = "<color={1}>Poziom: {0}</color>";
        texts.storyCombatWavesInfo = "Fale: {0}";
        texts.storyCombatRewardInfo = "Nagroda: {0} XP";
        texts.storyCombatExtraRewardTitle = "Dodatkowa nagroda";
        texts.storyCombatNoExtraReward = "Brak dodatkowej nagrody";
        texts.storyCombatFightButton = "Walcz";
        texts.storyCombatBonusesTitle = "Premie";
        texts.storyCombatBonusesText = "Brak aktywnych premii";
        texts.storyCombatExtraRewardTips =
        [
            "Kliknij panel, aby włączyć nagrodę",
            "Zużyjesz kryształy tylko po wygranej",
            "Poszukaj brakujących Kryształów Mocy",
        ];
        texts.lobbyStoryMainTitle = "Fabuła";
        texts.lobbyStoryChapterIntro = "Wstęp";
        texts.lobbyStoryChapterRift = "Wyrwy";
        texts.storyChestTitle = "Skrzynia";
        texts.storyChestChooseReward = "Wybierz nagrodę";
        texts.storyChestOr = "lub";
        texts.storyBackpackTitle = "Plecak";
        texts.storyBackpackGenerationSpeed = "{0}  na godzinę";
        texts.storyNoteTitle = ["Starożytna Tablica"];
        texts.storyNoteDescription =
        [
            "Quenmara to nie mit. " +
                "Nie ma jej jednak na żadnej mapie, bo leży we wszechświecie tuż obok naszego.\n\n" +
                "Żaden statek nigdy tam nie dotarł. Prowadzi do niej tylko Portal.\n\n" +
                "PS Prosimy zamykać za sobą bramy.",
        ];
        texts.skipRiftTitle = "Pomiń Wyrwę";
        // Tells the player what skipping does: all Form Points return, the next Rift follows, and
        // the Power Crystals found in this one are lost. It has to stay in step with the skip
        // itself.
        texts.skipRiftDescription =
            "Sługusy opadły z sił? Pomiń tę Wyrwę: odzyskają wszystkie Punkty Formy, a ty ruszysz do następnej.\n" +
            "Pamiętaj jednak, że najlepsze nagrody są dla tych, którzy pokonają wszystkich przeciwników. " +
            "A znalezione tu Kryształy Mocy przepadną.";
        texts.skipRiftButtonText = "Pomiń";
        texts.storyPortalTitle = "Portal";
        texts.storyPortalDescription =
        [
            "Gratulacje, pierwszy rozdział za tobą!\n\n" +
                "Za tym Portalem leży skraj Quenmary, a na nim pełno Wyrw. " +
                "Drugi rozdział poprowadzi cię z jednej do drugiej. Lepiej trzymaj kapelusz!",
            "Gratulacje, ta Wyrwa już za tobą!\n\nNastępna stoi otworem. Wróć niedługo, bo nie lubi czekać.",
        ];
        texts.storyQuestNames = ["Pięć bram", "Starożytna Tablica"];
        texts.storyQuestDescriptions =
        [
            "Znajdź klucze i otwórz wszystkie pięć bram.",
            "Odkryj Starożytną Tablicę\nz zakazanymi wskazówkami.",
        ];
        texts.fountainActivationTexts = ["+1 Punkt Formy dla wszystkich sługusów.", "Najlepszy sługus odzyskał siły."];

        texts.skinsTitle = "Stroje";
        texts.skinsBonus = "Premia";
        texts.skinsLevelRequirement = "Poziom {0}";
        texts.skinsEquipSkin = "Załóż";
        texts.skinsEquippedSkin = "Założony";
        texts.skinsNormal = "Zwykły";
        texts.skinsPremium = "Premium";
        // Seventy names, identified here by position alone, so inserting one in the middle renames
        // each minion after it.
        texts.minionNames =
        [
            "Skarde", "Ulf", "Frode", "Arne", "Gorm", "Gabor", "Eluf", "Qadir", "Kael", "Tacitus", "Halvor",
            "Eindride", "Gene", "Harun", "Brant", "Damon", "Stian", "Eamon", "Gael", "Calder", "Asger", "Sten",
            "Jary", "Iver", "Soini", "Harald", "Iona", "Gunne", "Brynjar", "Vern", "Sassa", "Felman", "Troels",
            "Endre", "Inge", "Garth", "Elof", "Tait", "Gunnar", "Kory", "Geir", "Knud", "Haskell", "Carr", "Unn",
            "Jarl", "Holger", "Leif", "Arvid", "Daewon", "Ove", "Keld", "Manning", "Yrsa", "Ingvar", "Herleif",
            "Danh", "Jerrik", "Roscoe", "Torben", "Rene", "Hemming", "Sigurd", "Sture", "Thyra", "Egan", "Runa",
            "Rangvald", "Tue", "Taras",
        ];
        // Seventeen traits, each a list of one text. With atak and 20, index 0 reads "Po
        // wystawieniu zwiększa atak innych sługusów w linii o 20%". After "zwiększa" or
        // "zmniejsza" the stat is in the accusative, but "jego {0}" at index 3 needs the genitive,
        // so defence becomes "obrony". At indexes 10, 12 and 14 {0} is a number instead of a stat.
        texts.minionTraits =
        [
            ["Po wystawieniu zwiększa {0} innych sługusów w linii o {1}%."],
            ["Po wystawieniu zwiększa {0} innych sługusów {1} o {2}%."],
            ["Po wystawieniu zmniejsza {0} wszystkich przeciwników o {1}%."],
            ["Zastępując innego sługusa, przejmuje {1}% jego {0}."],
            ["Przebija obronę przeciwników."],
            ["Atakuje dwa razy."],
            ["Atakuje wszystkich przeciwników."],
            ["Atakuje ponownie, gdy zabije przeciwnika."],
            ["Po każdym ataku zwiększa {0} o {1}%."],
            ["Po każdym ataku zmniejsza {0} przeciwnika o {1}%."],
            ["Odbija {0}% ataku przeciwnika."],
            ["Ginąc, zwiększa {0} innych sługusów o {1}%."],
            ["Ginąc, przywraca innym sługusom {0} HP."],
            ["Zwiększa {0} o {1}%, gdy ginie inny sługus."],
            ["Odzyskuje {0} HP, gdy ginie inny sługus."],
            ["Zwiększa {0} o {1}% co {2} rundę."],
            ["Zwiększa {0} o {1}%, gdy jest sam w linii."],
        ];
        texts.noTraitsText = "Brak cech";
        texts.dailyRewardsTitles = ["Codzienne nagrody", "Pierwsze 7 dni", "Nagrody za serię", "Nowa seria co 3 dni"];
        texts.dailyRewardsExitButton = "Dalej";
        texts.dailyRewardsDay = "Dzień {0}";
        texts.dailyRewardsExtraRewards = "Dodatkowe nagrody";
        texts.dailyRewardsRewards = "Nagrody";
        // The first text puts the remaining time on a second line; the other has no slot and
        // appends InvisibleLine in that place.
        texts.dailyRewardsBottomTexts = ["Następny dzień za\n{0}", $"Już odebrane{InvisibleLine}"];
        texts.dailyRewardsClaimButton = "Odbierz";
        texts.tutorialProgressTitle = "Postęp samouczka";
        texts.tutorialProgressSubtitles = ["Odbierz specjalne nagrody!", "Zbierz pierwszą drużynę!"];
        texts.tutorialProgressBarTitles =
        [
            "Początek historii", "Pora na bitkę", "Pierwsza wygrana", "Tartak", "Idealny wygląd", "Kamieniołom",
            "Duch rywalizacji", "Pełna gotowość",
        ];
        texts.storyProgressTitle = "Postęp fabuły";
        texts.storyProgressBarTitles =
        [
            "Czerwona brama",
            "Fioletowa brama",
            "Żółta brama",
            "Zielona brama",
            "Niebieska brama",
        ];
        texts.progressRewards = "Nagrody";
        texts.progressBottomText = "Już odebrane";
        texts.languageControlTitle = "Język";
        texts.languageControlSwitchNote = "Zmiana języka uruchomi grę od nowa!";
        texts.helpTitle = "Pomoc";
        // Link is given a target, a visible label and a colour. The community address serves as
        // both target and label, while the e-mail target gets the mailto: scheme and its label
        // stays the bare address.
        texts.helpMainText =
            "Potrzebujesz pomocy technicznej albo chcesz dołączyć do naszej społeczności? " +
            $"Zapraszamy na nasz serwer Discord: {Link(Links.Community, Links.Community, LanguageManager.LinkOnDarkColor)}\n\n" +
            $"Możesz też do nas napisać: {Link($"mailto:{Links.Email}", Links.Email, LanguageManager.LinkOnDarkColor)}";
        texts.helpLanguageTitle = "Język";
        // These labels stand alone, so they are in the nominative, unlike the inflected ones in
        // disclaimer.
        texts.helpBottomLinks =
        [
            Page("privacypolicy.php", "Polityka prywatności"),
            Page("termsofservice.php", "Regulamin"),
        ];
    }
}
