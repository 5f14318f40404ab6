/*
 * Keeps the game's effect sounds and offers a method for playing each. The fields are filled from
 * desk when the object is made, with the field's own name as the key, and the Play methods pass
 * them to PlaySound. That method checks the setting and hands the clip to soundSource, the player
 * that ForceSoundStop silences. Most effects are a single clip; the arrays are picked from by
 * resource, skin type, part or chance.
 */
namespace Quenmara;

public sealed partial class AudioManager
{
    /// <summary>
    /// Shared by all effects, the board's included, so stopping it cuts them all.
    /// </summary>
    readonly SoundPlayer soundSource = desk.effects;

    /// <summary>
    /// nameof makes the field's name the key of the sound, so renaming a field also changes what is
    /// looked up.
    /// </summary>
    public readonly Sound tabOpen = desk.sounds[nameof(tabOpen)];
    public readonly Sound tabClose = desk.sounds[nameof(tabClose)];
    public readonly Sound buildUpgradeBuilding = desk.sounds[nameof(buildUpgradeBuilding)];
    /// <summary>
    /// Indexed by the number of the resource type, so the order of the sounds must follow that
    /// enum.
    /// </summary>
    public readonly Sound[] collectResource = desk.sounds.List(nameof(collectResource));
    public readonly Sound collectRewards = desk.sounds[nameof(collectRewards)];
    public readonly Sound payGetGold = desk.sounds[nameof(payGetGold)];
    public readonly Sound payDiamond = desk.sounds[nameof(payDiamond)];
    /// <summary>
    /// One sound for each part of the opening; the caller says which part, counting from 0.
    /// </summary>
    public readonly Sound[] chestOpening = desk.sounds.List(nameof(chestOpening));
    public readonly Sound click = desk.sounds[nameof(click)];
    public readonly Sound selectItem = desk.sounds[nameof(selectItem)];
    public readonly Sound equipItem = desk.sounds[nameof(equipItem)];
    /// <summary>
    /// Starts at skin type 1, see PlayEquipSkin.
    /// </summary>
    public readonly Sound[] equipSkin = desk.sounds.List(nameof(equipSkin));
    public readonly Sound selectInsertGem = desk.sounds[nameof(selectInsertGem)];
    public readonly Sound upgradeGem = desk.sounds[nameof(upgradeGem)];
    public readonly Sound openMessage = desk.sounds[nameof(openMessage)];
    public readonly Sound deleteMessage = desk.sounds[nameof(deleteMessage)];
    public readonly Sound combatStart = desk.sounds[nameof(combatStart)];
    public readonly Sound moveToTile = desk.sounds[nameof(moveToTile)];
    public readonly Sound gateClosed = desk.sounds[nameof(gateClosed)];
    public readonly Sound gateOpen = desk.sounds[nameof(gateOpen)];
    public readonly Sound pickKey = desk.sounds[nameof(pickKey)];
    public readonly Sound storyItemCollect = desk.sounds[nameof(storyItemCollect)];
    public readonly Sound storyChapterSelection = desk.sounds[nameof(storyChapterSelection)];
    public readonly Sound collectVP = desk.sounds[nameof(collectVP)];
    public readonly Sound wheelSpin = desk.sounds[nameof(wheelSpin)];
    public readonly Sound useEnergy = desk.sounds[nameof(useEnergy)];
    public readonly Sound selectUltimate = desk.sounds[nameof(selectUltimate)];
    public readonly Sound roundStart = desk.sounds[nameof(roundStart)];
    public readonly Sound boostSkill = desk.sounds[nameof(boostSkill)];
    public readonly Sound toAvatarTransformation = desk.sounds[nameof(toAvatarTransformation)];
    public readonly Sound playSkill = desk.sounds[nameof(playSkill)];
    public readonly Sound chargeSkill = desk.sounds[nameof(chargeSkill)];
    /// <summary>
    /// Fire, water and wind come in parts that the caller chooses; earth and lightning have one
    /// clip each.
    /// </summary>
    public readonly Sound[] fireSkill = desk.sounds.List(nameof(fireSkill));
    public readonly Sound[] waterSkill = desk.sounds.List(nameof(waterSkill));
    public readonly Sound[] windSkill = desk.sounds.List(nameof(windSkill));
    public readonly Sound earthSkill = desk.sounds[nameof(earthSkill)];
    public readonly Sound lightningSkill = desk.sounds[nameof(lightningSkill)];
    public readonly Sound combatWon = desk.sounds[nameof(combatWon)];
    public readonly Sound combatLost = desk.sounds[nameof(combatLost)];
    /// <summary>
    /// Variants of one sound, of which PlayWriting picks one at random.
    /// </summary>
    public readonly Sound[] writing = desk.sounds.List(nameof(writing));
    public readonly Sound selectCard = desk.sounds[nameof(selectCard)];
    public readonly Sound swapCards = desk.sounds[nameof(swapCards)];
    public readonly Sound minionLevelUp = desk.sounds[nameof(minionLevelUp)];
    public readonly Sound playUltimate = desk.sounds[nameof(playUltimate)];
    public readonly Sound summonMinions = desk.sounds[nameof(summonMinions)];
    /// <summary>
    /// The doubled n belongs to the key as well, so correcting the spelling here would look up
    /// another name.
    /// </summary>
    public readonly Sound multiSummonMinnions = desk.sounds[nameof(multiSummonMinnions)];

    /// <summary>Plays a clip once, over whatever else plays.</summary>
    public void PlaySound(Sound clip)
    {
        // Asked at each play, so a changed setting counts from the next sound on. Turning it off
        // does not by itself cut what already plays.
        if (IsSoundEnabled) soundSource.PlayOnce(clip);
    }

    /// <summary>Cuts every effect that still plays; the music goes on.</summary>
    public void ForceSoundStop() => soundSource.Stop();

    public void PlayTabOpen() => PlaySound(tabOpen);
    public void PlayTabClose() => PlaySound(tabClose);
    public void PlayBuildUpgradeBuilding() => PlaySound(buildUpgradeBuilding);
    /// <summary>
    /// A resource type beyond the end of the list throws an IndexOutOfRangeException, so a new type
    /// needs a sound too.
    /// </summary>
    public void PlayCollectResource(PlayerWorld.ResourceType resourceType) => PlaySound(collectResource[(int)resourceType]);
    public void PlayCollectRewards() => PlaySound(collectRewards);
    public void PlayPayGetGold() => PlaySound(payGetGold);
    public void PlayPayDiamond() => PlaySound(payDiamond);
    /// <summary>
    /// part is not capped, unlike the cascade in PlayPieceBurst, so it must be below the number of
    /// sounds.
    /// </summary>
    public void PlayChestOpening(uint part) => PlaySound(chestOpening[part]);
    public void PlayClick() => PlaySound(click);
    public void PlaySelectItem() => PlaySound(selectItem);
    public void PlayEquipItem() => PlaySound(equipItem);
    /// <summary>
    /// Type 1 plays entry 0 and type 2 entry 1. A type of value 0 would give index -1 and throw.
    /// </summary>
    public void PlayEquipSkin(Skin.Type type) => PlaySound(equipSkin[(int)type - 1]);
    public void PlaySelectInsertGem() => PlaySound(selectInsertGem);
    /// <summary>
    /// Plays upgradeGem; the method's name differs from the field's here.
    /// </summary>
    public void PlaySelectUpgradeGem() => PlaySound(upgradeGem);
    public void PlayOpenMessage() => PlaySound(openMessage);
    public void PlayDeleteMessage() => PlaySound(deleteMessage);
    public void PlayCombatStart() => PlaySound(combatStart);
    public void PlayMoveToTile() => PlaySound(moveToTile);
    public void PlayGateOpen() => PlaySound(gateOpen);
    public void PlayGateClosed() => PlaySound(gateClosed);
    public void PlayPickKey() => PlaySound(pickKey);
    public void PlayStoryItemCollect() => PlaySound(storyItemCollect);
    public void PlayStoryChapterSelection() => PlaySound(storyChapterSelection);
    public void PlayCollectVp() => PlaySound(collectVP);
    public void PlayWheelSpin() => PlaySound(wheelSpin);
    public void PlayUseEnergy() => PlaySound(useEnergy);
    public void PlaySelectUltimate() => PlaySound(selectUltimate);
    public void PlayRoundStart() => PlaySound(roundStart);
    public void PlayBoostSkill() => PlaySound(boostSkill);
    public void PlayToAvatarTransformation() => PlaySound(toAvatarTransformation);
    /// <summary>
    /// Named like the rest, Play and then the field, hence the doubled word; PlayPlayUltimate is
    /// formed the same way.
    /// </summary>
    public void PlayPlaySkill() => PlaySound(playSkill);
    public void PlayChargeSkill() => PlaySound(chargeSkill);
    /// <summary>
    /// part counts from 0 and must lie within the list, here and in the two methods below. The
    /// index is taken before PlaySound checks the setting, so a wrong part throws even with the
    /// sound off.
    /// </summary>
    public void PlayFireSkill(uint part) => PlaySound(fireSkill[part]);
    public void PlayWaterSkill(uint part) => PlaySound(waterSkill[part]);
    public void PlayWindSkill(uint part) => PlaySound(windSkill[part]);
    public void PlayEarthSkill() => PlaySound(earthSkill);
    public void PlayLightningSkill() => PlaySound(lightningSkill);
    public void PlayCombatWon() => PlaySound(combatWon);
    public void PlayCombatLost() => PlaySound(combatLost);
    /// <summary>
    /// The upper end handed over is the length, which is no valid index, so the range has to
    /// exclude it: 3 sounds allow 0, 1 and 2.
    /// </summary>
    public void PlayWriting() => PlaySound(writing[random.GetRandomValueFromRange(0, writing.Length)]);
    public void PlaySelectCard() => PlaySound(selectCard);
    public void PlaySwapCards() => PlaySound(swapCards);
    public void PlayMinionLevelUp() => PlaySound(minionLevelUp);
    public void PlayPlayUltimate() => PlaySound(playUltimate);
    public void PlaySummonMinions() => PlaySound(summonMinions);
    /// <summary>
    /// Spelled with a single n, unlike the field it plays.
    /// </summary>
    public void PlayMultiSummonMinions() => PlaySound(multiSummonMinnions);
}
