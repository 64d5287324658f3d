/*
 * Shows a price with an accept and a cancel button and runs the callback that matches the player's
 * choice. UpdateUIWithData fills the dialog and sets the listeners, and both answers end in
 * CloseAndThen. A changing price is refreshed every second until it returns null, which counts as
 * cancelling.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Shop.Premium;

/// <summary>Asks the player to confirm that diamonds are spent. The player can turn off such questions.</summary>
public sealed class PremiumConfirmationContent : AbstractContent<PremiumConfirmationParams>
{
    [Wired] private readonly Text premiumValue = null!;
    [Wired] private readonly ButtonComponent cancelButton = null!, acceptButton = null!;
    [Wired] private readonly Toggle dontShowPremiumConfirmationToggle = null!;

    [Inject] private readonly ISettingsModelDataProvider settings = null!;
    [Inject] private readonly SettingsUpdateShowPremiumConfirmationSettingCommand updateSetting = null!;

    private DelayedCall? countdown;
    private Action? onCancel;

    public override void Leave() => CloseAndThen(onCancel);

    protected override void UpdateUIWithData(PremiumConfirmationParams data)
    {
        // New data may arrive while an earlier countdown is still running, and that one would go
        // on showing the old price.
        GameClock.RemoveDelayedCall(countdown);
        if (data.Price is { } price)
            countdown = GameClock.OneSecondCall(() =>
            {
                if (price() is { } now)
                    premiumValue.Text = now.AsFormattedPremiumAmount();
                else
                    Leave();
            });
        // A tick from an earlier question must not carry over to this one.
        dontShowPremiumConfirmationToggle.IsOn = false;
        premiumValue.Text = data.NeededPremium.AsFormattedPremiumAmount();
        onCancel = data.OnCancel;
        cancelButton.OverwriteOnClickListener(Leave);
        acceptButton.OverwriteOnClickListener(() =>
        {
            // The tick is saved only on accepting. Cancelling discards it.
            UpdateShowPremiumConfirmationSetting();
            CloseAndThen(data.OnAccept);
        });
    }

    protected override void OnDestroy()
    {
        // Otherwise the countdown would go on writing to a destroyed text.
        GameClock.RemoveDelayedCall(countdown);
        base.OnDestroy();
    }

    private void CloseAndThen(Action? answer)
    {
        // A double click must not pay twice.
        acceptButton.RemoveAllOnClickListeners();
        cancelButton.RemoveAllOnClickListeners();
        Close();
        answer?.Invoke();
    }

    private void UpdateShowPremiumConfirmationSetting()
    {
        // The toggle means "don't ask", so its value is inverted. The command runs only if the
        // setting really changes.
        var shouldAsk = !dontShowPremiumConfirmationToggle.IsOn;
        if (shouldAsk != settings.ShouldShowDiamondConfirmation())
            updateSetting.Execute(shouldAsk);
    }
}
