/*
 * Connects the leave warning's toggle and buttons to their commands. The toggle stores whether the
 * warning appears again, "no" closes only this popup, and "yes" announces the departure and closes
 * the whole negotiation dialog group.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>Warns the player that leaving the negotiation loses all goods that the spirits have already received.</summary>
public sealed class DiplomacyLeavePopupContentMediator : AbstractContent
{
    [Wired] private readonly Toggle neverAgainToggle = null!;
    [Wired] private readonly ButtonComponent yesButton = null!, noButton = null!;

    [Inject] private readonly ISettingsModelDataProvider settings = null!;
    [Inject] private readonly SettingsUpdateShouldPopupOnDiplomacyLeaveAppearCommand updateSetting = null!;
    [Inject] private readonly CloseDialogGroupCommand closeDialogGroup = null!;
    [Inject] private readonly DiplomacyWindowClosedSignal.Trigger windowClosed = null!;

    protected override void SetupUI()
    {
        // The toggle means "never again", so it is the inverse of the setting, here and in the
        // handler below. It is set before the handler is attached, so showing the stored value
        // does not write it back.
        neverAgainToggle.IsOn = !settings.ShouldShowPopupOnDiplomacyLeaveAppear();
        neverAgainToggle.ValueChanged += isOn => updateSetting.Execute(!isOn);
        noButton.OverwriteOnClickListener(Close);
        yesButton.OverwriteOnClickListener(() =>
        {
            windowClosed.Fire();
            closeDialogGroup.Execute(DialogCloseGroup.SPIRE_DIPLOMACY);
        });
    }
}
