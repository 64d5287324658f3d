/*
 * Adds the two amount inputs and their limits to the trade window. The offer is capped by what the
 * player owns, and the demand by the worth of the offer times the lowest and highest trade ratio.
 * Choosing a good or changing the offered amount recalculates the demand limits and then suggests
 * a demand of equal worth. Confirming runs the command, and the next list of own offers triggers
 * the feedback unless the offer was refused.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <summary>The window for making an offer to other players. Limits for the price keep the trades fair.</summary>
public sealed class CreateOfferTraderMediator : AbstractCreateOfferMediator
{
    [Wired] private readonly IntegerNumberInputView offerAmount = null!, demandAmount = null!;
    [Wired] private readonly Animator feedback = null!;

    [Inject] private readonly CreateOfferCommand createOffer = null!;

    /// <summary>
    /// Set when creating an offer fails, and cleared by the next list of own offers, so one refusal
    /// suppresses the feedback once.
    /// </summary>
    private bool isRefused;

    /// <summary>
    /// Both sides share one dialog; the callback in its data determines which slot receives the
    /// good.
    /// </summary>
    protected override Dialog<GoodSelectionData> OfferSelection => DialogConstants.TraderGoodSelection;

    protected override Dialog<GoodSelectionData> DemandSelection => DialogConstants.TraderGoodSelection;

    protected override int GetOfferAmount() => offerAmount.CurrentValue;

    protected override int GetDemandAmount() => demandAmount.CurrentValue;

    protected override void SetupUI()
    {
        base.SetupUI();
        // The limits are updated before the suggestion, so that it is set against the new range
        // and not the old one.
        offerAmount.ValueChanged += _ =>
        {
            UpdateDemandCaps();
            SuggestDemand();
            UpdateButtonStates();
        };
        // Does not suggest a demand, because that would overwrite the amount the player has just
        // entered.
        demandAmount.ValueChanged += _ => UpdateButtonStates();
    }

    protected override void OnResetButtonClicked()
    {
        // Clears the goods first, so that the worth of the offer is already 0 while the inputs are
        // being reset.
        base.OnResetButtonClicked();
        foreach (var input in (IntegerNumberInputView[])[offerAmount, demandAmount])
        {
            input.MinimumValue = 0;
            input.MaximumValue = int.MaxValue;
            input.CurrentValue = 0;

            // Until a good is chosen, the button for the highest amount sets 0.
            input.OverrideMaxButtonAmount = 0;
        }
    }

    protected override void OnOfferResourceSelected(IGoodsInfo good)
    {
        base.OnOfferResourceSelected(good);
        FollowChoice(offerAmount);
    }

    protected override void OnDemandResourceSelected(IGoodsInfo good)
    {
        base.OnDemandResourceSelected(good);
        FollowChoice(demandAmount);
    }

    protected override void OnConfirmButtonClicked()
    {
        // Neither good is null here, because the confirm button is active only when both are
        // chosen.
        var offer = new Resource(OfferedGood!, GetOfferAmount());
        var demand = new Resource(DemandedGood!, GetDemandAmount());
        Attempt(() => createOffer.Execute(offer, demand), () => isRefused = true);
    }

    // The list also arrives after the server has refused an offer.
    protected override void OnBackendDataReceived(IReadOnlyList<TradeOffer> ownOffers)
    {
        base.OnBackendDataReceived(ownOffers);
        if (!isRefused)
            feedback.SetTrigger("Show");
        isRefused = false;
        // The stock of the offered good may have changed, so the limits are calculated again.
        UpdateOfferCaps();
        UpdateDemandCaps();
    }

    private void FollowChoice(IntegerNumberInputView input)
    {
        // The offer comes first, because the demand limits and the suggestion build on the offered
        // amount.
        UpdateOfferCaps();
        UpdateDemandCaps();
        SuggestDemand();
        UpdateButtonStates();
        input.Select();
    }

    private void UpdateOfferCaps()
    {
        offerAmount.MaximumValue = OfferedGood is null ? 0 : Resources.GetCurrentResource(OfferedGood).Value;
        offerAmount.OverrideMaxButtonAmount = null;
    }

    /// <summary>
    /// Rounds inwards, so that whole amounts stay within the ratios. For a worth of 25 and ratios
    /// of 0.5 and 1.5, the range 12.5 to 37.5 becomes 13 to 37. Without both goods the range is 0
    /// to 0.
    /// </summary>
    private void UpdateDemandCaps()
    {
        var worth = WorthOfOffer();
        (demandAmount.MinimumValue, demandAmount.MaximumValue) =
            ((int)MathF.Ceiling(worth * Trades.GetMinTradeRatio()), (int)MathF.Floor(worth * Trades.GetMaxTradeRatio()));
        demandAmount.OverrideMaxButtonAmount = null;
    }

    private void SuggestDemand()
    {
        // The cast drops the fraction: a worth of 12.75 suggests 12.
        if (OfferedGood is not null && DemandedGood is not null)
            demandAmount.CurrentValue = (int)WorthOfOffer();
    }

    private float WorthOfOffer() => OfferedGood is null || DemandedGood is null
        ? 0
        : Trades.GetResourceRatio(OfferedGood, DemandedGood) * offerAmount.CurrentValue;
}
