using System.Numerics;

namespace Quenmara;

/// <summary>The ten symbols, and how a drawing of one is judged.</summary>
public sealed class SymbolPool
{
    public const int SymbolCount = 10;
    public const float SymbolDepth = 1;
    const float DefaultTimeout = 1.9f;

    static readonly uint[] DefaultEvaluations = [35, 50, 65, 75];
    static readonly decimal FarPixelWeight = 0.55m;
    static readonly decimal ExcessPixelWeight = 1.1m;

    readonly Symbol[] symbols =
    [
        // a bar, a diagonal down to the middle, a line up
        Make(0, 1.8f, [(-0.95f, 0), (1, 0), (0, -1), (0, 0.95f)]),
        // an hourglass
        Make(1, DefaultTimeout, [(0, 0.8f), (-0.5f, 0.8f), (0.5f, -0.8f), (-0.5f, -0.8f), (0.5f, 0.8f), (0, 0.8f)]),
        // a sigma
        Make(2, DefaultTimeout, [(0.45f, 0.8f), (-0.5f, 0.8f), (0.125f, 0), (-0.5f, -0.8f), (0.45f, -0.8f)]),
        // a crossed loop
        Make(3, DefaultTimeout, [(-0.5f, -0.8f), (0.5f, 0.37f), (0, 0.95f), (-0.5f, 0.37f), (0.5f, -0.8f)]),
        // a lightning
        Make(4, 1.7f, [(0.2f, 0.85f), (-0.6f, -0.2f), (0.6f, 0.2f), (-0.3f, -0.85f)]),
        // a diamond
        Make(5, DefaultTimeout, [(-0.8f, 0), (0, 0.8f), (0.8f, 0), (0, -0.8f), (-0.8f, 0)]),
        // a pentagon
        Make(6, 2.0f,
            [(0, 0.8f), (0.7608452f, 0.2472136f), (0.4702284f, -0.6472135f), (-0.4702283f, -0.6472135f), (-0.7608452f, 0.2472136f), (0, 0.8f)]),
        // two chevrons that point at each other
        Make(7, DefaultTimeout, [(-0.7f, 0.7f), (-0.1f, 0), (-0.7f, -0.7f)], [(0.7f, 0.7f), (0.1f, 0), (0.7f, -0.7f)]),
        // an upright bar with two rising strokes
        Make(8, 1.8f, [(-0.5f, 0.7f), (-0.5f, -0.7f)], [(-0.5f, 0.3f), (0.5f, 0.7f)], [(-0.5f, -0.1f), (0.5f, 0.3f)]),
        // two legs and a bar above them
        Make(9, 1.8f, [(0, 0), (-0.7f, -0.5f)], [(0, 0), (0.7f, -0.5f)], [(-0.7f, 0.3f), (0.7f, 0.3f)]),
    ];

    static Symbol Make(uint index, float timeout, params (float X, float Y)[][] strokes) => new(index, (uint)strokes.Length)
    {
        timeout = timeout,
        evaluations = DefaultEvaluations,
        positions = Array.ConvertAll(strokes, stroke => Array.ConvertAll(stroke, p => new Vector3(p.X, p.Y, SymbolDepth))),
    };

    public Symbol GetSymbol(uint symbolIndex) => symbols[symbolIndex];

    /// <summary>Any symbol but the current one, so that none comes twice in a row.</summary>
    public Symbol GetRandomSymbol(RandomUtil random, Symbol? currentSymbol)
    {
        float draw = random.GetNormalizedRandomValue();
        if (currentSymbol == null) return symbols[(int)(draw * SymbolCount)];
        int index = (int)(draw * (SymbolCount - 1));
        return symbols[index >= currentSymbol.index ? index + 1 : index];
    }

    /// <summary>
    /// From 0 to 100: how much of the template was drawn, less what lies far from it. Pixels close to it cost nothing.
    /// </summary>
    public static uint GetSymbolScore(
        uint sharedPixelCount, uint missingPixelCount, uint excessPixelCount, uint farPixelCount, uint closePixelCount = 0, Action<string>? log = null)
    {
        uint template = sharedPixelCount + missingPixelCount;
        decimal far = -FarPixelWeight * farPixelCount, excess = -ExcessPixelWeight * excessPixelCount;
        decimal score = template == 0 ? 0 : (sharedPixelCount + far + excess) / template;
        log?.Invoke(
            $"sharedPixelCount: {sharedPixelCount}, missingPixelCount: {missingPixelCount}, excessPixelCount: {excessPixelCount}, "
            + $"closePixelCount: {closePixelCount}, farPixelCount: {farPixelCount}, score: {score}");
        log?.Invoke($"shared score: {sharedPixelCount}, far score: {far}, excess score: {excess}");
        return score > 0 ? (uint)(score * 100) : 0;
    }
}
