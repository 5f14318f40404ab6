namespace Quenmara;

// What screens are to build anew. A rule says what has changed, and only here stands which screens show it. A screen clears
// its flag when it has built that part. The caller saves.
public sealed partial class GameRules
{
    public bool heroProfileMinionsRebuiltRequired;
    public bool combatLoadingRebuiltRequired;
    public bool cityStorageFillbarRebuiltRequired;
    public bool cityUpgradeSignRebuiltRequired;
    public bool newsRebuiltRequired;
    public bool inboxRebuiltRequired;

    /// <summary>The hub leaves its counters alone while a reward tab moves its own.</summary>
    public bool mainValuesRebuiltBlocked;

    /// <summary>Items, gems, or the slots for them.</summary>
    public void OnItemsChanged()
    {
        itemManager.heroProfileInventoryEquipmentRebuiltRequired = true;
        itemManager.heroProfileGemsEquipmentRebuiltRequired = true;
        itemManager.heroProfileInventoryInventoryRebuiltRequired = true;
        itemManager.heroProfileGemsInventoryRebuiltRequired = true;
    }

    /// <summary>Which cards the player has, who is in the team, or what a card can do.</summary>
    public void OnCardsChanged()
    {
        player.minionInfo.riftCardsDirty = true;
        heroProfileMinionsRebuiltRequired = true;
        combatLoadingRebuiltRequired = true;
    }

    /// <summary>What the storages hold, or a level that allows to build more.</summary>
    public void OnResourcesChanged()
    {
        cityStorageFillbarRebuiltRequired = true;
        cityUpgradeSignRebuiltRequired = true;
    }

    /// <summary>The hero looks different.</summary>
    public void OnLookChanged() => storyManager.storyPlayerHeroRebuiltRequired = true;

    /// <summary>A message came, went, or was dealt with.</summary>
    public void OnInboxChanged()
    {
        player.newElement.OnInboxContentChange();
        inboxRebuiltRequired = true;
    }
}
