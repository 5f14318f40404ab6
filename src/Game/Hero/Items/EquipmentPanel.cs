/*
 * Shows the worn items around the hero and pet, with level, name and experience below. The
 * constructor lays everything into one DropPlace, which passes an accepted item to the dropped
 * callback and doesn't equip it itself. ShowHero and ShowItems fill the panel from the player and
 * can be called separately. While an item is carried, ItemGlow puts a glow round the slot it
 * belongs to.
 */
namespace Quenmara;

using static Item.Slot;

/// <summary>The hero with everything that is worn. An item that is dropped anywhere here is put on.</summary>
public sealed class EquipmentPanel : Node
{
    const float Left = 38, Right = 544, SlotSize = 118;

    /// <summary>
    /// The order must follow the values of Item.Slot, because slots is built from this list and
    /// indexed by (int)slot. A new slot needs a row here, or ShowItems would run past the end. Rows
    /// start 128 apart, which leaves 10 between slots of 118.
    /// </summary>
    static readonly (Item.Slot Slot, float X, float Y)[] places =
    [
        (Torso, Left, 38), (Hands, Left, 166), (Belt, Left, 294), (Legs, Left, 422), (Amulet, Right, 38), (Ring, Right, 166), (Crystal, Right, 294),
    ];

    readonly SpineHero playerHero;
    readonly SpinePet pet;
    readonly Image levelImage, experience;
    readonly Label level, playerName, xpValues;

    /// <summary>By <see cref="Item.Slot"/>.</summary>
    public readonly EquipmentSlot[] slots;

    public EquipmentPanel(
        LanguageManager texts, ResourceManager resources, RandomUtil random, Action touched, Action<Item.Slot> tapped, Func<Item, bool> mayBeWorn, Action<Item> dropped)
    {
        Place = new(70, 228, 700, 806);
        Children =
        [
            new DropPlace
            {
                // The type is tested before mayBeWorn is asked, so other things are refused
                // without a call. The cast in Dropped relies on Takes having accepted the thing
                // first.
                Fills = true, Takes = thing => thing is DraggableItem { item: var item } && mayBeWorn(item), Dropped = thing => dropped(((DraggableItem)thing).item),
                Glow = new ItemGlow(this),
                Children =
                [
                    new Image("Kit/PanelPlain") { Slice = Slice.All(32), Fills = true },
                    new Clipped { Place = new(20, 19, 660, 764), Corner = 16, Children = [new Image("Figures/Backdrop") { Place = new(-660, -361, 2000, 1125) }] },
                    playerHero = new(resources, random) { Feet = new(328, 624), Scale = 1.16f },
                    pet = new(resources, random) { Feet = new(520, 638), Scale = 1.02f },
                    .. slots = [.. places.Select(place => new EquipmentSlot(place.Slot, new(place.X, place.Y, SlotSize, SlotSize), texts, touched, tapped))],

                    new Image("Kit/Glass") { Slice = Slice.All(32), Place = new(34, 664, 632, 104) },
                    levelImage = new() { Place = new(34, 658, 112, 112) },
                    level = new() { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(50, 686, 80, 54) },
                    playerName = new() { Style = Theme.Outlined(36), Lines = 1, Place = new(156, 668, 490, 46) },
                    new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(152, 716, 500, 42) },
                    experience = new("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(160, 724, 484, 26) },
                    xpValues = new() { Style = Theme.Outlined(26), Align = TextAlign.Middle, Lines = 1, Place = new(160, 718, 484, 38) },
                ],
            },
        ];
    }

    public void ShowHero(Player player)
    {
        // Hero and pet are each initialised before they get their looks.
        playerHero.Init(false);
        playerHero.SetupSlotsForHero(player);
        pet.Init();
        pet.SelectPet(player.pet);
        levelImage.PictureName = ResourceManager.GetLevelImageName(player.heroLevel);
        level.Text = $"{player.heroLevel}";
        playerName.Text = player.heroName;
        // Bar and text both use the pair from GetProgress, not player.xp itself.
        var (xp, needed) = Experience.GetProgress(player.heroLevel, player.xp);
        // The cast keeps the fraction: 250 of 1000 gives 0.25, where whole-number division would
        // give 0.
        experience.Fill = (float)xp / needed;
        xpValues.Text = $"{NumberUtil.NumberWithSeparator(xp)} / {NumberUtil.NumberWithSeparator(needed)}";
    }

    public void ShowItems(Player player, Item.Slot? focused, IReadOnlyCollection<uint> activeSets)
    {
        // Count is the end mark and not a slot. If focused is null, the comparison is false for
        // each slot and none has the focus.
        for (var slot = Torso; slot < Count; slot++) slots[(int)slot].Show(player, slot == focused, activeSets);
    }

    /// <summary>The whole panel takes an item; its own slot shows where it will be.</summary>
    sealed class ItemGlow : Node, IStep
    {
        /// <summary>
        /// Holds the panel and not its slots, because the glow is made in the panel's constructor
        /// before slots is assigned. Step reads them later.
        /// </summary>
        readonly EquipmentPanel panel;
        readonly Node slot = new() { Children = [new Glow()] };

        public ItemGlow(EquipmentPanel panel)
        {
            this.panel = panel;
            Fills = true;
            Children = [new Glow(), slot];
        }

        public void Step(FrameTime time)
        {
            // With nothing carried, or something other than an item, the glow stays at its last
            // place.
            if (Stage!.pointer.Dragged is not DraggableItem { item: var item }) return;
            const float Around = 12;
            // The glow fills the same area in which the slots are laid out, so the slot's place
            // needs no conversion. For the ring at 544, 166 it becomes 532, 154 with sides of 142.
            var place = panel.slots[(int)item.slot].Place;
            slot.Place = new(place.X - Around, place.Y - Around, place.Width + 2 * Around, place.Height + 2 * Around);
        }
    }
}
