using System.Numerics;

namespace Quenmara;

using ResourceType = PlayerWorld.ResourceType;

/// <summary>What the city tells: over its buildings, and so bright that it lies over the hub's shades too.</summary>
public sealed class CityMarks : Node
{
    /// <summary>By <see cref="ResourceType"/>.</summary>
    public readonly CollectBubble[] collectButtons;

    /// <summary>By the resource that is stored, as the next.</summary>
    public readonly StorageBar[] storageBars;

    /// <summary>How much was collected.</summary>
    public readonly CollectPopup[] popups;

    public readonly SuggestedQuest suggestedQuest;

    // The advisor points at them.
    public Node woodResourceBar => storageBars[0];
    public Node stoneResourceBar => storageBars[1];
    public Node goldResourceBar => storageBars[2];

    public CityMarks(CityMap map, Action<ResourceType> onCollect, Action onSuggestedQuest)
    {
        Size = Stage.Size;
        Children =
        [
            new WorldView
            {
                Children =
                [
                    .. storageBars = [.. map.storages.Select((view, resource) => new StorageBar((ResourceType)resource) { At = view.place.Bar })],
                    .. map.buildings.Select(view => view.sign),
                    .. collectButtons = [.. map.generators.Select((view, resource) => Bubble(view, (ResourceType)resource))],
                    .. popups = [.. map.storages.Select(view => new CollectPopup { At = view.place.Bar + new Vector2(0.9f, 0.6f) })],
                ],
            },
            suggestedQuest = new() { Pressed = onSuggestedQuest },
        ];

        CollectBubble Bubble(BuildingView view, ResourceType resourceType) =>
            new(84, 97.4f) { PictureName = $"City/Collect{resourceType}", At = view.place.Bubble, Pressed = () => onCollect(resourceType) };
    }
}
