namespace Quenmara;

/// <summary>A row whose gaps grow with its height.</summary>
public sealed class AutoHorizontalLayout : Row
{
    public int m_BaseHeight = 1;
    public float m_BaseSpacing;

    protected override void CalculateHorizontal()
    {
        base.CalculateHorizontal();
        Gap = m_BaseSpacing * (Height / m_BaseHeight);
    }
}
