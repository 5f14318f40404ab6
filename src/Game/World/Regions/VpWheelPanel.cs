/*
 * Shows the bonus wheel, lets the player spin it and plays the spin. A press on the spin button
 * has the player's world draw the multiplier at once; the WheelSpin made from it only moves the
 * arrow to a matching section. While that spin is set, Step advances it and Refresh returns early,
 * so the buttons and texts don't give away the result. FinishSpin ends it, whether the arrow has
 * come to rest or the player leaves before that, and must have run before Celebrate, which reads
 * the buttons that Refresh has set.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;
using Advice = AdvisorManager.Advice;

/// <summary>The wheel that multiplies the victory points of the next hours.</summary>
public sealed class VpWheelPanel : ViewPanel, IStep
{
    public readonly Button spinButton, watchAdButton, diamondsButton, exitButton;

    readonly GameManager gameManager;
    readonly Node arrow = new Image("Regions/WheelArrow") { Place = new(320, 254, 640, 640), Touchable = false };
    readonly Label value = new() { Style = Theme.Outlined(150) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(1032, 244, 556, 176) };
    readonly Label timer = new() { Style = Theme.Body(36) with { Font = Font.Bold }, Align = TextAlign.Middle, Lines = 1, Place = new(1032, 424, 556, 56) };
    readonly Label spinText, diamondsText, freeSpin = new() { Style = Theme.Body(34) with { Font = Font.Bold }, Align = TextAlign.Middle, Lines = 1, Place = new(1012, 900, 596, 50) };
    readonly Node respin;
    readonly Particles sparks = Swarms.Make(new("City/Sparkle")
    {
        Life = new(0.5f, 1.1f), Size = new(30, 84), Growth = Swarms.Shrinking, Speed = new(20, 130), Gravity = new(0, -60), Turn = new(-60, 60),
    });
    /// <summary>
    /// Set from a successful press until FinishSpin, otherwise null; IsSpinning, Step and Refresh
    /// all go by it.
    /// </summary>
    WheelSpin? spin;
    (DateTime Now, DateTime FreeSpin) told;
    /// <summary>
    /// Time that has passed but is not yet turned into steps of the wheel; what is left over is
    /// carried into the next frame.
    /// </summary>
    float waitingSeconds;

    public VpWheelPanel(GameManager gameManager, Action onExit)
    {
        sparks.Place = new(1092, 272, 436, 140);
        this.gameManager = gameManager;
        var texts = gameManager.languageManager;
        Content =
        [
            Theme.Panel(new(250, 120, 1420, 880)),
            Theme.TitlePlate(new(560, 64, 800, 124)),
            new Label(texts.vpGenerationBonusTitleText) { Style = Theme.Outlined(58), Align = TextAlign.Middle, Lines = 1, Place = new(640, 76, 640, 86) },
            exitButton = new() { Look = Theme.CloseButton, Place = new(1594, 82, 108, 108), Pressed = onExit },
            new Image("Kit/Halo") { Place = new(240, 174, 800, 800) },
            new Image("Regions/Wheel") { Place = new(320, 254, 640, 640) }, arrow,
            Theme.Stretched("Kit/Inset", new(1012, 236, 596, 264), 0.7f), sparks, value, timer,
            new Label(string.Format(texts.vpGenerationBonusDescription, VpGenerator.BonusPeriodLengthInHours))
            {
                Style = Theme.Body(30) with { LineSpacing = 1.15f }, Align = TextAlign.Middle, Lines = 6, Place = new(1012, 508, 596, 214),
            },
            spinButton = new()
            {
                Look = Theme.GoldButton, Place = new(1130, 780, 360, 116), Breathes = true, Pressed = OnSpinButton,
                Children = [spinText = new(texts.vpGenerationBonusSpinText) { Style = Theme.Outlined(56), Lines = 1 }],
            },
            respin = new()
            {
                Place = new(1012, 730, 596, 170),
                Children =
                [
                    new Label(texts.vpGenerationBonusRespinText[0])
                    {
                        Style = Theme.Body(36) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(0, 0, 596, 52),
                    },
                    new Row
                    {
                        Place = new(0, 58, 596, 104), Along = Along.Apart,
                        Children =
                        [
                            watchAdButton = new()
                            {
                                Look = Theme.BlueButton, Width = 250, Height = 104, Pressed = OnAdButton, Children = [new Image("Advisor/Video") { Size = new(82) }],
                            },
                            new Label(texts.vpGenerationBonusRespinText[1]) { Style = Theme.Body(30) with { Font = Font.Bold }, Lines = 1 },
                            diamondsButton = new()
                            {
                                Look = Theme.GoldButton, Width = 250, Height = 104, Pressed = OnDiamondsButton,
                                Children = [diamondsText = new($"{Diamond.VpWheelRespinCost}{ResourceManager.GetIconNameForDiamond()}") { Style = Theme.Outlined(50), Lines = 1 }],
                            },
                        ],
                    },
                ],
            },
            freeSpin,
        ];
    }

    /// <summary>
    /// Looked up at each use and not kept in a field, so the panel follows the player if that
    /// object is replaced.
    /// </summary>
    PlayerWorld World => gameManager.player.playerWorld;
    DateTime Now => gameManager.rules.clock.CurrentDateTime;

    public bool IsSpinning => spin != null;

    /// <summary>
    /// The arrow is placed here because Refresh writes only buttons and texts.
    /// </summary>
    public void Show(DateTime now)
    {
        ShowArrow(World.vpWheelArrowRotate);
        Refresh(now);
        Open();
    }

    public void Refresh(DateTime now)
    {
        // The multiplier is drawn before the arrow moves, so a refresh during the turn could show
        // it too early. FinishSpin refreshes once the turn is over.
        if (IsSpinning) return;
        var (texts, generator) = (gameManager.languageManager, World.vpGenerator);
        bool isActive = World.IsVpGenerationBonusActive(now), isFree = World.IsVpWheelSpinFree(now);
        // The spin button and the row for another spin share one area of the panel, so exactly one
        // of them is active.
        spinButton.Active = isFree;
        respin.Active = freeSpin.Active = !isFree;
        GameObjectUtil.SetButtonInteractableWithInnerText(true, spinButton, spinText, colorReverted: false);
        // Asked at each refresh, which is also how the button comes back after OnAdButton has
        // disabled it.
        watchAdButton.Enabled = gameManager.adMobManager.IsAdLoaded(AdMobManager.AdUnitType.VpWheel);
        GameObjectUtil.SetButtonInteractableWithInnerText(gameManager.player.diamond >= Diamond.VpWheelRespinCost, diamondsButton, diamondsText, colorReverted: false);

        // The texts are written anew only when the second has changed, or the wheel's free spin.
        if (told == (now, generator.freeSpinDateTime)) return;
        // From here on only texts are written; the buttons above are set at every call, since ads
        // and diamonds can change while both of these values stay the same.
        told = (now, generator.freeSpinDateTime);
        // Without a running bonus the wheel tells 1x, whatever multiplier the generator still
        // holds.
        value.Text = $"{(isActive ? generator.bonusMultiplier : 1)}x";
        timer.Text = isActive ? texts.vpGenerationBonusTimerText + DateUtil.FormatAsCountdown(generator.bonusEndDateTime - now) : texts.vpGenerationNoBonusTimerText;
        freeSpin.Text = texts.vpGenerationBonusRespinText[2] + DateUtil.FormatAsCountdown(generator.freeSpinDateTime - now);
    }

    /// <summary>What was drawn holds already; only the arrow has yet to tell it.</summary>
    void OnSpinButton()
    {
        var advisor = gameManager.advisorManager;
        if (IsSpinning) return;
        // Read before the draw, so the turn starts from the angle that was stored until now.
        float angle = World.vpWheelArrowRotate;
        uint multiplier = World.SpinVpWheel(Now);
        // Zero means that nothing was drawn: the panel stays as it is, and no advice is completed.
        if (multiplier == 0) return;
        gameManager.log.Log($"Multiplier: {multiplier}");
        advisor.currentTrigger = Regions_VpBonusWheelSpin;
        if (!advisor.IsRegionsVpBonusWheelSpinCompleted()) advisor.AdvanceToAdvice(Advice.RegionsVpBonusWheelSpinCompleted);
        if (advisor.currentInGameAdvice == AdvisorManager.InGameAdvice.SpinVpBonusWheel) advisor.CompleteCurrentInGameAdvice();
        // Brings the angle into 0 to 360 for a start of -360 or more: -30 becomes 330, and 400
        // becomes 40. It affects only the way to the top, as WheelSpin sets the arrow to 0 there
        // and brakes from that point.
        spin = WheelSpin.To(multiplier, (angle + 360) % 360, gameManager.rules.random);
        // Stays disabled until FinishSpin enables it again.
        exitButton.Enabled = false;
        GameObjectUtil.SetButtonInteractableWithInnerText(false, spinButton, spinText, colorReverted: false);
    }

    public void Step(FrameTime time)
    {
        if (spin == null) return;
        // The wheel moves in fixed steps of 0.015 seconds, because the resting angle depends on
        // the step length and must not vary with the frame rate. A frame of 0.05 seconds makes
        // three steps and leaves 0.005 waiting. The loop also ends when the spin is over, even if
        // time remains.
        for (waitingSeconds += time.Delta; waitingSeconds >= WheelSpin.StepSeconds && !spin.IsOver; waitingSeconds -= WheelSpin.StepSeconds)
        {
            // Compared around a single step, so that each change of section is heard, also when a
            // long frame makes several steps.
            int section = spin.Section;
            spin.Step();
            if (spin.Section != section) gameManager.audioManager.PlayWheelSpin();
        }
        ShowArrow(spin.Angle);
        if (!spin.IsOver) return;
        // Comes first because its Refresh writes the new multiplier and chooses between spin
        // button and respin row; Celebrate then animates what is active.
        FinishSpin();
        Celebrate();
        if (!gameManager.advisorManager.IsRegionsVpBonusWheelAfterSpin()) gameManager.advisorManager.LoadAdvisorScene(Advice.RegionsVpBonusWheelAfterSpin);
    }

    /// <summary>The arrow has told what was drawn.</summary>
    void Celebrate()
    {
        const int Sparks = 30;
        // The sparks wait until the number has been stamped.
        value.Stamp(then: () => sparks.Emit(Sparks));
        timer.FadeIn();
        (spinButton.Active ? spinButton : respin).FadeIn();
        // Hidden while a spin is free, so there is nothing to fade in then.
        if (freeSpin.Active) freeSpin.FadeIn();
    }

    /// <summary>Also when the player leaves before the arrow rests.</summary>
    public void FinishSpin()
    {
        // Without a spin there is nothing to finish, so the call may be made at any time.
        if (spin == null) return;
        while (!spin.IsOver) spin.Step();
        // The remaining steps were run through above, so a turn that is cut short stores the same
        // angle as one watched to its end. Show places the arrow by it next time.
        World.vpWheelArrowRotate = spin.Angle;
        gameManager.player.SaveLocalData();
        ShowArrow(spin.Angle);
        // Must be cleared before the Refresh below, which returns early as long as a spin is set.
        spin = null;
        // Drops the unused rest of a frame, so the next spin doesn't start with it.
        waitingSeconds = 0;
        exitButton.Enabled = true;
        Refresh(Now);
    }

    /// <summary>
    /// WheelSpin counts its degrees against the clock, so the sign is turned here: an angle of 90
    /// becomes a rotation of -90.
    /// </summary>
    void ShowArrow(float angle) => arrow.Rotation = -angle;

    void OnAdButton()
    {
        // Disabled before the ad is asked for, until a later Refresh finds an ad loaded.
        watchAdButton.Enabled = false;
        gameManager.adMobManager.ShowAd(AdMobManager.AdUnitType.VpWheel);
    }

    void OnDiamondsButton()
    {
        // The sound belongs to a purchase that succeeded; the refresh follows either way.
        if (World.BuyVpWheelSpin(Now)) gameManager.audioManager.PlayPayDiamond();
        Refresh(Now);
    }
}
