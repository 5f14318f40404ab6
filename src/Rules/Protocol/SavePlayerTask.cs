namespace Quenmara;

/// <summary>What the server is asked to do along with a save.</summary>
public enum SavePlayerTask : byte { None, SetParent, PassVpToParent, CreateGuild, JoinGuild, LeaveGuild, ConsumeQueueMessages }
