using System.Runtime.InteropServices;

namespace Quenmara;

/// <summary>
/// The computer's time, whose timestamps go on while it sleeps. Those of <see cref="TimeProvider.System"/> do so
/// on Windows only, and everything that is produced overnight hangs on them.
/// </summary>
public sealed class SystemTime : TimeProvider
{
    const int LinuxBootTime = 7;
    const int AppleMonotonicRaw = 4;
    const long NanosecondsPerSecond = 1_000_000_000;

    public override long TimestampFrequency => HasOwnTimestamp ? NanosecondsPerSecond : base.TimestampFrequency;

    static bool HasOwnTimestamp => OperatingSystem.IsLinux() || OperatingSystem.IsMacOS();

    public override long GetTimestamp()
    {
        if (!HasOwnTimestamp) return base.GetTimestamp();
        _ = clock_gettime(OperatingSystem.IsLinux() ? LinuxBootTime : AppleMonotonicRaw, out var time);
        return time.seconds * NanosecondsPerSecond + time.nanoseconds;
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out TimeSpecification time);

    struct TimeSpecification
    {
        public nint seconds;
        public nint nanoseconds;
    }
}
