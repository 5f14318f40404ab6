namespace Quenmara;

/// <summary>The ring that turns while something is on its way.</summary>
public sealed class Spinner : Image
{
    public Spinner() : base("Kit/Spinner") => Add(new Turning());
}
