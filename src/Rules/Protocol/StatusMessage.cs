namespace Quenmara;

/// <summary>A notice of the server that changes nothing.</summary>
public sealed class StatusMessage
{
    public uint id;
    public string content = "";
}
