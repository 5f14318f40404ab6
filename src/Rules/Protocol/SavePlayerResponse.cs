namespace Quenmara;

public sealed class SavePlayerResponse : ServerResponse
{
    /// <summary>What came of the task that the save carried.</summary>
    public string taskRet = "";
}
