using System.Numerics;

namespace Quenmara;

/// <summary>
/// A grid that keeps its proportions: cells, gaps and padding are given for one reference size and scaled to the present
/// one. With two references each direction has its own scale, with one it counts for both.
/// </summary>
public sealed class AutoGridLayout : Grid
{
    /// <summary>A scale this close to 1 counts as none.</summary>
    const float Tolerance = 0.01f;

    public int m_BaseWidth = 1;
    public int m_BaseHeight;
    public int m_BaseCellWidth;
    public int m_BaseCellHeight;
    public Vector2 m_BaseSpacing;
    public Padding m_BasePadding;

    /// <summary>Widens or narrows the gaps between columns when the grid isn't at its reference size.</summary>
    public float m_SpacingXModifier = 1;

    protected override void CalculateHorizontal()
    {
        base.CalculateHorizontal();
        if (m_BaseWidth <= 0) return;
        float a = m_BaseWidth / Width;
        ScaleSides(a);
        if (m_BaseHeight <= 0)
        {
            ScaleEnds(a);
            ScaleCells(a);
            return;
        }
        CellSize = new(m_BaseCellWidth / a, CellSize.Y);
        Gap = new(SpacingX(a), Gap.Y);
    }

    protected override void CalculateVertical()
    {
        base.CalculateVertical();
        if (m_BaseHeight <= 0) return;
        float a = m_BaseHeight / Height;
        ScaleEnds(a);
        if (m_BaseWidth <= 0)
        {
            ScaleSides(a);
            ScaleCells(a);
            return;
        }
        CellSize = new(CellSize.X, m_BaseCellHeight / a);
        Gap = new(Gap.X, m_BaseSpacing.Y / a);
    }

    void ScaleCells(float a)
    {
        CellSize = new(m_BaseCellWidth / a, m_BaseCellHeight / a);
        Gap = new(SpacingX(a), m_BaseSpacing.Y / a);
    }

    void ScaleSides(float a) =>
        Padding = Padding with { Left = (int)(m_BasePadding.Left / a), Right = (int)(m_BasePadding.Right / a) };

    void ScaleEnds(float a) =>
        Padding = Padding with { Top = (int)(m_BasePadding.Top / a), Bottom = (int)(m_BasePadding.Bottom / a) };

    float SpacingX(float a) => (MathF.Abs(1 - a) > Tolerance ? m_SpacingXModifier : 1) * m_BaseSpacing.X / a;
}
