/*
 * Draws a quest's picture from three layers: the icon, a seal and a number. The constructor scales
 * the inner layers to the width of the place, and SetupIcon picks pictures and text from the
 * quest's id, level and target.
 */
namespace Quenmara;

/// <summary>The picture of a quest, with a seal or a number in it where the quest asks for one.</summary>
public sealed class QuestIcon : Node
{
    /// <summary>Lower ranks have no quest.</summary>
    const uint FirstSeal = 5;

    readonly Image icon = new() { Fills = true }, innerIcon = new();
    readonly Label innerText = new() { Align = TextAlign.Middle, Lines = 1 };

    public QuestIcon(Box place)
    {
        Place = place;
        float size = place.Width;
        innerIcon.Place = new(size * 0.22f, size * 0.22f, size * 0.56f, size * 0.56f);
        innerText.Place = new(size * 0.15f, size * 0.25f, size * 0.7f, size * 0.5f);
        innerText.Style = Theme.Outlined(size * 0.38f);
        Children = [icon, innerIcon, innerText];
    }

    public void SetupIcon(Quest quest)
    {
        // These three have a picture for each level, so level 2 adds "_2" to the name.
        string step = quest.id is Quest.Id.JewelFreak or Quest.Id.Careerist or Quest.Id.Explorer ? $"_{quest.level}" : "";
        icon.PictureName = $"UI2/QuestsIcon{(int)quest.id}{step}";
        innerText.Active = quest.id == Quest.Id.Prodigy;
        innerText.Text = quest.targetValue.ToString();
        string? seal = quest.id switch { Quest.Id.Sprinter => "WaxSeal", Quest.Id.Veteran => "WaxSealWar", _ => null };
        innerIcon.Active = seal != null;
        // Seal numbers start above the level: a Sprinter quest of level 2 shows WaxSeal7.
        if (seal != null) innerIcon.PictureName = $"UI/{seal}{quest.level + FirstSeal}";
    }
}
