/*
 * Numbers the kinds of ranking notice, with Count as their bound and as the multiplier in sort
 * keys.
 */
namespace Quenmara;

public sealed partial class Message
{
    public enum MessageType : byte { RegionRanking, WarRanking, OverallRanking, Count }
}
