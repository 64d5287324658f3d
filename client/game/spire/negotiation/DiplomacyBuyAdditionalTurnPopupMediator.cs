/*
 * Offers one more turn after a lost negotiation, for premium currency. SetupUI reads the running
 * negotiation once and wires the buttons with its price and turn count. Buying closes the popup,
 * spends the premium and then requests the turn; if either step fails, OfferAgain opens the popup
 * anew. Leaving goes through the confirmation popup or, if that is switched off, ends the
 * negotiation directly.
 */
using System.Globalization;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyBuyAdditionalTurnPopupMediator : AbstractContent
{
    [Wired] private readonly Text spiritsText = null!;
    [Wired] private readonly ButtonComponent addTurnButton = null!, leaveButton = null!;

    [Inject] private readonly IDiplomacyDataProvider diplomacy = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly ISettingsModelDataProvider settings = null!;
    [Inject] private readonly SpireBuyExtraTurnCommand buyExtraTurn = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly CloseDialogGroupCommand closeDialogGroup = null!;
    [Inject] private readonly DiplomacyWindowClosedSignal.Trigger windowClosed = null!;

    public override void Leave()
    {
        if (settings.ShouldShowPopupOnDiplomacyLeaveAppear())
        {
            openDialog.Execute(DialogConstants.DiplomacyLeavePopup, closeGroup: DialogCloseGroup.SPIRE_DIPLOMACY);
            return;
        }

        // DiplomacyContentMediator listens to this signal and cancels the negotiation on the
        // server if it is in turn 2 or later and not won.
        windowClosed.Fire();
        closeDialogGroup.Execute(DialogCloseGroup.SPIRE_DIPLOMACY);
    }

    protected override void SetupUI()
    {
        // Both the negotiation and the count of unfinished spirits are needed for the text, so a
        // null in either closes the popup.
        if (diplomacy.CurrentSpireDiplomacyData is not { } data || diplomacy.GetNumberOfUnfinishedSpirits() is not { } spirits)
        {
            ErrorTracking.RecordException(
                "CurrentSpireDiplomacyDataNull",
                "DiplomacyBuyAdditionalTurnPopupMediator opened although diplomacyDataProvider.CurrentSpireDiplomacyData was null");
            Close();
            return;
        }

        spiritsText.Text = this._(
                spirits == 1 ? "SPIRE|You only need to convince %d Spirit." : "SPIRE|You only need to convince %d Spirits.",
                spirits)
            + this._("SPIRE| Do you want to buy an additional turn?");
        addTurnButton.SetText(data.ExtraTurnPremiumCosts.ToString(CultureInfo.CurrentCulture));
        addTurnButton.OverwriteOnClickListener(() =>
        {
            // Closes before the purchase begins, because OfferAgain may open the same popup again.
            Close();
            premiumHandler.Spend(
                data.ExtraTurnPremiumCosts,
                () => RequestOwners.Current.Attempt(() => buyExtraTurn.Execute(data.PointId, data.TotalTurns + 1), OfferAgain),
                OfferAgain);
        });
        leaveButton.OverwriteOnClickListener(Leave);
    }

    // Reopens this popup if the player cancels the purchase or the server refuses it.
    private void OfferAgain() =>
        openDialog.Execute(DialogConstants.BuyAdditionalTurnPopup, closeGroup: DialogCloseGroup.SPIRE_DIPLOMACY);
}
