namespace Quenmara;

public sealed partial class AdvisorManager
{
    /// <summary>Pays the offer for coming back, doubled by a video.</summary>
    public void ApplyVpGadaboutBonus() { }
}
