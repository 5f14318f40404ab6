/*
 * Draws one shield for each entry of SetBonusSlotCountReq and explains them in a shared tooltip.
 * Show keeps the present and the wanted level and repaints the shields at once. The tooltip's
 * lines are made from the kept levels when it is opened, so they match the item chosen then.
 */
namespace Quenmara;

/// <summary>The three steps of the bonus for wearing items of one set.</summary>
public sealed class SetBonuses : TooltipButton
{
    readonly LanguageManager texts;
    /// <summary>
    /// Step i belongs to level i + 1 and is reached when i is less than the level.
    /// </summary>
    readonly Step[] steps;

    sealed class Step : Node
    {
        readonly Image shield = new() { Fills = true };
        readonly Glow change = new("Hero/GemFocus");

        public Step(uint slotCount)
        {
            Size = new(92);
            Children = [change, shield, new Label($"{slotCount}") { Style = Theme.Outlined(38), Align = TextAlign.Middle, Lines = 1, Place = new(16, 14, 60, 56) }];
        }

        /// <summary>
        /// The shield shows how things would be with the chosen item. The glow appears only where
        /// that differs from now, so an active shield that glows is a gain and an inactive one a
        /// loss.
        /// </summary>
        public void Show(bool isActive, bool changes)
        {
            shield.PictureName = isActive ? "Hero/SetBonusOn" : "Hero/SetBonusOff";
            change.Active = changes;
            change.Tint = isActive ? gain : loss;
        }
    }

    static readonly Tint gain = new(LabelText.PositiveColor), loss = new(LabelText.NegativeColor);

    (uint Present, uint Wanted) level;

    public SetBonuses(LanguageManager texts, TextTooltip tooltip, Action opened)
    {
        this.texts = texts;
        Children =
        [
            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Fills = true },
            new Label(texts.setBonusesTooltipTitle)
            {
                Floats = true, Style = Theme.Body(27) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(10, 4, 310, 38),
            },
            new Row
            {
                Floats = true, Place = new(16, 42, 298, 92), Gap = 6, Along = Along.Middle, Children = steps = [.. ItemManager.SetBonusSlotCountReq.Select(count => new Step(count))],
            },
        ];
        Init(sharedExternalTooltip: tooltip, onTooltipActivationFunction: button =>
        {
            opened();
            tooltip.Explain(button, texts.setBonusesTooltipTitle, Describe());
        });
    }

    /// <summary>The level that the hero has, and the one with the chosen item on.</summary>
    public void Show(uint present, uint wanted)
    {
        level = (present, wanted);
        // From level 1 to 2, step 0 is on without a glow, step 1 is on and glows as a gain, and
        // step 2 stays off. From 2 to 1, step 1 is off and glows as a loss.
        foreach (var (i, step) in steps.Index()) step.Show(i < wanted, i < wanted != i < present);
    }

    /// <summary>
    /// Texts, values and slot counts are read by the same index, so each needs an entry for every
    /// step.
    /// </summary>
    IEnumerable<string> Describe()
    {
        for (int i = 0; i < steps.Length; i++)
        {
            uint count = ItemManager.SetBonusSlotCountReq[i];
            string requirement = string.Format(texts.setBonusesTooltipRequirements[count > 4 ? 1 : 0], count); // Polish has a form of its own from five on
            string line = $"{requirement}: {string.Format(texts.setBonusesTooltipBonusText[i], ItemManager.SetBonusValue[i])}";
            // Faded is a step reached neither now nor with the item, red one that would be lost.
            // The rest are reached with the item, whether new or already held, and look alike.
            yield return (i < level.Present, i < level.Wanted) switch
            {
                (false, false) => $"<alpha=#80>{line}",
                (true, false) => $"<color={LanguageManager.RedWarningColor}>{line}</color>",
                _ => $"<color=#005500>{line}</color>",
            };
        }
    }
}
