namespace Quenmara.Tools;

/// <summary>
/// The introduction of the story, played through by many: tells of each enemy how strong the heroes are who meet him, how many
/// win at once, and how long the others need.
/// </summary>
static class StoryJourney
{
    const int Players = 64;

    public static void Print()
    {
        var meetings = ParallelEnumerable.Range(0, Players).SelectMany(seed => new Traveller(seed).Play()).ToLookup(meeting => meeting.Enemy);
        Console.WriteLine("\nenemy  level   hero  power    day  won at once  fights  days");
        foreach (var enemy in meetings.OrderBy(enemy => enemy.Average(meeting => meeting.Day)).ThenBy(enemy => enemy.Key))
        {
            int wonAtOnce = enemy.Count(meeting => meeting.Fights == 1) * 100 / Players;
            Console.WriteLine(
                $"{enemy.Key,5} {StoryTileEnemy.IntroConfigurations[enemy.Key].level,6} {Average(meeting => meeting.HeroLevel),6:0.0} {Average(meeting => meeting.Power),6:0}"
                + $" {Average(meeting => meeting.Day),6:0.0} {wonAtOnce,10} % {Average(meeting => meeting.Fights),7:0.0} {Average(meeting => meeting.Days),5:0.0}");

            double Average(Func<Traveller.Meeting, double> value) => enemy.Average(value);
        }
    }
}
