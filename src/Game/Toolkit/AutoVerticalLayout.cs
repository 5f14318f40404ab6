namespace Quenmara;

/// <summary>A column whose gaps grow with its width.</summary>
public sealed class AutoVerticalLayout : Column
{
    public int m_BaseWidth = 1;
    public float m_BaseSpacing;

    protected override void CalculateVertical()
    {
        base.CalculateVertical();
        Gap = m_BaseSpacing * (Width / m_BaseWidth);
    }
}
