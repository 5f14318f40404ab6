using static Quenmara.NotificationManager;

namespace Quenmara.Tests;

using static NotificationType;

public sealed class NotificationManagerTests : GameTest
{
    readonly Reminders reminders = new();

    NotificationManager notifications => game.notificationManager;

    public NotificationManagerTests()
    {
        run.services.notifications = reminders;
        OpenHub();
    }

    [Theory]
    [InlineData(12, 0, 21600, 86400, 604800)]  // afternoon, but not within six hours
    [InlineData(20, 0, 46800, 86400, 604800)]  // midnight becomes morning
    [InlineData(23, 30, 34200, 120600, 639000)]
    public void A_player_in_the_tutorial_is_called_back_by_day(int hour, int minute, params int[] expected)
    {
        WaitUntil(new TimeSpan(hour, minute, 0));
        game.player.currentAdvice = AdvisorManager.Advice.HeroCreated;

        // The game is paused and then ended; nothing is announced twice.
        notifications.SetNotifications(game.rules.clock.CurrentDateTime);
        notifications.SetNotifications(game.rules.clock.CurrentDateTime);

        Assert.Equal([TutorialNotCompleted, LastLogin1DayAgo, LastLogin7DaysAgo], reminders.Types);
        Assert.Equal(expected.Select(seconds => (uint)seconds), notifications.notifications.Select(notification => notification.fireTime));
    }

    [Fact]
    public void What_becomes_ready_is_announced_in_its_order_six_hours_apart()
    {
        WaitUntil(TimeSpan.FromHours(12));
        var now = game.rules.clock.CurrentDateTime;
        var world = game.player.playerWorld;
        game.player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        game.player.nextPeriodicalChest = now.AddHours(8);
        world.vpGenerator.freeSpinDateTime = now.AddHours(7);
        world.vpGenerator.lastCollect = now.AddHours(-100);
        world.generators[(int)PlayerWorld.ResourceType.Wood].level = 1;
        world.generators[(int)PlayerWorld.ResourceType.Wood].lastCollect = now;

        notifications.SetNotifications(now);

        Assert.Equal(
            [(FreeSpinOnVpBonusWheelAvailable, 25200), (PeriodicalChestReady, 46800), (LastLogin1DayAgo, 86400), (LastLogin7DaysAgo, 604800)],
            notifications.notifications.Order().Select(notification => (notification.notificationType, (int)notification.fireTime)));

        foreach (var generator in world.generators[..PlayerWorld.StoragedCount]) (generator.level, generator.lastCollect) = (1, now);
        notifications.SetNotifications(now);
        Assert.Equal(StorageResourceGeneratorsFull, reminders.Types[0]);

        notifications.CancelNotifications();
        Assert.Empty(reminders.Types);
    }

    void WaitUntil(TimeSpan timeOfDay)
    {
        var time = rehearsal.time;
        time.Skip(timeOfDay - time.GetUtcNow().TimeOfDay);
        game.rules.clock.Refresh(isPlayerLoaded: true);
    }

    sealed class Reminders : INotifications
    {
        readonly List<string> scheduled = [];

        public NotificationType[] Types => [.. scheduled.Select(Enum.Parse<NotificationType>)];

        public string? TakeOpenedThrough() => null;
        public void RegisterChannel(string id, string name, string description) { }
        public void Schedule(string title, string text, DateTime localFireTime, string data, string channel) => scheduled.Add(data);
        public void CancelAll() => scheduled.Clear();
    }
}
