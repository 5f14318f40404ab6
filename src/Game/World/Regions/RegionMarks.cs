/*
 * Holds the marks of one region, placed around its middle and switched on and off rather than
 * created anew. Show decides by three flags which of them stand there, and ShowTimeLeft writes the
 * countdown. The bubble for collecting has its own path: OfferVp brings it up, and ShowCollected
 * sends it off and lets the gained points pop up.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>What stands on a region: today's battle with its end and its harvest, the ruins of a fought one, or that its points are being counted.</summary>
public sealed class RegionMarks : Node
{
    public readonly CollectBubble vpCollectButton;

    /// <summary>Turned over whenever it has run through.</summary>
    static readonly Clip counting = new("Counting", 3, ClipEnd.Loop) { Tracks = [new(Channel.Rotation, [new(0, 0, Ease.Hold), new(2.4f, 0, Ease.Soft), new(3, 180)])] };

    readonly Image ruin = new("Regions/Ruin") { Place = new(-100, -96, 200, 160) };
    readonly Image sandglass = new("Regions/Sandglass") { Place = new(62, -104, 92, 92) };
    readonly Image battleSwords = new("Regions/Swords") { Place = new(-150, -88, 156, 156) };
    readonly Label battleTimeLeft = new() { Style = Theme.Outlined(36), Align = TextAlign.Middle, Lines = 1, Place = new(60, 10, 170, 50) };
    readonly Image battleTimeLeftPanel;
    readonly CollectPopup vpPopup = new() { Position = new(-64, -190) };

    public RegionMarks(Vector2 middle, Action onCollect)
    {
        Position = middle;
        Floats = true;
        vpCollectButton = new(164, 164) { Position = new(14, -112), Pressed = onCollect };
        battleTimeLeftPanel = new("Regions/CountdownPlate") { Place = new(-118, 64, 250, 70), Touchable = false, Children = [battleTimeLeft] };
        Children = [ruin, sandglass, battleSwords, battleTimeLeftPanel, vpCollectButton, vpPopup];
        battleSwords.Add(new Breathing());
        var turning = new ClipPlayer();
        sandglass.Add(turning);
        turning.Play(counting);
        // These lie over the map, whose regions are buttons themselves, so they must not take the
        // touches. The countdown plate is set likewise above; the bubble is the mark with an
        // action.
        foreach (var mark in new Node[] { ruin, sandglass, battleSwords }) mark.Touchable = false;
    }

    public void Show(bool isToday, bool isRuined, bool isCounting)
    {
        battleSwords.Active = battleTimeLeftPanel.Active = isToday;
        ruin.Active = isRuined;
        sandglass.Active = isCounting;
        // Only takes the bubble away. For today's region it is left as it is, and the caller
        // decides by OfferVp or by switching it off.
        if (!isToday) vpCollectButton.Active = false;
    }

    public void ShowTimeLeft(string text) => battleTimeLeft.Text = text;

    /// <summary>The fuller the stock, the more stars.</summary>
    public void OfferVp(double fill)
    {
        const int Pictures = 4;
        // Each quarter of the stock is one picture: a fill of 0.3 gives 1.2, cut to 1, plus 1 is
        // picture 2. A full stock would give 5, and the clamp holds it at 4.
        vpCollectButton.PictureName = $"UI/CollectVp{Math.Clamp((int)(fill * Pictures) + 1, 1, Pictures)}";
        vpCollectButton.Show();
    }

    public void ShowCollected(uint vp)
    {
        vpCollectButton.Depart();
        vpPopup.Show(vp);
    }
}
