/*
 * Brings queued events, status messages and a news id; either list may be null.
 */
namespace Quenmara;

public sealed class GetQueueAndStatusMessagesResponse : ServerResponse
{
    public List<QueueMessage>? queue;
    public List<StatusMessage>? status;
    public uint lastGlobalNewsId;
}
