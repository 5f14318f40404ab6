namespace Quenmara.Engine;

/// <summary>What follows the end of a clip.</summary>
public enum ClipEnd : byte
{
    /// <summary>The last pose stays, and so does the player's state.</summary>
    Hold,

    /// <summary>All is as if nothing had moved; the player has no state.</summary>
    Rest,

    /// <summary>It begins again.</summary>
    Loop,
}
