/*
 * Keeps the announcements as a fixed array, written oldest first. In turns them round so that the
 * game gets the newest at the top, while LastId reads the id of the final entry. Both rest on the
 * order of the array, so a new entry belongs at its end.
 */
namespace Quenmara.Server;

/// <summary>What is new in the game, in both languages.</summary>
public static class News
{
    sealed record Entry(uint Id, DateTime Date, (string Title, string Text) English, (string Title, string Text) Polish);

    static readonly Entry[] Entries =
    [
        new(1, new DateTime(2026, 12, 1, 16, 0, 0, DateTimeKind.Utc),
            ("Welcome to Quenmara!",
             "Five regions, one war, and a city that works while you sleep. Match flasks, let your minions charge, and draw a spell when it counts."),
            ("Witaj w Quenmarze!",
             "Pięć regionów, jedna wojna i osada, która pracuje, gdy śpisz. Łącz flaszki, wystawiaj sługusy, a kiedy trzeba, narysuj zaklęcie.")),
        new(2, new DateTime(2026, 12, 8, 16, 0, 0, DateTimeKind.Utc),
            ("How a war is won",
             "Each day one region is fought for, from 16:00 UTC to the next. Collect Victory Points there, and your rank brings workers to your city."),
            ("Jak wygrać wojnę",
             "Każdego dnia toczy się walka o jeden region, od 16:00 UTC do następnego dnia. Zbieraj tam Punkty Zwycięstwa, a twoja ranga sprowadzi robotników do osady.")),
    ];

    /// <summary>
    /// At least one entry has to stay, since an empty array would throw here.
    /// </summary>
    public static uint LastId => Entries[^1].Id;

    public static List<GetNewsResponse.NewsEntry> In(string language) => [.. Entries.Reverse().Select(entry =>
    {
        // Only the exact text "pl" brings Polish; an empty or unknown language gets English.
        var (title, text) = language == "pl" ? entry.Polish : entry.English;
        return new GetNewsResponse.NewsEntry { newsId = entry.Id, title = title, text = text, dateTime = DateUtil.DateTimeToSeconds(entry.Date) };
    })];
}
