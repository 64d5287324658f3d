/*
 * Describes a merchant's active trade to the time-reduction window. State and remaining time come
 * from the merchant's latest record, while the total comes from the record given at opening.
 */
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Trade.Merchants;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class MerchantTimeReductionParameter(Merchant merchant) : TimeReductionWindowParameter
{
    [Inject] private readonly UseTimeReductionItemForMerchantCommand useItem = null!;
    [Inject] private readonly IMerchantsModelDataProvider merchants = null!;

    // Looks the merchant up each time, because each update from the server replaces the merchants' records.
    private Merchant Current => merchants.GetMerchant(merchant.Id) ?? merchant;

    public override string GetText() => this._("MERCHANT|Merchant is busy...");

    public override int GetTotalTime() => merchant.AvailableIn;

    public override int GetRemainingTime() => Current.RemainingActiveTradingTime.GetRemainingWholeSeconds();

    /// <summary>
    /// Once the merchant leaves the active trading state, the button locks.
    /// </summary>
    public override bool ShouldActivateButton() => Current.State == MerchantState.Trade_Active;

    /// <summary>
    /// Passes the latest record, because the controller compares the item with that record's
    /// remaining time.
    /// </summary>
    public override void UseTimeReductionItem(ITimeReductionItem item) => useItem.Execute(Current, item);
}
