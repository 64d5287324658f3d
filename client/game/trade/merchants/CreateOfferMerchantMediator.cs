using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade.Merchants;

/// <summary>The window for a trade with a merchant. The amount is limited by the level of the main hall.</summary>
public sealed class CreateOfferMerchantMediator : AbstractCreateOfferMediator
{
    [Wired] private readonly Text offerAmount = null!, demandAmount = null!;
    [Wired] private readonly BaseTooltipWithParam offerTooltip = null!, demandTooltip = null!;
    [Wired] private readonly Node spinner = null!;

    [Inject] private readonly IMerchantsTradeViewModelDataProvider trade = null!;
    [Inject] private readonly CreateTradeWithMerchantCommand createTrade = null!;
    [Inject] private readonly MerchantsFinishedTradeSuccessfullySignal.Trigger finished = null!;

    protected override Dialog<GoodSelectionData> OfferSelection => DialogConstants.MerchantGoodSelectionOffer;

    protected override Dialog<GoodSelectionData> DemandSelection => DialogConstants.MerchantGoodSelectionDemand;

    protected override int GetOfferAmount()
    {
        var most = trade.SelectedMetaData?.TradeAmount ?? 0;
        return OfferedGood is null ? most : Math.Min(most, Resources.GetCurrentResource(OfferedGood).Value);
    }

    protected override int GetDemandAmount() => OfferedGood is null || DemandedGood is null
        ? 0
        : (int)(Trades.GetResourceRatio(OfferedGood, DemandedGood) * GetOfferAmount());

    protected override void SetupUI()
    {
        base.SetupUI();
        if (trade.SelectedMerchant is null)
        {
            Close();
            return;
        }

        spinner.SetActive(false);
        var explanation = new TextWithTitleTooltipParams(
            this._("MERCHANT|Traded amount"), this._("MERCHANT|The amount you can trade increases with your Main Hall level."));
        offerTooltip.SetParam(explanation);
        demandTooltip.SetParam(explanation);
    }

    protected override void OnResetButtonClicked()
    {
        base.OnResetButtonClicked();
        ShowAmounts();
    }

    protected override void OnOfferResourceSelected(IGoodsInfo good)
    {
        base.OnOfferResourceSelected(good);
        ShowAmounts();
    }

    protected override void OnDemandResourceSelected(IGoodsInfo good)
    {
        base.OnDemandResourceSelected(good);
        ShowAmounts();
    }

    protected override void OnConfirmButtonClicked()
    {
        var offer = new Resource(OfferedGood!, GetOfferAmount());
        var demand = new Resource(DemandedGood!, GetDemandAmount());
        spinner.SetActive(true);
        createTrade.Execute(trade.SelectedMerchant!.Id, offer, demand, hasTraded =>
        {
            if (hasTraded)
                finished.Fire(demand);
            if (!Node.IsAlive())
                return;
            spinner.SetActive(false);
            if (hasTraded)
                Close();
            else
                UpdateButtonStates();
        });
    }

    private void ShowAmounts()
    {
        offerAmount.Text = $"{GetOfferAmount()}";
        demandAmount.Text = $"{GetDemandAmount()}";
    }
}
