/*
 * Creates the node's Posing on first use; all its motions then share it.
 */
namespace Quenmara.Engine;

public partial class Node
{
    Posing? posing;

    internal Posing Posing => posing ??= new(this);
}
