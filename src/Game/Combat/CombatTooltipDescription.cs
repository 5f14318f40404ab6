namespace Quenmara;

/// <summary>One row of a combat's tooltip.</summary>
public sealed class CombatTooltipDescription : Label
{
    public CombatTooltipDescription(string text) : base(text) => Style = Theme.Body(27);
}
