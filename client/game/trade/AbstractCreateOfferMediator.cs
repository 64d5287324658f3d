/*
 * Holds the two chosen goods and the buttons of a trade window, while subclasses supply the
 * amounts, the selection dialogs and the action on confirming. A click on a slot opens a dialog,
 * whose callback stores the good and updates the buttons. Resetting, choosing a good and receiving
 * the player's own offers all lead to UpdateButtonStates, the one place that decides whether
 * confirming is possible.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <summary>A window in which the player sets up a trade of one good for another.</summary>
public abstract class AbstractCreateOfferMediator : AbstractContent
{
    [Wired] private readonly TradingResourceSlotView offerSlot = null!, demandSlot = null!;
    [Wired] private readonly ButtonComponent resetButton = null!, confirmButton = null!;

    protected ResourceType? OfferedGood { get; private set; }

    protected ResourceType? DemandedGood { get; private set; }

    [field: Inject]
    protected ITradeModelDataProvider Trades { get; private set; } = null!;

    [field: Inject]
    protected IResourceModelDataProvider Resources { get; private set; } = null!;

    [field: Inject]
    protected OpenDialogCommand OpenDialog { get; private set; } = null!;

    protected abstract Dialog<GoodSelectionData> OfferSelection { get; }

    protected abstract Dialog<GoodSelectionData> DemandSelection { get; }

    protected abstract int GetOfferAmount();

    protected abstract int GetDemandAmount();

    protected abstract void OnConfirmButtonClicked();

    protected override void SetupUI()
    {
        // The data is built at the click, not during setup, so the dialog gets the good that is
        // chosen on the other side at that moment.
        offerSlot.SetupButton(
            () => OpenDialog.Execute(OfferSelection, new GoodSelectionData(DemandedGood, OnOfferResourceSelected)));
        demandSlot.SetupButton(
            () => OpenDialog.Execute(DemandSelection, new GoodSelectionData(OfferedGood, OnDemandResourceSelected)));
        resetButton.OverwriteOnClickListener(OnResetButtonClicked);
        confirmButton.OverwriteOnClickListener(() =>
        {
            // Disabling the button does not stop a double-click, because the server's answer can enable the button in between.
            Stage.Get<EventSystem>().IgnoreRepeatedClicks();
            // Comes before the subclass's action, so that a button update caused by that action is
            // not undone here.
            confirmButton.DeactivateButton();
            OnConfirmButtonClicked();
        });
        // Calls the subclass's override too, so that override runs before the rest of the
        // subclass's SetupUI.
        OnResetButtonClicked();
    }

    /// <summary>
    /// Overrides should call this first: it clears both goods, on which the limits and button
    /// states depend.
    /// </summary>
    protected virtual void OnResetButtonClicked()
    {
        OfferedGood = null;
        DemandedGood = null;
        offerSlot.Reset();
        demandSlot.Reset();
        UpdateButtonStates();
    }

    protected virtual void OnBackendDataReceived(IReadOnlyList<TradeOffer> ownOffers) => UpdateButtonStates();

    protected virtual void OnOfferResourceSelected(IGoodsInfo good)
    {
        OfferedGood = good.GetResourceType();
        offerSlot.SetResourceSelected(good);
        UpdateButtonStates();
    }

    protected virtual void OnDemandResourceSelected(IGoodsInfo good)
    {
        DemandedGood = good.GetResourceType();
        demandSlot.SetResourceSelected(good);
        UpdateButtonStates();
    }

    /// <summary>
    /// Must run after each change of a good or an amount. Offering 10 of one good for 5 of another
    /// can be confirmed, but not for 0, nor for the same good. Resetting needs only one chosen
    /// good.
    /// </summary>
    protected void UpdateButtonStates()
    {
        confirmButton.SetButtonActive(
            OfferedGood is not null && DemandedGood is not null && OfferedGood != DemandedGood
            && GetOfferAmount() >= 1 && GetDemandAmount() > 0);
        resetButton.SetButtonActive(OfferedGood is not null || DemandedGood is not null);
    }

    [Inject]
    private void Listen(OwnTradeOffersUpdatedSignal updated) => Subscribe(updated, OnBackendDataReceived);
}
