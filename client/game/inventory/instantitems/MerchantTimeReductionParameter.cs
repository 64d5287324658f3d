using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Trade.Merchants;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class MerchantTimeReductionParameter(Merchant merchant) : TimeReductionWindowParameter
{
    [Inject] private readonly UseTimeReductionItemForMerchantCommand useItem = null!;
    [Inject] private readonly IMerchantsModelDataProvider merchants = null!;
    [Inject] private readonly IMerchantsConfigModelDataProvider configs = null!;

    // Every answer of the server brings new records of the merchants.
    private Merchant Current => merchants.GetMerchant(merchant.Id) ?? merchant;

    public override string GetText() => this._("MERCHANT|Merchant is busy...");

    public override int GetTotalTime() => (int)(configs.GetConfigForMerchant(merchant.Id)?.CooldownDuration ?? 0);

    public override int GetRemainingTime() => Current.RemainingActiveTradingTime.GetRemainingWholeSeconds();

    public override bool ShouldActivateButton() => Current.State == MerchantState.Trade_Active;

    public override void UseTimeReductionItem(ITimeReductionItem item) => useItem.Execute(Current, item);
}
