namespace Quenmara;

public sealed partial class Advisor
{
    /// <summary>The corner of the screen in which he stands. Odd ones are upper corners.</summary>
    public enum AdvisorLocation : byte { BottomLeft, TopLeft, BottomRight, TopRight }
}
