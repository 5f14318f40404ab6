namespace Quenmara;

/// <summary>An attack as it flies: its head is where the node is, its tail behind.</summary>
public sealed class Bolt : Node
{
    public Bolt(Element.ElementType element)
    {
        Children = [new Image($"Combat/Bolt{element}") { Place = new(-142, -37, 178, 74) }];
    }
}
