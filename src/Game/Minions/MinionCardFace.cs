using System.Numerics;

namespace Quenmara;

/// <summary>What stands on a minion's card: its picture in the frame of its element, stars, ascensions, level and power.</summary>
public sealed class MinionCardFace : Kept
{
    public static readonly Vector2 CardSize = new(200, 264);

    const uint FirstRichFrame = 4;

    readonly Image avatarImage = new() { Place = new(12, 12, 176, 176) };
    readonly Image border = new() { Size = CardSize };
    readonly Image crown = new() { Place = new(-20, -30, 240, 300) };
    readonly AscensionMarks ascensions = new(20) { Columns = 1, Place = new(9, 56, 20, 80) };
    readonly Image stars = new() { Place = new(20, 169, 160, 40) };
    readonly Label power = new() { Style = Theme.Outlined(25), Align = TextAlign.Middle, Lines = 1, Place = new(58, 212, 104, 36) };
    readonly Image levelPlate = new("Cards/Level") { Place = new(146, -6, 56, 56) };
    readonly Label baseLevel = new() { Style = Theme.Outlined(21), Align = TextAlign.Middle, Lines = 1, Place = new(150, 6, 48, 32) };

    public MinionCardFace()
    {
        Size = CardSize;
        Children =
        [
            avatarImage, border, crown, ascensions, stars,
            new Image("Cards/Power") { Place = new(24, 210, 152, 40) }, power,
            levelPlate, baseLevel,
        ];
    }

    /// <summary>One of many, which must not hold up their list: its picture may come a moment later.</summary>
    public bool IsPatient { init => avatarImage.Patient = value; }

    /// <summary>The ribbon of a new card lies where the level stands.</summary>
    public bool ShowsLevel { set => levelPlate.Active = baseLevel.Active = value; }

    /// <summary>What adorns the frame of the rarest.</summary>
    public static string? GetCrown(uint starCount) => starCount < FirstRichFrame ? null : $"Cards/Frame{starCount}";

    public void Show(PlayerMinionCard card)
    {
        var desc = card.GetDesc();
        avatarImage.PictureName = $"Dynamic/CardAvatar{card.type}";
        border.PictureName = $"Cards/Frame{desc.elementType}";
        crown.PictureName = GetCrown(desc.starCount);
        stars.PictureName = $"Cards/Stars{desc.starCount}";
        power.Text = $"{card.perXpData.power}";
        baseLevel.Text = $"{card.perXpData.level}";
        ascensions.Show(card.GetAscensionCount(), card.ascension);
    }
}
