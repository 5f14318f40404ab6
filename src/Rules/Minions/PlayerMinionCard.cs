namespace Quenmara;

/// <summary>A minion that the player owns.</summary>
public sealed partial class PlayerMinionCard(Player player) : IStringEncodable
{
    public readonly Player player = player;
    public Type type = Type.Count;

    /// <summary>1 for a card that was never ascended.</summary>
    public uint ascension = 1;

    /// <summary>Gathered since the last ascension.</summary>
    public uint xp;

    public bool isNew;

    /// <summary>The points that the card has lost; 0 is fully fit.</summary>
    public uint fitness;

    public bool isOnRiftHand;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }

    /// <summary>Reads the layout from before version 0.12.0.</summary>
    public void DecodeFromString_0(string str, uint levelInHierarchy) { }
}
