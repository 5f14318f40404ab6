/*
 * Tabulates fixed camera framings for the city's buildings, one immutable table for each kind of
 * building, with no logic beside the data. A row's position is all that ties it to a level, so
 * inserting or dropping a row shifts the framing of the rows after it. Equal neighbouring rows are
 * there to keep that position right and must not be merged. The tables run from one row to eleven,
 * so a lookup has to be capped at the last index of the table it reads.
 */
using System.Collections.Immutable;

namespace Quenmara;

/// <summary>Where the preview of a building looks, by the building's level; higher levels keep the last entry.</summary>
public sealed partial class CameraManager
{
    /// <summary>A place in the city in world units, and half the height that is seen.</summary>
    public readonly record struct PreviewCameraSetup(float x, float y, float size);

    /// <summary>
    /// Size is half the visible height, so 1.66 shows 3.32 world units and the last row's 2.16
    /// shows 4.32. An index above 5 would throw, as an ImmutableArray checks its bounds.
    /// </summary>
    public static readonly ImmutableArray<PreviewCameraSetup> GoldStoragePreviewCameraSetup =
    [
        new(5.04f, 0.55f, 1.66f),
        new(5.04f, 0.55f, 1.66f),
        new(5.04f, 0.55f, 1.66f),
        new(5.04f, 0.55f, 1.66f),
        new(5.12f, 0.65f, 1.66f),
        new(4.77f, 0.88f, 2.16f),
    ];

    public static readonly ImmutableArray<PreviewCameraSetup> WoodGeneratorPreviewCameraSetup =
    [
        new(-5.51f, 2.08f, 1.78f),
        new(-5.92f, 2.33f, 2.09f),
    ];

    /// <summary>
    /// The view widens in steps, at indexes 2, 6 and 8: 3.44 world units high at first, 4.88 at the
    /// end.
    /// </summary>
    public static readonly ImmutableArray<PreviewCameraSetup> WoodStoragePreviewCameraSetup =
    [
        new(-1.92f, 1.63f, 1.72f),
        new(-1.92f, 1.63f, 1.72f),
        new(-2.03f, 1.63f, 1.94f),
        new(-2.03f, 1.63f, 1.94f),
        new(-2.03f, 1.63f, 1.94f),
        new(-2.03f, 1.63f, 1.94f),
        new(-2.05f, 1.63f, 1.98f),
        new(-2.05f, 1.63f, 1.98f),
        new(-2.142f, 1.99f, 2.44f),
    ];

    public static readonly ImmutableArray<PreviewCameraSetup> WarRoomPreviewCameraSetup =
    [
        new(6.67f, -1.55f, 2f),
        new(6.56f, -1.28f, 2f),
        new(6.78f, -1.17f, 2f),
        new(6.81f, -0.87f, 2.12f),
    ];

    /// <summary>
    /// X does not move steadily: the last row jumps from 0.01 to 0.7 at an unchanged size, so rows
    /// can't be interpolated from their neighbours.
    /// </summary>
    public static readonly ImmutableArray<PreviewCameraSetup> CityHallPreviewCameraSetup =
    [
        new(0.58f, -0.27f, 1.95f),
        new(0.58f, -0.27f, 1.95f),
        new(0.58f, -0.27f, 1.95f),
        new(0.36f, 0.03f, 2.15f),
        new(0.5f, 0.03f, 2.15f),
        new(0.31f, 0.28f, 2.35f),
        new(0.01f, 0.42f, 2.51f),
        new(0.01f, 0.42f, 2.51f),
        new(0.7f, 0.72f, 2.51f),
    ];

    public static readonly ImmutableArray<PreviewCameraSetup> StoneGeneratorPreviewCameraSetup =
    [
        new(-5.76f, 0.07f, 2.09f),
        new(-5.76f, 0.07f, 2.09f),
        new(-5.76f, 0.07f, 2.09f),
        new(-5.76f, 0.07f, 2.09f),
        new(-5.76f, 0.07f, 2.09f),
        new(-5.79f, 0.07f, 2.09f),
        new(-5.79f, 0.07f, 2.09f),
        new(-5.79f, 0.07f, 2.09f),
        new(-5.93f, 0.15f, 2.18f),
        new(-5.93f, 0.15f, 2.18f),
        new(-6.07f, 0.15f, 2.26f),
    ];

    public static readonly ImmutableArray<PreviewCameraSetup> StoneStoragePreviewCameraSetup =
    [
        new(-5.2f, -2.11f, 1.68f),
        new(-5.2f, -2.11f, 1.68f),
        new(-5.2f, -2.11f, 1.68f),
        new(-5.11f, -1.9f, 1.8f),
        new(-5.11f, -1.9f, 1.8f),
        new(-5.11f, -1.9f, 1.8f),
        new(-5.11f, -1.9f, 1.8f),
        new(-5.11f, -1.9f, 1.8f),
        new(-5.74f, -1.87f, 2.13f),
    ];

    /// <summary>
    /// With a single row, any level has to end up at index 0.
    /// </summary>
    public static readonly ImmutableArray<PreviewCameraSetup> EnergyGeneratorPreviewCameraSetup =
    [
        new(-1.84f, -2.32f, 2.09f),
    ];

    public static readonly ImmutableArray<PreviewCameraSetup> GoldGeneratorPreviewCameraSetup =
    [
        new(5.44f, 3.43f, 1.65f),
        new(5.44f, 3.43f, 1.65f),
        new(5.44f, 3.43f, 1.65f),
        new(5.44f, 3.43f, 1.65f),
        new(5.96f, 3.43f, 1.65f),
        new(5.44f, 3.43f, 1.65f),
    ];

    public static readonly ImmutableArray<PreviewCameraSetup> GemGeneratorPreviewCameraSetup =
    [
        new(3.05f, 4.07f, 1.7f),
    ];
}
