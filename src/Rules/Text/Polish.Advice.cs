/*
 * Writes the Polish wording of the advisor's hints about the settlement, items, minions, regions,
 * Rifts and combat, and of the gadabout and guide messages, straight into the LanguageManager that
 * it is handed. It returns nothing and keeps no state. LanguageManager.Fill empties the text
 * fields, runs the language's init and then throws if a text field is still empty, so these
 * assignments have to happen within that init step. The TextTags helpers mark up single words,
 * while numbers and names that are only known during play stay in the text as numbered
 * placeholders.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    /// <summary>
    /// The assignments don't read one another, so their order is free, but the order inside a list
    /// is not: a text is picked by its index, and an item inserted in the middle shifts all that
    /// follow. Placeholders stand in plain literals inside the holes, as in White("{0}%"), so
    /// interpolation leaves {0} in the result for a later string.Format. Moved into the
    /// interpolated text itself, it would have to be written {{0}}, or the compiler would put the
    /// number 0 there.
    /// </summary>
    static void FillAdvice(LanguageManager texts)
    {
        // Items go by building: 0 to 3 gold mine, 4 and 5 laboratory, 6 and 7 war room, 8 and 9
        // gem mine, 10 to 13 city hall, 14 market. Items 0 and 1 open with the same sentence, but
        // 0 asks for a click on the building site and 1 only points to the settlement.
        texts.inGameAdvicesBuilding =
        [
            $"Świetnie, pora zacząć zbierać {Gold("Złoto")}.\n" +
                $"Kliknij plac budowy i zbuduj {White("Kopalnię Złota")}.",
            $"Świetnie, pora zacząć zbierać {Gold("Złoto")}.\nSzczegóły znajdziesz w swojej osadzie.",
            $"Tutaj stanie twoja {White("Kopalnia Złota")}.\n" +
                "Podobno pieniądze nie śmierdzą, ale mój nos ma inne zdanie.",
            $"{Gold("Złoto")} przyda się na rozbudowę osady i potężne przedmioty.",
            $"Pora na odrobinę {White("nauki")} w osadzie. Co może pójść nie tak?",
            $"Laboratorium napełnia {White("flaszki energii")}. " +
                $"Jedna wystarczy, by rzucić zaklęcie z {White("pełną mocą")}, i to bez rysowania.",
            $"Zwycięstwa trzeba planować, a do tego potrzebny jest duży stół.\nMoże pora na {White("Sztab")}?",
            $"Sztab da ci więcej {White("Punktów Zwycięstwa")} i więcej {White("czasu")}, żeby je zebrać.",
            $"Ziemia aż się tu skrzy, i to wcale nie od złota.\nWymarzone miejsce na {White("Kopalnię Klejnotów")}!",
            $"{White("Klejnoty")} trafiają do gniazd w przedmiotach i dodają im {White("mocy")}.",
            $"Twoja osada pęka w szwach.\nPora {White("rozbudować")} Ratusz!",
            $"Jest list z osady: {White("Ratusz")} zrobił się za mały!\nChodźmy to zobaczyć.",
            $"No i jest. Na planach {White("Ratusz")} wyglądał na dużo większy.",
            $"Większy Ratusz to {White("nowe budynki")}, lepsze stare i więcej {White("robotników")}.",
            $"{White("Targ")} otwarty! Za dużo {Stone("Kamienia")}, a za mało {Wood("Drewna")}?\n" +
                "Tam wymienią ci wszystko.",
        ];
        // Items 2 to 4 are alternatives: no item worn, a socket made because none was free, and
        // all sockets taken. {0} of item 5: boost of one element in percent. Items 8 to 12 follow
        // the element constants of LanguageManager, so the text for an element is at 8 + element:
        // Earth is 3, which gives item 11. The element names there are in the accusative, as
        // "Kliknij" demands.
        texts.inGameAdvicesGem =
        [
            $"Twój pierwszy {White("klejnot")}! Szkoda trzymać go w szufladzie.",
            $"Tędy, wystarczy iść za {White("blaskiem")}.",
            $"Klejnot musi na czymś błyszczeć, a ty nie nosisz {White("przedmiotów")}.\n" +
                $"Najpierw coś {White("załóż")}, klejnot poczeka.",
            $"Żaden przedmiot nie miał wolnego {White("gniazda")}, więc jedno zrobiłem.\nNie pytaj jak.",
            $"Wszystkie {White("gniazda")} są zajęte. Zachowaj klejnot na następny przedmiot!",
            $"Ten {White("klejnot")} wzmocni jeden {White("żywioł")} przedmiotu o {White("{0}%")}.\n" +
                $"Kliknij {White("klejnot")}, aby go użyć.",
            $"{White("Osadź")} go! Spokojnie, da się go potem wyjąć.",
            $"Ten {White("przedmiot")} ma wolne gniazdo. Są dla siebie stworzone.",
            $"Zwykle najlepiej {White("wzmocnić")} któryś z {White("kluczowych żywiołów")}.\n" +
                $"Kliknij {Fire("Ogień")}, aby przejść dalej.",
            $"Zwykle najlepiej {White("wzmocnić")} któryś z {White("kluczowych żywiołów")}.\n" +
                $"Kliknij {Wind("Wiatr")}, aby przejść dalej.",
            $"Zwykle najlepiej {White("wzmocnić")} któryś z {White("kluczowych żywiołów")}.\n" +
                $"Kliknij {Lightning("Błyskawicę")}, aby przejść dalej.",
            $"Zwykle najlepiej {White("wzmocnić")} któryś z {White("kluczowych żywiołów")}.\n" +
                $"Kliknij {Earth("Ziemię")}, aby przejść dalej.",
            $"Zwykle najlepiej {White("wzmocnić")} któryś z {White("kluczowych żywiołów")}.\n" +
                $"Kliknij {Water("Wodę")}, aby przejść dalej.",
            $"Pasuje jak ulał! Poczują to wszystkie sługusy tego {White("żywiołu")}.",
            $"A przy okazji: {White("trzy")} klejnoty tego samego poziomu dają jeden {White("lepszy")}.",
        ];
        // One continuous talk: item 4 announces two bonuses and shows the first, and "nimi" in
        // item 5 refers back to both.
        texts.inGameAdvicesAmulet =
        [
            $"{White("Amulet")}! Podobno przynosi szczęście, a to jeszcze nie wszystko.",
            $"Jest! Żadnych {White("klątw")}, osobiście sprawdzałem.",
            $"{White("Załóż")} go i zobaczmy, co potrafi.",
            $"Ten twój {White("amulet")} to coś więcej niż ładna błyskotka.",
            $"Kryją się w nim dwie {White("premie")}. Zobacz pierwszą!",
            $"Dzięki nim z każdej walki przyniesiesz więcej {White("nagród")}.",
        ];
        texts.inGameAdvicesVpBonusWheel =
        [
            $"{White("Darmowy obrót")} czeka, a koło się nudzi.",
            $"{White("Zakręć")} z uczuciem!",
        ];
        // The 5 days and the five battles are written out in the text, not filled in, so a change
        // to those rules has to be repeated here.
        texts.inGameAdvicesWarSummary =
        [
            $"Kurz opadł, {White("bitwa")} skończona.\nZobaczmy, co ci przyniosła!",
            $"Dobra {White("Ranga Regionów")} daje ci robotników na {White("5 dni")}.\n" +
                "Potem trzeba ich oczarować od nowa.",
            $"O {White("nagrodach wojennych")} decyduje każda z {White("pięciu bitew")}.\n" +
                "Nie prześpij więc następnej!",
        ];
        texts.inGameAdvicesUnlockPvpDifficulty =
        [
            $"Już ziewasz? To pora na poziom {White("średni")}.",
            $"Tutejsi bohaterowie biją mocniej, ale i {White("nagrody")} są lepsze.",
        ];
        texts.inGameAdvicesSummonMinion =
        [
            $"Masz kieszenie pełne {White("żetonów przywołania")}!\nSklep chętnie je przyjmie.",
            $"Co najmniej {White("trzy gwiazdki")}, zwrotów nie przyjmują. Kto to będzie?",
        ];
        // Items 3 to 5 follow the steps of a swap: choose who leaves the team, choose the
        // replacement, confirm. The team size of five in item 2 is fixed wording.
        texts.inGameAdvicesReceiveMinion =
        [
            $"Masz nowego {White("sługusa")}! Chodźmy się przywitać.",
            $"Tu mieszkają wszystkie twoje {White("sługusy")}. Wyciem się nie przejmuj.",
            $"W drużynie jest miejsce dla {White("pięciu")}. Może mała zmiana składu?",
            $"Najpierw wybierz, kto dostanie {White("wolne")}.",
            $"A oto i {White("zmiennik")}, świeży i pełen zapału.",
            $"Dobry wybór! {White("Zatwierdź")}, zanim zaczną się kłócić.",
        ];
        texts.inGameAdvicesRecruitMinion =
        [
            $"Jest więcej chętnych, by dołączyć do twoich {White("sługusów")}.\nPoszukajmy ich w regionach!",
            $"{White("Rekruci")} zbierają się tutaj. Na równą kolejkę nie licz.",
            $"{White("Werbunek")} trochę trwa, ale idzie też pod twoją nieobecność.\n" +
                $"Nie zostawiaj więc {White("pustego")} obozu!",
        ];
        // A single string, not a list: GetText returns such a text only without an index and
        // throws even for index 0.
        texts.inGameAdvicesEnemyTrait = $"Jeden z nich ma asa w rękawie. Sprawdź jego {White("cechę")}!";
        // Item 0 explains the shield field, which improves defence, and item 1 the heart field,
        // which restores HP.
        texts.inGameAdvicesBonusFields =
        [
            $"Widzisz {White("tarczę")} na polu? Wystaw tam sługusa, a wszystkie zyskają lepszą {White("obronę")}.",
            $"To {White("serce")} to nie list miłosny. Wystaw tam sługusa, a odzyskasz trochę {White("HP")}.",
        ];
        texts.inGameAdvicesEnergy =
            "Nie chce ci się rysować? " +
            $"{White("Flaszka energii")} rzuci zaklęcie za ciebie, i to zawsze z {White("pełną mocą")}.";
        texts.inGameAdvicesUltimate =
            $"Twoja {White("supermoc")} nie może się doczekać występu!\n" +
            $"Działa tylko {White("raz")} w walce, więc wybierz dobrą chwilę.";
        texts.inGameAdvicesRifts =
        [
            $"{White("Portal")} stoi otworem! Ani trochę cię to nie ciekawi?",
            $"Za nim są {White("Wyrwy")}. Patrz pod nogi!",
            $"Każda {White("Wyrwa")} to osobna kraina z {White("portalem")} na końcu.\n" +
                "Przejdź przez niego, a trafisz do następnej.",
            $"Wrogowie są tu mniej więcej tak {White("silni")} jak ty.\nMierzyłem ich. Z bezpiecznej odległości.",
            $"Walka w Wyrwie wyczerpuje sługusy. Szukaj {White("fontann")}:\njeden łyk czyni cuda.",
            $"Za trudno? Wyrwę zawsze możesz {White("pominąć")}.\n" +
                $"Ale najlepsze {White("nagrody")} czekają na jej końcu.",
        ];
        // {0} means something else in each item: the Fitness Points a minion enters with in item
        // 0, the percentage of attack lost for one point in item 1. Item 0 also introduces the
        // abbreviation PF that item 1 relies on.
        texts.inGameAdvicesFitness =
        [
            $"Każdy sługus wchodzi do Wyrwy z {White("{0} Punktami Formy")} (PF).\n" +
                $"Od {White("HP")}, które zostanie ci po walce, zależy, " +
                $"{White("ile")} sługusów straci {White("PF")}.",
            $"Utrata {White("1 PF")} osłabia atak sługusa o {White("{0}%")} (tylko w tej Wyrwie).\n" +
                $"Bez {White("PF")} jest {White("wyczerpany")} i nie może już w niej walczyć.",
        ];
        // The address is passed twice, so the link shows the same address that it opens, and both
        // follow Links.Community. The colour is given here, so changes to LinkColor or
        // LinkOnDarkColor don't reach this link.
        texts.inGameAdvicesBlockGame =
            $"To na razie wszystko! Dzięki za grę w {White("Quenmara Early Access")}!\n" +
            $"Podziel się opinią na naszym Discordzie: {Link(Links.Community, Links.Community, "#599ed6")}";

        texts.gadaboutAdButtonText = "Podwój";
        texts.gadaboutSkipButtonText = "Pomiń";
        // {0}: Victory Points gained while the player was away. The verb "podwój" is the one on
        // the ad button.
        texts.gadaboutVpOffer =
            $"Pod twoją nieobecność przybyło {White("{0} Punktów Zwycięstwa")}.\n" +
            $"Obejrzyj film i {White("podwój")} je od razu!";
        texts.gadaboutVpSummary =
            $"Gratulacje, dostajesz {White("{0} Punktów Zwycięstwa")}!\n" +
            $"Zbieraj {White("Punkty Zwycięstwa")} i wspinaj się na szczyty rankingów.";
        texts.guideLostCombat =
            "Każdemu zdarza się przegrać. Ja przegrałem kiedyś z własnym kompasem!\n" +
            $"Pomogą lepsze {White("przedmioty")} i silniejsze {White("sługusy")}.";
        texts.guideNoRecruitment =
            $"W obozie cisza jak makiem zasiał: {White("werbunek")} stoi.\n" +
            $"Nowe {White("sługusy")} zawsze się przydadzą!";
        // {0}: region; {1}: time left. The word "region" before the name takes the case ending, so
        // the name can stay in its basic form.
        texts.guideEndOfBattle =
            $"Dzisiejsza bitwa o region {White("{0}")} kończy się za {White("{1}")}. " +
            $"Zbieraj {White("Punkty Zwycięstwa")} i staczaj jak najwięcej pojedynków {White("PvP")}, " +
            $"by poprawić swoją {White("rangę")}.";
        // {0}: name of the full storage, which must be masculine, since "pełny" and "go" agree
        // with it. The items are cases by what stands in the way of an upgrade: 0 nothing, 1 a
        // larger city hall, 2 a new level first and then the city hall.
        texts.guideFullStorage =
        [
            $"{White("{0}")} jest {White("pełny")}. {White("Rozbuduj")} go, żeby pomieścił więcej.",
            $"{White("{0}")} jest {White("pełny")}. " +
                $"Trzeba go {White("rozbudować")}, ale najpierw potrzebny jest większy {White("Ratusz")}.",
            $"{White("{0}")} jest {White("pełny")}. " +
                $"Żeby go {White("rozbudować")}, najpierw {White("zdobądź nowy poziom")}, " +
                $"a potem rozbuduj {White("Ratusz")}.",
        ];
    }
}
