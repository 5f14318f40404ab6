/*
 * Shows one of three states of an enemy's extra reward: none offered, offered but the crystals are
 * missing, or offered and switchable. The whole row is the button, and the toggle in it is only a
 * display. A press doesn't change the state here: it runs the Pressed action that StoryCombatPanel
 * sets, and the row looks different only after Show is called with the new status.
 */
namespace Quenmara;

using static StoryInfo.ExtraRewardStatus;

/// <summary>What an enemy pays on top to those who bring power crystals. A press switches it on or off.</summary>
public sealed class StoryExtraReward : Button
{
    const float NonInteractableAlpha = 0.5f;
    const int MaxCrystals = 5;

    readonly GameRules rules;
    readonly Toggle toggle = new() { Place = new(824, 18, 128, 68) };
    readonly Node offer = new() { Place = new(30, 66, 922, 150) };
    /// <summary>
    /// Made once and reused for each enemy; Show hides those that aren't needed. Crystals beyond
    /// the fifth would get no icon.
    /// </summary>
    readonly Image[] extraRewardPowerCrystalIcons = [.. Enumerable.Range(0, MaxCrystals).Select(_ => new Image { Size = new(132) })];
    readonly Image extraRewardType = new() { Size = new(140) };
    readonly Label extraRewardValue = new() { Style = Theme.Outlined(70), Lines = 1 };
    readonly Label extraRewardTip = new() { Style = Theme.Body(29) with { Font = Font.Bold }, Lines = 1, Place = new(36, 206, 900, 42) };
    readonly Label noExtraRewardText;

    public StoryExtraReward(GameRules rules)
    {
        this.rules = rules;
        var texts = rules.languageManager;
        Size = new(982, 256);
        Look = new("Kit/RowDone", "Kit/RowDone", "Kit/Row", Slice.All(32), Sink: 3);
        offer.Children =
        [
            new Row { Size = new(440, 150), Gap = 6, Children = extraRewardPowerCrystalIcons },
            new Image("Kit/ArrowRight") { Place = new(456, 33, 84, 84) },
            new Image("Cards/Rays") { Place = new(566, -50, 250, 250) },
            new Row { Place = new(610, 0, 312, 150), Gap = 10, Children = [extraRewardType, extraRewardValue] },
        ];
        Children =
        [
            new Node
            {
                // Keeps the toggle and the texts from taking the press, which belongs to the
                // button around them.
                Fills = true, Touchable = false,
                Children =
                [
                    new Label(texts.storyCombatExtraRewardTitle) { Style = Theme.Outlined(42), Lines = 1, Place = new(34, 18, 760, 60) },
                    toggle, offer, extraRewardTip,
                    noExtraRewardText = new(texts.storyCombatNoExtraReward)
                    {
                        Style = Theme.Body(38) with { Font = Font.Bold }, Align = TextAlign.Middle, Lines = 1, Place = new(34, 96, 914, 90),
                    },
                ],
            },
        ];
    }

    /// <summary>Without a status the enemy offers nothing.</summary>
    public void Show(StoryTileEnemy.Configuration enemy, StoryInfo.ExtraRewardStatus? status)
    {
        bool hasCrystals = rules.player.storyInfo.HasPowerCrystals(enemy.extraRewardPowerCrystals);
        // Both are needed: an offer to accept, and the crystals to pay for it. The toggle shows
        // under the same condition.
        Enabled = status != null && hasCrystals;
        toggle.Active = Enabled;
        // The offer stays in view without the crystals, so that the player sees what he is
        // missing.
        offer.Active = extraRewardTip.Active = status != null;
        noExtraRewardText.Active = status == null;
        if (enemy.extraReward is not { } reward || status == null) return;

        foreach (var (i, icon) in extraRewardPowerCrystalIcons.Index())
        {
            // For three crystals icons 0 to 2 show and 3 and 4 are hidden. Only the shown ones may
            // look up their crystal, as the index would be out of range for the rest.
            icon.Active = i < enemy.extraRewardPowerCrystals.Length;
            if (icon.Active) icon.PictureName = $"UI3/PowerCrystalBig{(int)enemy.extraRewardPowerCrystals[i]}";
        }
        extraRewardType.PictureName = reward.GetIconSprite();
        extraRewardValue.Text = reward.GetRewardValueString(rules);

        // A status of On counts only while the crystals are there; without them the offer is
        // dimmed as if switched off.
        bool isOn = hasCrystals && status == On;
        toggle.IsOn = isOn;
        offer.Alpha = isOn ? 1 : NonInteractableAlpha;
        // The order of the tips matters: 0 for switched off, 1 for switched on, 2 for missing
        // crystals, which goes before the other two.
        extraRewardTip.Text = rules.languageManager.storyCombatExtraRewardTips[!hasCrystals ? 2 : isOn ? 1 : 0];
    }
}
