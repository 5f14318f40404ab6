/*
 * Loads the Polish lines of the tutorial guide into the LanguageManager it is given, one list per
 * stage, from the intro through two fights, building, outfits, regions and a duel to the first
 * gate. Later lines often answer earlier ones, so moving or removing an entry upsets both the
 * indexes and the conversation. FillTutorial only assigns and needs no other Fill method to run
 * first. Key words are coloured at once through helpers such as White, while {0} stays in the text
 * for a value supplied later.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillTutorial(LanguageManager texts)
    {
        // Has its own line break, unlike tapToContinue with the same words, so the two are edited
        // separately.
        texts.tutorialTapToContinue = "Kliknij, aby\nprzejść dalej";
        // The percent sign belongs to the text: passing 40 gives "Postęp samouczka: 40%".
        texts.tutorialProgress = "Postęp samouczka: {0}%";
        // Index 7 addresses the player through {0}; the literal is an argument of White, so the
        // interpolation leaves it as a slot. The last line presents the Ancient Tablet that index
        // 4 only promises, so it belongs to a later moment than its neighbours.
        texts.tutorialIntro =
        [
            $"Ahoj! To ja rysuję {White("mapy")} naszej wyprawy.\nUsiądź wygodnie, bo to niezła historia.",
            $"Stare pieśni mówią o {White("Quenmarze")}, spokojnej krainie w chmurach.\n" +
                $"{White("Trzy ludy")} zapomniały o waśniach i popłynęły jej szukać.",
            $"Czterdziestej nocy {White("sztorm")} wyrzucił nas na tę {White("wyspę")}.\n" +
                "Nie było jej na żadnej z moich map. Trochę wstyd.",
            $"Tej wyspy pilnują {White("strażnicy")}, a ci nie przepadają za gośćmi.\n" +
                "Są wielcy, są nadąsani i chcą się nas pozbyć.",
            $"Za {White("pięcioma bramami")} stoi {White("Starożytna Tablica")}. Ona zna drogę!\n" +
                "Trzeba tylko kogoś odważnego, kto pójdzie ją przeczytać.",
            $"O, jesteś! Właśnie tak wyobrażałem sobie {White("postać z pieśni")}.\n" +
                "No, mniej więcej. Niech no ci się przyjrzę.",
            $"{White("Rasa")} decyduje o tym, które {White("żywioły")} najlepiej cię słuchają.\n" +
                "Fryzurę zostawiam tobie.",
            $"Świetnie, wszystko gotowe, {White("{0}")}.\nNie traćmy czasu, przygoda czeka!",
            $"Oto i ona, {White("Starożytna Tablica")}! Kawał drogi, przyznaję.\n" +
                "Ale o krótkich spacerach nikt nie układa pieśni.",
        ];
        // Seventeen lines that assume a fixed board and team: three Fire flasks first, then three
        // Earth, a first minion with weak defence and strong attack, and the best defender in the
        // middle lane. A change to that fight means rewriting them. Index 10 recalls the open door
        // named at index 9. The slots at indexes 6 and 13 take a minion's name as the subject of
        // the sentence, so the uninflected name fits. The cost of 1 HP a round is typed in.
        texts.tutorialFirstCombat =
        [
            $"Widzisz, kto stoi na drodze? To jeden ze {White("strażników")}.\nPodejdź się przywitać!",
            $"Chyba nie jest w nastroju do rozmowy.\nW takim razie {White("walcz")}!",
            $"Spokojnie, nie pobrudzisz sobie rąk.\nOd walki są {White("sługusy")}, ty tylko wzywasz je na pole.",
            $"Każda połączona {White("flaszka")} napełnia pasek nad planszą.\n" +
                $"Gdy będzie pełny, możesz {White("wystawić")} sługusa.",
            $"Na początek {White("połącz")} 3 flaszki {Fire("Ognia")}.",
            $"Teraz 3 flaszki {Earth("Ziemi")}, a potem łącz dalej, aż pasek będzie {White("pełny")}.\n" +
                "Jak ci się zejdzie, udam, że nie patrzę.",
            $"Na pole rusza {White("{0}")}.\n" +
                $"{White("Obronę")} ma najsłabszą, ale w {White("ataku")} jest całkiem groźny.",
            $"Teraz wskaż mu {White("pole")}.\nRzuci się na wroga, którego ma {White("na wprost")}.",
            "Twoje sługusy biją pierwsze. " +
                $"Potem wrogowie oddają, prosto wzdłuż swoich {White("linii")} i prosto w {White("ciebie")}.",
            $"Sługus na ich drodze osłabia ciosy swoją {White("obroną")}.\n{White("Pusta")} linia to otwarte drzwi.",
            "Pamiętasz otwarte drzwi? Ten jegomość może ich przypilnować.\n" +
                $"Z całej trójki ma najlepszą {White("obronę")}.",
            $"Postaw go w {White("środkowej")} linii. Lubi być w centrum uwagi.",
            $"Walka męczy: każda runda kosztuje sługusa 1 {White("HP")}.\n" +
                $"Bez HP schodzi z pola, więc wystawiaj {White("nowe")}!",
            $"Przeciwników wykończy {White("{0}")}.",
            $"Jedna {White("linia")} wciąż jest wolna. Chyba wiesz, co robić.",
            $"Brawo, wygrana!\nPatrz, oprócz doświadczenia dostajesz też trochę {Stone("Kamienia")}.",
            $"Ten {Stone("Kamień")} jest za ciężki, żeby go nosić cały dzień.\n" +
                $"Zanieśmy go do twojej {White("osady")}!",
        ];
        // Follows from the Stone won at the end of tutorialFirstCombat: it pays for the sawmill,
        // whose Wood is then promised for the quarry. Index 2 tells the player there is enough
        // Stone, so the fight's reward has to cover the building's cost.
        texts.tutorialCitySawmill =
        [
            $"Witaj w swojej {White("osadzie")}!\nTrochę tu jak na budowie, ale za to jaki widok!",
            $"Budynki stawiasz i rozbudowujesz za trzy główne {White("surowce")}:\n" +
                $"{Wood("Drewno")}, {Stone("Kamień")} i {Gold("Złoto")}.",
            $"Masz dość {Stone("Kamienia")}, by zbudować {White("Tartak")}.\n" +
                "Kliknij plac budowy i obejrzyj szczegóły.",
            $"Robotnicy już zakasali rękawy.\nCzekają na jedno słowo: {White("zbuduj")}!",
            $"Świetnie, {White("Tartak")} stoi, a robotnicy już w nim pracują.\n" +
                $"{Wood("Drewno")} przyda się później na {White("Kamieniołom")}.",
        ];
        // Here the lines depend on each other as steps: a fifth Earth flask in the row makes the
        // colour bomb, swapping it with a Water flask clears all Water flasks, and that empowers
        // the minion named at index 8. The slots at indexes 8, 10, 13 and 15 take uninflected
        // names; at index 15 the masculine "wzmocniony" shares the highlight with the name, so it
        // suits only a masculine one. The limit of 4 rounds is typed in.
        texts.tutorialSecondCombat =
        [
            $"Robotnicy mówią, że poradzą sobie bez nas. Już drugi raz.\nWracamy do {White("przygody")}?",
            $"To dopiero {White("Wstęp")}. Najlepsze jeszcze przed nami!",
            $"Coś tam błyszczy: {White("Kryształ Mocy")}!\nSzybko, zanim ktoś inny go zgarnie.",
            $"Kolejny {White("strażnik")} na drodze. Pukamy?",
            $"Za {White("Kryształ Mocy")} dorzuci {White("dodatkową nagrodę")}.\n" +
                "Płacisz tylko, jeśli wygrasz, więc śmiało!",
            $"Umowa stoi! A teraz {White("walcz")}!",
            $"{White("Pięć")} w rzędzie daje coś wyjątkowego.\nBrakuje tylko tej flaszki {Earth("Ziemi")}!",
            $"Brawo! Masz {White("kolorową bombę")}.\n" +
                $"{White("Zamień")} ją z flaszką {Water("Wody")}, a znikną wszystkie flaszki {Water("Wody")}.",
            $"Znikło tyle flaszek {Water("Wody")}, że {White("{0}")} jest teraz {White("wzmocniony")}.\n" +
                "Pora go wystawić!",
            $"Na sam {White("przód")}! Stamtąd na pewno trafi.",
            $"Patrz, ten sługus {White("przebija")} {White("obronę")} przeciwnika.\n" +
                $"Ale uwaga: {White("{0}")} zostanie z tobą tylko na {White("4 rundy")}.",
            $"W tej {White("linii")} przyda się trochę światła, a on ma latarnię.",
            $"Patrz, kto wrócił, i to z młotem!\n{White("Kujmy")} żelazo, póki gorące.",
            $"Do środkowej linii rusza {White("{0}")}.",
            $"Ten dopinguje całą swoją {White("linię")}, a reszta od razu {White("atakuje")} trochę mocniej.",
            $"Wystaw go pośrodku: {White("wzmocniony {0}")} pokona wszystkich przeciwników naraz.",
            $"Co za finał! A teraz to, co w walce najlepsze: {White("nagrody")}.",
        ];
        // Two errands in a row: putting on the breastplate from the chest, then choosing, buying
        // and wearing an outfit, with index 3 as the bridge. Index 9 points to the Wood in the
        // settlement, which is where tutorialCityQuarry begins.
        texts.tutorialAfterSecondCombat =
        [
            $"{White("Napierśnik")} ma chronić pierś, a nie dno skrzyni.\nChodźmy go przymierzyć!",
            $"Jest! O {White("poprzedniego właściciela")} lepiej nie pytaj.",
            $"Dokładnie twój rozmiar, co za zbieg okoliczności. {White("Załóż")} go!",
            $"Od razu bezpieczniej! A teraz pomówmy o twoim {White("wyglądzie")}.",
            $"Pieśni zawsze wspominają, w czym bohater ruszył do boju.\nPora wybrać {White("strój")}!",
            $"{White("Strój")} to nie tylko ozdoba: wzmacnia też twoje {White("żywioły")}.",
            $"Na ten wystarczy ci {White("żetonów strojów")}. Zaszalej!",
            $"No już, {White("załóż")} go. Odwrócę się.",
            $"Wspaniale! Gdyby {White("strażnicy")} mieli gust, poddaliby się od razu.",
            $"W twojej {White("osadzie")} powinno już czekać trochę {Wood("Drewna")}.",
        ];
        // Index 3 says the magic word is already known, which holds only once tutorialCitySawmill
        // has taught "zbuduj". The 2 hours of production are typed in and have to match the
        // sawmill's figure. The last line leads on to tutorialRegions.
        texts.tutorialCityQuarry =
        [
            $"Patrz, w {White("Tartaku")} czeka na ciebie {Wood("Drewno")}.",
            $"Świetnie! Pamiętaj, że produkcja {Wood("Drewna")} potrwa tylko {White("2 godziny")}.\n" +
                "Zaglądaj tu więc i zbieraj je regularnie!",
            $"Masz już dość {Wood("Drewna")}, by zbudować {White("Kamieniołom")}.\n" +
                "Kliknij plac budowy i obejrzyj szczegóły.",
            $"Magiczne słowo już znasz: {White("zbuduj")}!",
            $"Super, robotnicy ruszyli do pracy w {White("Kamieniołomie")}.\n" +
                $"Z {Wood("Drewna")} i {Stone("Kamienia")} zbudujesz wkrótce {White("Kopalnię Złota")}.",
            $"Więcej robotników to więcej {Wood("Drewna")} i {Stone("Kamienia")}.\n" +
                $"Podbij {White("regiony wyspy")}, a ich {White("mieszkańcy")} ruszą ci z pomocą.",
        ];
        // Thirty-one lines, from the island map through the wheel and a duel to the rankings. Some
        // are alternatives, not a sequence: index 21 praises a well-drawn symbol, 22 and 23 ask
        // for another try, and 24 consoles once the spell is lost. At index 21 {0} is the bare
        // bonus, so 6 reads "o 6%", the figure symbolEvaluation prints at its index 3. The wheel's
        // 4 times, the 3 hours between free spins and the hourly ticket are typed in, so changing
        // those rules means changing these lines.
        texts.tutorialRegions =
        [
            $"Oto cała {White("wyspa")} na jednej mapie. Mojej roboty!\n" +
                $"{White("Pięć regionów")} nie może się ciebie doczekać.",
            $"Codziennie o jeden z nich toczy się {White("bitwa")}.\n" +
                $"Zbieraj {White("Punkty Zwycięstwa")}, a jego mieszkańcy cię poprą.",
            $"Trochę {White("Punktów Zwycięstwa")} już na ciebie czeka. Częstuj się!",
            $"Przybywa ich przez kilka {White("godzin")}, nawet kiedy śpisz.\n" +
                $"Potem ktoś musi je {White("zebrać")}. Zgadnij kto.",
            $"Po bitwie punkty dają ci {White("Rangę Regionów")}.\n" +
                $"Im jest wyższa, tym więcej {White("robotników")} do ciebie dołączy.",
            $"Pięć bitew to jedna {White("wojna")}, a każda wojna kończy się {White("nagrodami")}.\n" +
                "Potem podajemy sobie ręce i zaczynamy od nowa.",
            $"Chcesz szybciej zdobywać {White("Punkty Zwycięstwa")}? Znam pewną sztuczkę.",
            $"To {White("koło")} przyspiesza ich przyrost nawet {White("4 razy")}.\n" +
                "Kiedyś było kołem sterowym, ale ani słowa kapitanowi.",
            $"{White("Zakręć")}! Trzymam kciuki. I ogon.",
            $"Ładnie! Co {White("3 godziny")} czeka na ciebie kolejny {White("darmowy obrót")}.",
            $"Dość {White("hazardu")} na dziś. Na resztę trzeba zapracować!",
            $"Nic nie daje tylu {White("Punktów Zwycięstwa")} co dobra walka.",
            $"Fabuła poczeka. Pora na {White("pojedynek")}!",
            $"Tu spotykasz {White("innych bohaterów")}. Też mają sługusy i nie zawahają się ich użyć.",
            $"Każdy pojedynek kosztuje {White("bilet")}, a nowy dostajesz {White("co godzinę")}.\n" +
                "Nie ma więc co oszczędzać.",
            $"Twój przeciwnik rozgrzewa się już od godziny. {White("Walcz")}!",
            $"Uwaga, ta trójka ma {White("tarcze")}. Zatrzymują ciosy i odnawiają się {White("co rundę")}.",
            $"Ale widzisz te {White("oznaczone kafelki")} na planszy?\n" +
                $"Zniszcz wszystkie, a tarcze znikną {White("na dobre")}.",
            $"Zacznij tutaj: zniszczysz kafelek i uwolnisz {White("uwięzioną")} flaszkę.\n" +
                "Dwie pieczenie przy jednym ogniu!",
            $"Ten sługus należy do twojego {White("kluczowego żywiołu")}.\nWystaw go, a rzucisz {White("zaklęcie")}!",
            $"Odrysuj {White("symbol")} w kręgu, byle szybko.\nZegar rusza przy {White("pierwszej kresce")}.",
            $"Ładnie! To {White("wzmocni")} atak twojego sługusa o {White("{0}%")}.",
            $"Wygląda jak sztuka nowoczesna. Trzymaj się {White("linii")} i spróbuj jeszcze raz!",
            $"Spokojnie, moja pierwsza mapa wyglądała tak samo.\nMasz jeszcze {White("jedną próbę")}!",
            $"Zaklęcie się rozwiało, ale sługus i tak {White("walczy")}.\nNastępnym razem się uda!",
            $"Wygrana czy przegrana, po pojedynku ludzie {White("gadają")}.\nPosłuchajmy, co mówią o tobie.",
            $"Czy to już sława? Zapytajmy {White("ranking")}.",
            $"To dzisiejsza bitwa. A kto wygrywa całą {White("wojnę")}?",
            $"A teraz ranking {White("globalny")}. Ten jest dla wytrwałych.",
            $"Im wyższa {White("Ranga Globalna")}, tym lepsze {White("sługusy")} zwerbujesz.",
            $"Twoje imię ładnie by tam wyglądało. Ale {White("samo")} się tam nie wdrapie!",
        ];
        // Index 4 takes the hourly amount of vigour in {0}. The noun after it is fixed as
        // "jednostek", the form that goes with counts such as 5 or 10, whereas 3 would call for
        // "jednostki". The last line is for a lost fight, so it does not simply follow index 6.
        texts.tutorialSpecialStoryCombat =
        [
            $"Tyle już umiesz, a strażnicy nie mają o tym pojęcia.\nWracajmy do {White("fabuły")}!",
            $"Dość pojedynków. Nasza {White("fabuła")} robi się zazdrosna.",
            $"Na czym to stanęło? Ach tak, na {White("Wstępie")}.",
            $"Ten {White("strażnik")} pilnuje bramy. Dajmy mu dzień wolnego!",
            $"Pamiętaj, że do walki potrzebujesz {White("wigoru")}.\n" +
                $"Co godzinę dostajesz {White("{0}")} jednostek, a więcej dają pojedynki PvP.",
            $"Dość teorii. {White("Walcz")}!",
            $"Ta walka jest tylko {White("twoja")}, ja nie powiem ani słowa.\nAni jednego. No dobrze, od teraz.",
            $"Auć! Nawet najlepszym zdarza się wywrócić.\nOtrzep się i {White("spróbuj jeszcze raz")}!",
        ];
        // The order carries the scene: push the gate, find it locked, then go looking for the key.
        // The red key matches index 0 of storyKeyNeeded and of storyProgressBarTitles, so the gate
        // met here has to be the red one.
        texts.tutorialStoryGrandFinale =
        [
            $"Pierwsza z {White("pięciu bram")}! No dalej, popchnij ją.",
            $"O nie, {White("zamknięta")}. " +
                $"Musimy poszukać {Fire("czerwonego")} {White("klucza")}, który otwiera tę {White("bramę")}.",
            $"{White("Klucze")} gdzieś tam są, a od teraz drogę wybierasz ty.\nWpadnę, gdy będą nowiny. Powodzenia!",
        ];
    }
}
