/*
 * Shows the ultimate in one of the hero's slots, or tells why the slot is empty. Init reads the
 * player's choice and prepares picture, title and description; Explain later hands these texts to
 * the shared tooltip. The owner then steers it through IsReady and SetSelected, both of which Init
 * sets back.
 */
namespace Quenmara;

/// <summary>One of the hero's two ultimates, or the place where one could be.</summary>
public sealed class CombatUltimate : Node
{
    readonly GameManager gameManager;
    readonly TextTooltip tooltip;
    readonly int slot;
    readonly Image playerUltimateGlow = new("Kit/Halo") { Place = new(-44, -44, 212, 212), Tint = new(new(0x00, 0xF0, 0xFF)), Active = false };
    readonly Image playerUltimateIcon = new() { Size = new(124) };
    readonly Label ultimateLevelRequirement = new() { Style = Theme.Outlined(27), Align = TextAlign.Middle, Lines = 2, Place = new(21, 24, 82, 76) };
    readonly TooltipButton button = new() { Size = new(124) };

    /// <summary>
    /// Kept from Init for the tooltip, which asks for them only when it opens.
    /// </summary>
    string title = "", description = "";

    /// <summary>Without something to do, a press explains it.</summary>
    public CombatUltimate(GameManager gameManager, TextTooltip tooltip, int slot, Action? pressed = null)
    {
        (this.gameManager, this.tooltip, this.slot) = (gameManager, tooltip, slot);
        Size = new(124);
        button.Pressed = pressed;
        Children = [playerUltimateGlow, playerUltimateIcon, ultimateLevelRequirement, button];
    }

    public Item.Ultimate ultimate { get; private set; }

    /// <summary>It can be played, or is at least explained when it is pressed.</summary>
    public bool IsReady
    {
        get => button.Enabled;
        set
        {
            // Button and tint change together, so a grey icon is one that can't be pressed.
            button.Enabled = value;
            playerUltimateIcon.Tint = value ? null : Tint.Grey;
        }
    }

    public void Init()
    {
        var (texts, player) = (gameManager.languageManager, gameManager.playerManager.player);
        // The ultimates' slots follow one another from Ring on: slot 0 reads the requirement of
        // Ring, slot 1 that of the next item slot.
        uint levelReq = ItemManager.ItemSlotReq[(int)Item.Slot.Ring + slot];
        ultimate = player.ultimates[slot];
        // Blocked is a kind of empty. With a requirement of 20, a hero of level 19 sees the slot
        // blocked, one of level 20 only empty; an ultimate that is already there is never blocked.
        bool isEmpty = ultimate == Item.Ultimate.None, isBlocked = isEmpty && player.heroLevel < levelReq;
        IsReady = true;
        SetSelected(false);
        playerUltimateIcon.PictureName = isEmpty ? "UI/HeroProfileSkillsUltimatesSlot" : $"UI/Ultimates{ultimate}";
        title = isEmpty ? texts.combatNoUltimatesTitle : texts.ultimateNames[(int)ultimate];
        description = isBlocked ? string.Format(texts.combatBlockedUltimatesDescription, levelReq)
            : isEmpty ? texts.combatMissingUltimatesDescription
            : texts.ultimateDescriptions[(int)ultimate];
        ultimateLevelRequirement.Text = isBlocked ? $"{texts.heroProfileLevelRequirement}\n{levelReq}" : "";
        // An empty slot has nothing to play, so its press shows the explanation even where an
        // action was given.
        button.Init(forceShowingTooltipForInteractableButton: isEmpty, sharedExternalTooltip: tooltip, onTooltipActivationFunction: Explain);
    }

    public void SetSelected(bool isSelected) => playerUltimateGlow.Active = isSelected;

    void Explain(TooltipButton pressed) => tooltip.Explain(this, title, [description]);
}
