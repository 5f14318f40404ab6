/*
 * Defines the kinds of reminders, the channel of each, and the entry that SetNotifications sorts
 * and moves. The numeric value of a type is its index into NotificationChannels and into the
 * titles and texts of the language manager, so these must stay in the same order.
 */
using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class NotificationManager
{
    /// <summary>Players can silence each on its own.</summary>
    public enum NotificationChannel : byte { StorageResourceGenerators, Collectables, RegionBattle, Activity }

    /// <summary>
    /// A new type goes before Count and needs an entry at the same place in each of those tables.
    /// The names matter too: SendNotification passes them on as the reminder's data.
    /// </summary>
    public enum NotificationType : byte
    {
        StorageResourceGeneratorsFull,
        EnergyFlaskReady,
        GemReady,
        PeriodicalChestReady,
        MinionRecruitmentFinished,
        VpGeneratorFull,
        BattleEnded,
        FreeSpinOnVpBonusWheelAvailable,
        TutorialNotCompleted,
        LastLogin1DayAgo,
        LastLogin7DaysAgo,
        Count,
    }

    /// <summary>By <see cref="NotificationType"/>.</summary>
    public static readonly ImmutableArray<NotificationChannel> NotificationChannels =
    [
        NotificationChannel.StorageResourceGenerators,
        NotificationChannel.Collectables,
        NotificationChannel.Collectables,
        NotificationChannel.Collectables,
        NotificationChannel.Collectables,
        NotificationChannel.RegionBattle,
        NotificationChannel.RegionBattle,
        NotificationChannel.RegionBattle,
        NotificationChannel.Activity,
        NotificationChannel.Activity,
        NotificationChannel.Activity,
    ];

    /// <summary>The fire time counts in seconds from now.</summary>
    public sealed class Notification(NotificationType notificationType, uint fireTime) : IComparable<Notification>
    {
        public readonly NotificationType notificationType = notificationType;
        /// <summary>
        /// Anything sooner than an hour is put off to an hour: 600 becomes 3600. It stays writable
        /// because SetNotifications spaces the reminders out later.
        /// </summary>
        public uint fireTime = Math.Max(fireTime, MinimumNotificationDelayInSeconds);

        /// <summary>
        /// Compares the time alone, so that sorting gives the order of firing.
        /// </summary>
        public int CompareTo(Notification? other) => other == null ? 1 : fireTime.CompareTo(other.fireTime);
    }
}
