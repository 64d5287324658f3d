using Tessary.Client.Game.Trade;
using Tessary.Client.Game.Trade.Merchants;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class TradeSamples
{
    [Sample("MerchantCreateOffer")]
    public static void Merchant(TestClient client) =>
        client.Get<IMerchantsTradeViewModelDataManipulator>().SetCurrentTrade(new MerchantsConfig(new() { id = 1 }), null);

    [Sample]
    public static GoodSelectionData Selection() => new(null, _ => { });
}
