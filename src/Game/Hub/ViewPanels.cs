namespace Quenmara;

/// <summary>The panels of one of the hub's views: over the bar, under the tabs, and there only while the view is.</summary>
public sealed class ViewPanels : Node
{
    public readonly HubView view;

    public ViewPanels(HubView view)
    {
        this.view = view;
        Size = Stage.Size;
        Active = false;
    }
}
