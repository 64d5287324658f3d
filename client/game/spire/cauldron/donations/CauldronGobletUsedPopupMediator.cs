/*
 * Shows the outcome of drinking from a goblet and has the player confirm it. SetupUI reads the
 * current result once and shows the buttons that fit it: a choice between two effects on a
 * conflict, otherwise a single button to go on. GoOn and OnClickEffectSelection both end in
 * ConfirmGobletEffect, which locks the buttons while the command runs.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.FlyingIcons;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

/// <summary>The popup that shows whether a goblet of potion has triggered an effect.</summary>
public sealed class CauldronGobletUsedPopupMediator : AbstractContent
{
    [Wired] private readonly Image witchPortrait = null!;
    [Wired] private readonly GobletEffectOutcomeView gobletEffectOutcomeView = null!;
    [Wired] private readonly SpellFragmentRefundView spellFragmentRefundView = null!;
    [Wired] private readonly Node particleEffect = null!;
    [Wired] private readonly Template flyingFragmentTemplate = null!;
    [Wired] private readonly Text trophyGobletAmountText = null!, resultInfoText = null!;
    [Wired]
    private readonly ButtonComponent
        drinkNextButton = null!, finishButton = null!, keepOldButton = null!, applyNewButton = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;

    [Inject] private readonly ICauldronDataProvider cauldron = null!;
    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly CauldronConfirmGobletEffectCommand confirm = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;

    /// <summary>
    /// Includes the hidden buttons, so locking and unlocking need not know which ones are shown.
    /// </summary>
    private ButtonComponent[] Buttons => [drinkNextButton, finishButton, keepOldButton, applyNewButton];

    protected override void SetupUI()
    {
        // Without a result there is nothing to confirm, so the popup closes before any button is
        // set up.
        if (cauldron.GetCurrentTrophyGobletUsageResult() is not { } result)
        {
            Close();
            return;
        }

        var goblets = cauldron.GetNumberOfRemainingGoblets();
        // The handlers capture this result, so a click confirms the effect that was on display,
        // even if the provider holds another one by then.
        SetupButton(keepOldButton, result.IsConflict, () => OnClickEffectSelection(
            result.PreviousEffect, "NoPotionEffectIdForPreviousEffectDefined",
            "The previous potion effect is null but the \"keep old\" button was pressed"));
        SetupButton(applyNewButton, result.IsConflict, () => OnClickEffectSelection(
            result.NewEffect, "NoPotionEffectIdForNewEffectDefined",
            "The new potion effect is null but the \"apply new\" button was pressed"));
        // Without a conflict the goblet count decides: with 2 left the player can drink the next
        // one, with 0 only finish.
        SetupButton(drinkNextButton, !result.IsConflict && goblets > 0, () => GoOn(result, drinkNextButton));
        SetupButton(finishButton, !result.IsConflict && goblets == 0, () => GoOn(result, finishButton));
        witchPortrait.Sprite = sprites.GetWitchPortraitForCurrentPlayer();
        resultInfoText.Text = GetInfo(result);
        // Critical is tested before success, so a result that is both gets the stronger title.
        SetWindowTitle(
            result.IsCritical ? this._("CAULDRON|Wow!")
            : result.IsSuccess ? this._("CAULDRON|Success!")
            : this._("CAULDRON|Unfortunately..."));
        particleEffect.SetActive(result.IsCritical);
        trophyGobletAmountText.Text = this._("CAULDRON|%s left", goblets);
        spellFragmentRefundView.SetupSpellFragmentsRefund(result.FragmentRefund);
        gobletEffectOutcomeView.SetGobletEffects(result);
    }

    /// <summary>
    /// The listener is replaced even on a hidden button, so none keeps a handler from an earlier
    /// setup.
    /// </summary>
    private static void SetupButton(ButtonComponent button, bool isShown, Action action)
    {
        button.Node.SetActive(isShown);
        button.OverwriteOnClickListener(action);
    }

    /// <summary>
    /// The first matching pattern wins. Conflict comes first because a conflicting result may also
    /// count as a success, and the player must then be told to choose.
    /// </summary>
    private string GetInfo(ITrophyGobletUsageResult result) => result switch
    {
        { IsConflict: true } => this._("CAULDRON|It seems we triggered a Potion Effect that is already active. "
            + "You can only keep one, my Lord. Select wisely!"),
        { IsSuccess: true } =>
            this._("CAULDRON|After drinking from the Trophy Goblet, you feel magical powers flowing through you. "
            + "A Potion Effect has been triggered!"),
        _ => this._("CAULDRON|This Trophy Goblet didn't trigger a Potion Effect. Maybe we should have used more ingredients?"),
    };

    /// <summary>
    /// Used only by the buttons shown without a conflict, where there is no effect to choose; the
    /// id passed on is therefore 0.
    /// </summary>
    private void GoOn(ITrophyGobletUsageResult result, ButtonComponent button)
    {
        // The refunded fragments fly from the pressed button, and only if there is a refund.
        if (result.FragmentRefund.HasRefund)
            fly.Execute(new UIFlyingBlimpParameter(flyingFragmentTemplate, button.Node));
        ConfirmGobletEffect(0);
    }

    /// <summary>
    /// A null effect is recorded as an error and nothing is confirmed, so the popup stays open with
    /// its buttons usable.
    /// </summary>
    private void OnClickEffectSelection(IGobletEffect? effect, string error, string message)
    {
        if (effect is null)
            ErrorTracking.RecordException(error, message);
        else
            ConfirmGobletEffect(effect.Id);
    }

    private void ConfirmGobletEffect(int gobletEffectId)
    {
        // Locks the buttons before the command starts, so that a second click cannot confirm the
        // same goblet twice.
        foreach (var button in Buttons)
            button.DeactivateButton();
        loadingBlocker.Show();
        // The second callback undoes both steps, the lock and the spinner. This method itself does
        // not close the popup.
        Attempt(() => confirm.Execute(gobletEffectId), () =>
        {
            foreach (var button in Buttons)
                button.ActivateButton();
            loadingBlocker.Hide();
        });
    }
}
