/*
 * Loads the Polish wording for start-up, combat, items, gems and the minion panel into the
 * LanguageManager it is given. FillCatalogue only assigns and reads nothing back, so it does not
 * depend on the other Fill methods of Polish having run. Many values are lists whose position is
 * their only key, and several lists share one order, so entries must be added or moved in all of
 * them together. Slots such as {0} stay in the stored text to be filled in later, while colours
 * and page links go in at once through helpers called by bare name.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillCatalogue(LanguageManager texts)
    {
        // Three grammatical cases of the five elements, all in the order Fire, Wind, Lightning,
        // Earth, Water. A sentence needs the list its grammar asks for: index 2 gives Błyskawica
        // as a subject, Błyskawicy after "sługusów" and Błyskawicę after "na". Ogień and Wiatr
        // repeat in the third list because their accusative equals the nominative.
        texts.elementName = ["Ogień", "Wiatr", "Błyskawica", "Ziemia", "Woda"];
        texts.elementNameGen = ["Ognia", "Wiatru", "Błyskawicy", "Ziemi", "Wody"];
        texts.elementNameAcc = ["Ogień", "Wiatr", "Błyskawicę", "Ziemię", "Wodę"];
        // Attack, then defence, as the object of a verb: "Zwiększa {0}" becomes "Zwiększa obronę"
        // with index 1. The Gen list suits phrases such as "50% jego obrony".
        texts.traitStatNames = ["atak", "obronę"];
        texts.traitStatNamesGen = ["ataku", "obrony"];
        texts.traitStatNamesPlu = ["ataki", "obrony"];

        texts.acceptPolicy = "Akceptuję";
        texts.loading = "Ładowanie";
        texts.version = "wer.";
        texts.policyTitle = "Zasady";
        // The link labels are inflected to fit the sentence while the page name stays fixed:
        // Politykę prywatności here and Polityka prywatności in helpBottomLinks both go with
        // privacypolicy.php.
        texts.disclaimer =
            "Ostrevo będzie przetwarzać Twoje dane osobowe. " +
            "Cele i podstawy przetwarzania oraz swoje prawa znajdziesz w dokumencie " +
            $"{Page("gdprinfoclause.php", "Klauzula informacyjna RODO")}.\n\n" +
            $"Zanim przejdziesz dalej, przeczytaj też uważnie naszą {Page("privacypolicy.php", "Politykę prywatności")} " +
            $"oraz {Page("termsofservice.php", "Regulamin")}.";
        // Four separate statements. The + joins the first two literals into one entry; a comma
        // there would make five and shift the rest.
        texts.approvals =
        [
            $"Znam, rozumiem i akceptuję {Page("privacypolicy.php", "Politykę prywatności")} " +
                $"wraz z {Page("gdprinfoclause.php", "Klauzulą informacyjną RODO")}.",
            $"Znam, rozumiem i akceptuję {Page("termsofservice.php", "Regulamin")}.",
            "Oświadczam, że mam ukończone 13 lat.",
            "Chcę, aby reklamy były dopasowane do mnie.",
        ];
        texts.splashScreenLanguageTitle = "Język";
        texts.playerKeyLost = "Nie da się odczytać klucza gracza z tego komputera. Zaczynasz od nowa.";
        texts.createPlayerError = "Nie udało się utworzyć gracza.";
        texts.createPlayerInvalidName = "Nieprawidłowa nazwa gracza.";

        texts.combatLoadingFullTeamError = Red("Potrzebna pełna drużyna!");
        texts.combatLoadingPrepareToCast = "Szykuj zaklęcia!";
        // Carries its own "Rada:", unlike the entries of combatLoadingTips, which leave that word
        // to combatLoadingTipPrefix. Putting the prefix before this text would show it twice.
        texts.combatLoadingLowLevelTip = Red("Rada: Ten wróg ma wyższy poziom niż ty. Poszukaj łatwiejszego.");
        texts.combatLoadingTipPrefix = "Rada:";
        texts.combatLoadingTips =
        [
            "Połącz więcej niż 3 flaszki, a powstanie specjalna.",
            "Łącz specjalne flaszki, aby wywołać potężne efekty.",
            "Sługusy przeciwnika rosną w siłę z każdą zamianą flaszek.",
            "Flaszki dają więcej, gdy masz więcej sługusów ich żywiołu.",
            "Flaszki nic nie dają, gdy nie masz sługusów ich żywiołu.",
            "Wystaw sługusa kluczowego żywiołu, a wzmocnisz go zaklęciem.",
            "Połącz dość flaszek jednego żywiołu, a wzmocnisz jego sługusy.",
            "Wrogie sługusy z cechami poznasz po innym pasku życia.",
            "Pola ataku i obrony wzmacniają wszystkie wystawione sługusy.",
            "Pola życia zwiększają twoje HP za każdego wystawionego sługusa.",
            "Jednorazowej supermocy użyj, zanim wystawisz sługusa.",
        ];
        texts.combatLoadingEditMinions = "Wybierz sługusa, aby zmienić skład!";
        texts.combatLoadingEditTeamDescription = "Zatwierdź lub odrzuć zmiany. Szczegóły: przytrzymaj ikonę.";
        texts.round = "Runda";
        // Six grades from weakest to best. The bonus printed is twice the index, so index 3 reads
        // +6% and index 5 reads +10%. The figures are typed in, not computed, and have to be kept
        // equal to the bonus combat applies.
        texts.symbolEvaluation =
        [
            "Słabo", $"Nieźle\n{Small("+2%")}", $"Dobrze\n{Small("+4%")}", $"Świetnie\n{Small("+6%")}",
            $"Wspaniale!\n{Small("+8%")}", $"Pełna moc!\n{Small("+10%")}",
        ];
        texts.symbolTimesUp = "Koniec czasu";
        texts.symbolPoints = "+{0}";
        texts.fullPower = "Pełna\nmoc!";
        texts.combatResult = ["Porażka!", "Zwycięstwo!"];
        texts.winsChest = "Wygrane";
        texts.playedChest = "Rozegrane";
        texts.levelUpChest = "Poz. w górę";
        texts.tapToContinue = "Kliknij, aby przejść dalej";
        texts.exitCombat = "Dalej";
        texts.skipRiftButton = "Pomiń Wyrwę";
        texts.pickMinion = "Sługusy";
        texts.combatUltimates = "Supermoce";
        texts.spawnProgress = "Gotowość";
        texts.combatNoUltimatesTitle = "Supermoc";
        // The dot after the slot makes a Polish ordinal: 12 gives "od 12. poziomu", from the 12th
        // level. The argument must be a bare number.
        texts.combatBlockedUltimatesDescription = "Supermoc dostępna od {0}. poziomu.";
        texts.combatMissingUltimatesDescription = "Nie masz na sobie nic z supermocą.";
        texts.minionSelectionTips =
        [
            "Wybierz sługusa.", "Wybierz sługusa lub supermoc.", "Wybierz pole.", "Wybierz pole ze sługusem.",
            "Wybierz pole docelowe.",
        ];
        // Names and descriptions share their indexes: 1 is the attack bonus, 2 defence and 3 HP.
        // The descriptions already hold the percent sign, so ten percent is passed as 10.
        texts.combatFieldNames = ["", "Premia do ataku", "Premia do obrony", "Premia do HP", ""];
        texts.combatFieldDescriptions =
        [
            "",
            "Zwiększa atak wszystkich wystawionych sługusów o {0}%.",
            "Zwiększa obronę wszystkich wystawionych sługusów o {0}%.",
            "Zwiększa twoje HP o {0}% za każdego wystawionego sługusa.",
            "",
        ];
        texts.opponentName = "Przeciwnik";
        texts.combatGiveUp = "Naciśnij ponownie, aby się poddać.";
        // Twelve traits, each an inner list with a single text, in the same order as
        // storyOpponentTraitDescriptions. Slot numbers do not follow reading order: the second
        // trait, given atak, 30 and 20, reads "Zwiększa atak o 20%, gdy HP spadnie do 30%". In the
        // texts about rounds {0} is the interval and {1} the amount. The slot after "przeciw
        // sługusom" needs the genitive, such as Ognia.
        texts.opponentTraits =
        [
            ["Zwiększa {0} o {1}%, gdy jest atakowany."],
            ["Zwiększa {0} o {2}%, gdy HP spadnie do {1}%."],
            ["Zmniejsza {0} o {1}% za każdy zniszczony kafelek."],
            ["Zwiększa {0} o {1}% za każdego sługusa wystawionego naprzeciw."],
            ["Obrona jest o {1}% słabsza przeciw sługusom {0}."],
            ["Obrona jest o {1}% silniejsza przeciw sługusom {0}."],
            ["Ataki na ukos nie zadają mu obrażeń."],
            ["Prowokuje wszystkich wrogów."],
            ["Odzyskuje {1}% HP co {0}. rundę."],
            ["Nie otrzymuje obrażeń co {0}. rundę."],
            ["Zabija wszystkie sługusy w linii co {0}. rundę."],
            ["Odbiera losowemu sługusowi {1} HP co {0}. rundę."],
        ];

        texts.itemSlots = ["Napierśnik", "Rękawice", "Pas", "Buty", "Amulet", "Pierścień", "Kryształ"];
        texts.emptyInventoryItemCompare = "Wybierz przedmiot do porównania.";
        texts.emptyEquipmentItemCompare = "Nie masz na sobie nic tego typu.";
        texts.sellItemTitle = "Sprzedaż";
        texts.sellAllTitle = "Sprzedaż przedmiotów";
        // Indexes 0 to 6 follow itemSlots and index 7 covers all items. A new slot has to go
        // before that last entry, or the question would name the wrong kind of item.
        texts.sellAllConfirmation =
        [
            $"Na pewno sprzedać {DarkBlue("wszystkie napierśniki")} z ekwipunku?",
            $"Na pewno sprzedać {DarkBlue("wszystkie rękawice")} z ekwipunku?",
            $"Na pewno sprzedać {DarkBlue("wszystkie pasy")} z ekwipunku?",
            $"Na pewno sprzedać {DarkBlue("wszystkie buty")} z ekwipunku?",
            $"Na pewno sprzedać {DarkBlue("wszystkie amulety")} z ekwipunku?",
            $"Na pewno sprzedać {DarkBlue("wszystkie pierścienie")} z ekwipunku?",
            $"Na pewno sprzedać {DarkBlue("wszystkie kryształy")} z ekwipunku?",
            $"Na pewno sprzedać {DarkBlue("wszystkie przedmioty")} z ekwipunku?",
        ];
        texts.sellItemButtonText = "Sprzedaj";
        texts.sellItemValue = "Wartość";
        texts.setBonusesTooltipTitle = "Premie zestawu";
        // Two Polish plural forms, chosen by the count: 3 gives "3 przedmioty" and 5 gives "5
        // przedmiotów".
        texts.setBonusesTooltipRequirements = ["{0} przedmioty", "{0} przedmiotów"];
        texts.setBonusesTooltipBonusText = ["Żywioły: +{0}%", "HP: +{0}%", "Krytyki: +{0}%"];
        texts.sellButtonText = "Sprzedaj";
        texts.sellAllButtonText = "Wyprzedaj";
        texts.equipButtonText = "Załóż";
        texts.unequipButtonText = "Zdejmij";
        // Five elements in the order of elementName, then health, critical chance and critical
        // damage. The list of descriptions below pairs with indexes 0 to 4 only.
        texts.heroProfileInventoryTooltipTitles =
        [
            "Siła Ognia", "Siła Wiatru", "Siła Błyskawicy", "Siła Ziemi", "Siła Wody", "Punkty życia",
            "Szansa na cios krytyczny", "Obrażenia krytyczne",
        ];
        texts.heroProfileInventoryTooltipDescriptions =
        [
            $"Od niej zależą atak i obrona sługusów {Fire("Ognia")}.",
            $"Od niej zależą atak i obrona sługusów {Wind("Wiatru")}.",
            $"Od niej zależą atak i obrona sługusów {Lightning("Błyskawicy")}.",
            $"Od niej zależą atak i obrona sługusów {Earth("Ziemi")}.",
            $"Od niej zależą atak i obrona sługusów {Water("Wody")}.",
        ];
        texts.heroProfileLevelRequirement = "Poziom";
        // Names and ultimateDescriptions pair by index from 1 to 10; 7, for example, is Przebicie,
        // which pierces defence. Half, a quarter and the one-round length are plain words without
        // slots, so a change to an effect needs a change to its text.
        texts.ultimateNames =
        [
            "", "Odbicie", "Łut szczęścia", "Teleport", "Klon", "Starcie", "Atomówka", "Przebicie", "Przewaga",
            "Tarcza", "Tasowanie",
        ];
        texts.ultimateDescriptions =
        [
            "",
            "Odbija połowę ataku przeciwnika przez 1 rundę.",
            "Atak sługusa jest zawsze krytyczny przez 1 rundę.",
            "Przenosi sługusa na inne pole.",
            "Kopiuje sługusa na inne pole zamiast wystawienia nowego.",
            "Atak sługusa staje się też jego obroną na 1 rundę.",
            "Atakuje wszystkich przeciwników z połową siły przez 1 rundę.",
            "Przebija obronę przeciwnika przez 1 rundę.",
            "Zwiększa atak i obronę sługusa o ćwierć przez 1 rundę.",
            "Zwiększa obronę sługusa o połowę przez 1 rundę.",
            "Tasuje dostępne sługusy przed wystawieniem nowego.",
        ];
        texts.itemBonusNames =
        [
            "", "Premia do XP/PZ", "Premia do drewna", "Premia do kamienia", "Premia do złota", "Premia do energii", "Premia do klejnotów",
        ];
        texts.itemBonusDescriptions =
        [
            "",
            "Zwiększa liczbę XP i PZ zdobywanych po walce.",
            "Zwiększa ilość drewna zdobywanego po walce.",
            "Zwiększa ilość kamienia zdobywanego po walce.",
            "Zwiększa ilość złota zdobywanego po walce.",
            "Zwiększa ilość energii zdobywanej po walce.",
            "Zwiększa liczbę klejnotów zdobywanych po walce.",
        ];

        texts.heroProfileGemsCost = "Koszt:";
        texts.heroProfileGemsConfirmationInsertGemTitle = "Osadź klejnot";
        texts.heroProfileGemsConfirmationRemoveGemTitle = "Wyjmij klejnot";
        texts.heroProfileGemsConfirmationUpgradeGemTitle = "Ulepsz klejnot";
        // Begins in lower case because it reads on from the title: "Osadź klejnot", then "dla
        // wybranego żywiołu:". The remove and upgrade descriptions are sentences of their own.
        texts.heroProfileGemsConfirmationInsertGemDescription = "dla wybranego żywiołu:";
        texts.heroProfileGemsConfirmationRemoveGemDescription = "Wybierz klejnot do wyjęcia:";
        texts.heroProfileGemsConfirmationUpgradeGemDescription = "Stwórz klejnot lepszej jakości:";
        texts.heroProfileGemsLevelDescription = "Wzmacnia żywioł o {0}%";
        texts.heroProfileGemsUpgradeButton = "Ulepsz";
        texts.gemsPanelBlocked = "Zbuduj Kopalnię Klejnotów,\naby odblokować ten panel.\nWymagany {0}. poziom Ratusza.";
        texts.heroProfileGemsUpgradeButtonText = "Ulepsz";
        texts.heroProfileGemsRemoveButtonText = "Wyjmij";
        texts.heroProfileGemsInsertButtonText = "Osadź";
        texts.heroProfileGemsCancelButtonText = "Anuluj";
        texts.heroProfileGemsPickAGem = "Wybierz klejnot!";
        texts.heroProfileGemsPickAnItem = "Wybierz przedmiot!";

        texts.heroProfileMinionsDescription =
        [
            "Oto twoje sługusy. Wybierz jednego, aby go poznać, ulepszyć lub awansować.",
            "Drużynę tworzy 5 pierwszych sługusów. Kliknij, aby je zamienić.",
        ];
        texts.heroProfileMinionsEditTeamButtonText = "Zmień skład";
        texts.heroProfileMinionsApplyTeamButtonText = "Zatwierdź";
        texts.heroProfileMinionsDiscardTeamButtonText = "Odrzuć";
        texts.heroProfileMinionsTeamMember = "W drużynie";
        texts.heroProfileMinionsExhausted = "Wyczerpany";
        texts.heroProfileMinionsPower = "MOC";
        texts.heroProfileMinionsRequiredResources = "Wymagane surowce";
        texts.heroProfileMinionsLevelUp = "Ulepsz";
        texts.heroProfileMinionsAscend = "Awansuj";
        // The trailing space separates the prefix from the value placed after it.
        texts.heroProfileMinionsMaxPrefix = "Maks.: ";
        texts.heroProfileMinionsMaxLevel = "MAKS.";
        texts.heroProfileMinionsLevelUpTitle = "Ulepszenie";
        texts.heroProfileMinionsChooseMinions = "Wybierz sługusy";
        texts.heroProfileMinionsAscendTitle = "Awans";
        texts.heroProfileMinionsMaxLevelRequired = "Wymagany maks. poziom";
        texts.heroProfileMinionsConfirmEditTeamTitle = "Zmiany w składzie";
        texts.heroProfileMinionsConfirmEditTeamMainText = "Zatwierdź lub odrzuć zmiany, zanim zamkniesz ten panel.";
    }
}
