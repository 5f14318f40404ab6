namespace Quenmara;

/// <summary>Settings that the server hands over with the player.</summary>
public sealed class InitialConfig
{
    public uint appsFlyerMode;
    public string appsFlyerKey = "";
}
