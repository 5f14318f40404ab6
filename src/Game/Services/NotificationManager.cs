/*
 * Plans all reminders anew in SetNotifications: it collects the delays, sorts them, spreads them
 * out and hands them to the system's service. CancelNotifications takes them back and reports the
 * reminder through which the game was opened. OnStart must run before either, as it sets
 * gameManager and registers the channels that the reminders name. Delays are in seconds; they
 * become times of the phone's clock in SendNotification.
 */
namespace Quenmara;

/// <summary>
/// Reminds the player of what became ready while the game is closed, sparsely:
/// never twice within six hours, and of a long absence never at night.
/// </summary>
public sealed partial class NotificationManager
{
    /// <summary>
    /// Leaves out a delay of 0, which means that the thing is ready already.
    /// </summary>
    public const uint MinimumNotificationFireTimeInSeconds = 1;
    public const uint MinimumNotificationDelayInSeconds = 3600;
    public const uint MinimumIntervalBetweenNotifications = 21600;
    public const int StartOfNight = 22;
    public const int EndOfNight = 9;

    /// <summary>
    /// The spacing in SetNotifications raises these four hours to at least six.
    /// </summary>
    const uint TutorialReminder = 4 * DateUtil.PerHourSecondCount;
    const uint DayReminder = 24 * DateUtil.PerHourSecondCount;
    const uint WeekReminder = 7 * DayReminder;

    public readonly List<Notification> notifications = [];
    GameManager gameManager = null!;

    PlayerWorld world => gameManager.player.playerWorld;

    INotifications service => gameManager.run.services.notifications;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        // Needs gameManager, so it comes after the assignment. EventManager keeps the reported
        // reminder if it isn't initialized yet.
        CancelNotifications();
        var texts = gameManager.languageManager;
        foreach (var channel in Enum.GetValues<NotificationChannel>())
            service.RegisterChannel(channel.ToString(), texts.notificationChannelNames[(int)channel], texts.notificationChannelDescriptions[(int)channel]);
    }

    public void CancelNotifications()
    {
        if (service.TakeOpenedThrough() is { } notificationType) gameManager.eventManager.OnNotification(notificationType);
        Clear();
    }

    public void SetNotifications(DateTime now)
    {
        // A pause may be followed by the end without a return between them.
        Clear();
        // Before the end of the tutorial, one reminder to finish it replaces all those about
        // things that are ready.
        if (gameManager.advisorManager.IsTutorialCompleted()) AddReady(now);
        else Add(NotificationType.TutorialNotCompleted, SkipNight(TutorialReminder));
        Add(NotificationType.LastLogin1DayAgo, SkipNight(DayReminder));
        Add(NotificationType.LastLogin7DaysAgo, SkipNight(WeekReminder));

        // Starting from 0 keeps the first reminder six hours away from now as well. Delays of
        // 3600, 7200 and 50000 become 21600, 43200 and 64800.
        uint previous = 0u;
        // Sorted into a copy before any time is moved, since each delay depends on the one before
        // it; the list itself keeps the order of adding.
        foreach (var notification in notifications.Order().ToArray())
        {
            notification.fireTime = Math.Max(previous + MinimumIntervalBetweenNotifications, notification.fireTime);
            SendNotification(notification);
            previous = notification.fireTime;
        }
    }

    /// <summary>A time in the night becomes the next morning.</summary>
    public uint SkipNight(uint fireTime)
    {
        var time = gameManager.rules.clock.GetPhoneTimeTruncatedToSeconds().AddSeconds(fireTime);
        var morning = time.Date.AddHours(EndOfNight);
        // Past 22:00 the next morning is tomorrow's, before 9:00 it is today's, and from 9:00 to
        // 22:00 sharp the time stays. A reminder due at 23:30 moves by 34200 s, one due at 3:00 by
        // 21600 s.
        if (time > time.Date.AddHours(StartOfNight)) morning = morning.AddDays(1);
        else if (time >= morning) return fireTime;
        return fireTime + SecondsUntil(time, morning);
    }

    void AddReady(DateTime now)
    {
        // The latest of the three counts, so the reminder waits until all are full. If one isn't
        // built, the maximum is NotApplicable and Add drops the reminder.
        Add(NotificationType.StorageResourceGeneratorsFull, new[]
        {
            StorageGeneratorFull(now, PlayerWorld.ResourceType.Wood),
            StorageGeneratorFull(now, PlayerWorld.ResourceType.Stone),
            StorageGeneratorFull(now, PlayerWorld.ResourceType.Gold),
        }.Max());
        Add(NotificationType.EnergyFlaskReady, NonStorageResourceGenerated(now, PlayerWorld.ResourceType.Energy));
        Add(NotificationType.GemReady, NonStorageResourceGenerated(now, PlayerWorld.ResourceType.Gem));
        Add(NotificationType.PeriodicalChestReady, PeriodicalChestReady(now));
        Add(NotificationType.MinionRecruitmentFinished, RecruitmentFinished(now));
        Add(NotificationType.VpGeneratorFull, VpGeneratorFull(now));
        Add(NotificationType.BattleEnded, BattleEnded(now));
        Add(NotificationType.FreeSpinOnVpBonusWheelAvailable, FreeSpinOnVpBonusWheelAvailable(now));
    }

    /// <summary>
    /// Filters both special answers, 0 and NotApplicable, so that callers can pass on their results
    /// unchecked. Delays from 1 to 3599 pass and are raised to an hour by Notification.
    /// </summary>
    void Add(NotificationType type, uint fireTime)
    {
        if (fireTime is >= MinimumNotificationFireTimeInSeconds and < NotApplicable) notifications.Add(new Notification(type, fireTime));
    }

    void SendNotification(Notification notification)
    {
        var type = notification.notificationType;
        var texts = gameManager.languageManager;
        var fireTime = gameManager.rules.clock.GetPhoneTimeTruncatedToSeconds().AddSeconds(notification.fireTime);
        // The channel's name must equal the id registered in OnStart. The type's name is the data
        // that comes back through TakeOpenedThrough.
        service.Schedule(texts.notificationTitles[(int)type], texts.notificationTexts[(int)type],
            fireTime, type.ToString(), NotificationChannels[(int)type].ToString());
        gameManager.log.Log($"[Notification] {type}: {notification.fireTime}");
    }

    /// <summary>
    /// Empties the service and the list together, so that the list doesn't keep reminders that are
    /// no longer scheduled.
    /// </summary>
    void Clear()
    {
        service.CancelAll();
        notifications.Clear();
    }
}
