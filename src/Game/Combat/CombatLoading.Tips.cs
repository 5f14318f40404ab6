/*
 * Chooses the line under the Fight button: nothing early in the tutorial, then an error or a
 * warning where one applies, otherwise the next general tip that suits the hero's level and the
 * kind of combat.
 */
using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class CombatLoading
{
    /// <summary>What a tip is good for.</summary>
    [Flags]
    public enum CombatType : byte { Story = 1, Pvp = 2, StoryOrPvp = 3 }

    /// <summary>By the tips' texts. The levels are the hero's.</summary>
    static readonly ImmutableArray<(uint minLevel, uint maxLevel, CombatType types)> TipRequirements =
    [
        .. Enumerable.Repeat((1u, Experience.MaxLevel, CombatType.StoryOrPvp), 10),
        (10, Experience.MaxLevel, CombatType.StoryOrPvp),
    ];

    /// <summary>
    /// The first case that holds wins, so a tip is taken, and the turn moved on, in the last case
    /// alone.
    /// </summary>
    void ReloadTip() => bottomText.Text =
        !advisorManager.IsSecondTutorialCombatCompleted() ? ""
        : !IsFullTeam() ? string.Format(LanguageManager.WhiteOutline, texts.combatLoadingFullTeamError)
        : player.heroLevel < combatManager.opponent!.heroLevel ? string.Format(LanguageManager.WhiteOutline, texts.combatLoadingLowLevelTip)
        : string.Format(LanguageManager.DarkOutline, $"{texts.combatLoadingTipPrefix} {texts.combatLoadingTips[TakeTip()]}");

    /// <summary>The tips take turns; those that don't fit are passed over.</summary>
    int TakeTip()
    {
        var type = combatManager.IsStoryCombat() ? CombatType.Story : CombatType.Pvp;
        // With 11 rows, a saved 10 and a hero of level 5, row 10 asks for level 10 and is passed
        // over; 11 wraps to row 0, and 1 is saved. The first ten rows suit both kinds of combat,
        // which lets the search end.
        uint tip = player.combatLoadingTip;
        while (!Fits(tip % (uint)TipRequirements.Length)) tip++;
        tip %= (uint)TipRequirements.Length;
        player.combatLoadingTip = tip + 1;
        player.SaveLocalData();
        return (int)tip;

        bool Fits(uint row)
        {
            var (minLevel, maxLevel, types) = TipRequirements[(int)row];
            return player.heroLevel >= minLevel && player.heroLevel <= maxLevel && types.HasFlag(type);
        }
    }
}
