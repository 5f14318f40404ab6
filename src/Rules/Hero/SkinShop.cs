namespace Quenmara;

/// <summary>Sells skins, each in two variants, and has the hero wear them. A skin is named by its row in the player's table.</summary>
public static class SkinShop
{
    public static bool IsUnlocked(Player player, uint skinDescIndex)
    {
        var desc = player.skinDescs[skinDescIndex];
        return player.heroLevel >= desc.minLevel && player.GetSkinOwnedCount() >= desc.minAcquired;
    }

    public static bool IsOwned(Player player, uint skinDescIndex, Skin.Type variant) =>
        player.skins.TryGetValue(player.skinDescs[skinDescIndex].id, out var skin) && skin.type.HasFlag(variant);

    public static bool IsWorn(Player player, uint skinDescIndex, Skin.Type variant) =>
        player.currentSkin.id == player.skinDescs[skinDescIndex].id && player.currentSkin.type == variant;

    /// <summary>Whether the player may have the variant, has it not yet, and can pay.</summary>
    public static bool IsBuyPossible(Player player, uint skinDescIndex, Skin.Type variant)
    {
        var desc = player.skinDescs[skinDescIndex];
        return IsUnlocked(player, skinDescIndex) && !IsOwned(player, skinDescIndex, variant)
            && (variant == Skin.Type.Normal ? player.skinToken >= desc.normalTokenCost : player.diamond >= desc.premiumDiamondCost);
    }

    /// <summary>The normal variant costs tokens, the premium one diamonds. Tells whether it was bought; it is not worn yet.</summary>
    public static bool Buy(DateTime now, Player player, uint skinDescIndex, Skin.Type variant)
    {
        if (!IsBuyPossible(player, skinDescIndex, variant)) return false;
        var desc = player.skinDescs[skinDescIndex];
        if (variant == Skin.Type.Normal) player.skinToken -= desc.normalTokenCost;
        else player.UseDiamond(desc.premiumDiamondCost);

        if (player.skins.TryGetValue(desc.id, out var skin)) skin.type |= variant;
        else
        {
            player.skins.Add(desc.id, new Skin { id = desc.id, type = variant });
            player.rules.questManager.OnAcquireSkin(now);
        }
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Tells whether the player owns the variant.</summary>
    public static bool Wear(Player player, uint skinDescIndex, Skin.Type variant)
    {
        if (!IsOwned(player, skinDescIndex, variant)) return false;
        player.EquipSkin(skinDescIndex, variant);
        player.rules.OnLookChanged();
        player.rules.saves.SaveDelayed();
        return true;
    }
}
