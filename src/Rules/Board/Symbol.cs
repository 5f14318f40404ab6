using System.Collections.Immutable;
using System.Numerics;

namespace Quenmara;

/// <summary>A template that the hero traces to cast a spell. Its points lie in the unit disc, y up.</summary>
public sealed class Symbol(uint index, uint lines)
{
    /// <summary>The best grade.</summary>
    public const uint SuperbSymbolEval = 4;

    /// <summary>What a spell is multiplied with, by the drawing's grade.</summary>
    public static readonly ImmutableArray<decimal> FinalScore = [1.00m, 1.02m, 1.04m, 1.06m, 1.08m];

    /// <summary>For a spell that is cast without drawing.</summary>
    public static readonly decimal AutoSpellFinalScore = 1.10m;

    public readonly uint index = index;

    /// <summary>How many strokes it has.</summary>
    public readonly uint lines = lines;

    /// <summary>In seconds.</summary>
    public float timeout;

    /// <summary>The least score of each grade above 0.</summary>
    public uint[] evaluations = [];

    public Vector3[][] positions = new Vector3[lines][];
    readonly Vector3[]?[] onScreenScaledPositions = new Vector3[lines][];
    readonly Vector3[]?[] offScreenScaledPositions = new Vector3[lines][];

    /// <summary>A stroke where it is drawn, on the screen or off it. Each has one place for the whole run.</summary>
    public Vector3[] GetCachedScaledPositions(Vector3 scalePosition, float scaleXSize, float scaleYSize, bool onScreen, uint index)
    {
        var cache = onScreen ? onScreenScaledPositions : offScreenScaledPositions;
        return cache[index] ??= ConvertSymbolPositionsToScaledPositions(positions[index], scalePosition, scaleXSize, scaleYSize);
    }

    public static Vector3[] ConvertSymbolPositionsToScaledPositions(
        Vector3[] symbolPositions, Vector3 scalePosition, float scaleXSize, float scaleYSize) =>
        Array.ConvertAll(symbolPositions, p => new Vector3(scalePosition.X + p.X * scaleXSize, scalePosition.Y + p.Y * scaleYSize, p.Z));

    /// <summary>The grade of a score, from 0 to 4.</summary>
    public uint Evaluate(uint score)
    {
        int grade = evaluations.Length;
        while (grade > 0 && score < evaluations[grade - 1]) grade--;
        return (uint)grade;
    }

    public static decimal GetFinalSymbolScore(uint eval, bool autoSpell) => autoSpell ? AutoSpellFinalScore : FinalScore[(int)eval];

    public static uint GetIncrementedEval(uint eval, uint inc) => Math.Min(eval + inc, (uint)FinalScore.Length - 1);
}
