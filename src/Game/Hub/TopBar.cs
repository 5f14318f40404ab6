namespace Quenmara;

/// <summary>The hero's level, diamonds and energy. A text is written anew only when its value has changed.</summary>
public sealed class TopBar : Node
{
    const uint MaxEnergyCount = 999;
    const uint MaxDiamondCount = 999;

    /// <summary>What the laboratory makes flies to it.</summary>
    public readonly Counter energy;

    readonly Image heroLevelImage;
    readonly Label heroLevel;
    readonly Counter diamonds;
    (uint Level, bool IsForbiddenSavePlayer)? levelValue;

    public TopBar() => Children =
    [
        diamonds = new("UI/DiamondIcon", amount => NumberUtil.NumberToStringWithMaximum(amount, MaxDiamondCount)) { Position = new(216, 30) },
        energy = new("UI/EnergyIcon", amount => NumberUtil.NumberToStringWithMaximum(amount, MaxEnergyCount)) { Position = new(510, 30) },
        heroLevelImage = new() { Place = new(20, 12, 148, 148) },
        heroLevel = new() { Style = Theme.Outlined(54), Align = TextAlign.Middle, Lines = 1, Place = new(44, 48, 100, 70) },
    ];

    public void Refresh(Player player)
    {
        LoadLevelValue(player);
        diamonds.Show(player.diamond);
        energy.Show(player.energy);
    }

    /// <summary>A mark behind the level tells developers that saves on the server are switched off.</summary>
    void LoadLevelValue(Player player)
    {
        var value = (player.heroLevel, player.IsForbiddenSavePlayer);
        if (levelValue == value) return;
        levelValue = value;
        heroLevel.Text = $"{player.heroLevel}{(player.IsForbiddenSavePlayer ? "'" : "")}";
        heroLevelImage.PictureName = ResourceManager.GetLevelImageName(player.heroLevel);
    }
}
