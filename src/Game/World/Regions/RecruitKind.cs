namespace Quenmara;

using ElementType = Element.ElementType;

/// <summary>Tells which recruits an overall rank offers.</summary>
public sealed class RecruitKind : Node
{
    /// <summary>By overall rank: the most stars that a recruit can have, and what is special besides.</summary>
    static readonly (int Stars, string? PictureName)[] looks =
    [
        (1, null), (2, null), (1, "UI/Clock"), (2, "UI/WoodIcon"),
        (2, null), (2, null), (2, null), (3, null), (3, null), (3, null), (3, null), (3, null),
    ];

    public RecruitKind(MinionInfo minions, uint overallRank)
    {
        var (stars, pictureName) = looks[overallRank - 1];
        var (name, description) = minions.GetRecruitNameAndDescription(overallRank);
        Size = RecruitBar.BarSize;
        Children =
        [
            new Kept // fades as one, so that no card shines through another
            {
                Children =
                [
                    .. minions.GetRecruitElement(overallRank) is { } element ? Single(element) : Hand(stars),
                    new Image { PictureName = pictureName, Place = new(110, 16, 60, 60) },
                ],
            },
            new Image($"Cards/Stars{stars}") { Place = new(21, 132, 144, 36) },
            new Label(name) { Style = Theme.Body(40) with { Font = Font.Black }, Lines = 1, Place = new(190, 22, 340, 54) },
            new Label(description) { Style = Theme.Body(26), VerticalAlign = VerticalAlign.Top, Lines = 3, Place = new(190, 80, 338, 104) },
        ];
    }

    static Node[] Single(ElementType element) =>
        [new Image("Kit/Halo") { Place = new(9, 8, 168, 152) }, new Image($"Cards/Back{element}") { Place = new(50, 20, 86, 113.5f) }];

    /// <summary>Nobody knows which element it will be.</summary>
    static Node[] Hand(int stars) => stars % 2 == 1
        ? [Card(ElementType.Wind, -1), Card(ElementType.Earth, 1), Card(ElementType.Fire, 0)]
        : [Card(ElementType.Water, -1), Card(ElementType.Wind, 1), Card(ElementType.Lightning, 0)];

    /// <summary>Held by its lower edge, left, right or in front.</summary>
    static Image Card(ElementType element, int side) =>
        new($"Cards/Back{element}") { Place = new(57 + 22 * side, side == 0 ? 23 : 30, 72, 95), Pivot = new(0.5f, 1.1f), Rotation = 14 * side };
}
