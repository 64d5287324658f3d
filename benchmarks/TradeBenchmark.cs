/*
 * Opens the trader's tab of offers and hands the client invented replies as if the backend had
 * sent them. The first ratio compares the arrival of a long list with that of a short one. The
 * second compares changing the filter while one or the other list is shown.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Trade;
using Tessary.Platform.Ui.Controls;

namespace Tessary.Benchmarks;

/// <summary>A busy market against a quiet one.</summary>
internal sealed class TradeBenchmark : IBenchmark
{
    private const int Many = 1000, Few = 30;

    /// <summary>
    /// The offers pick from these with a fixed remainder of 6, so the number of goods must change
    /// together with that code.
    /// </summary>
    private static readonly string[] Goods = ["marble", "steel", "planks", "crystal", "scrolls", "silk"];

    public void Run(Report report)
    {
        using var session = new Session();
        session.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityTrader, session.Get<ICityModelDataProvider>().GetTrader()!,
            DialogConstants.TabTraderOffers);
        session.Host.RunFor(2);

        // Discards all requests, because the world's answers would replace the benchmark's offers with the world's own.
        ((MessageBackendSubscriber)session.Get<IQuorMessenger>()).SubscribeBackend((_, _, _) => { }, ConnectionProviderType.HTTP);
        var filter = session.Host.Stage.Scenes.FindAll<TradeOffersTabMediator>().Single().Node.GetInChildren<Dropdown>()!;

        report.Ratio("offers that arrive", 2.4, () => Receive(Many), () => Receive(Few));
        // Both sides run the same action. Only the list that is received in preparation differs.
        report.Ratio("choosing a good", 1.9, Choose, Choose, 1, () => Receive(Many), () => Receive(Few));

        void Receive(int count)
        {
            ((BackendMessageReceiver)session.Get<IQuorMessenger>())
                .ReceiveBackendMessage(new ResponseTradeServiceGetOtherPlayersTrades
                {
                    ResponseData = [.. Enumerable.Range(1, count).Select(Offer)],
                });
            session.Frame();
            session.Frame();
        }

        void Choose()
        {
            // Alternates between two entries, so that each call really changes the choice: 0
            // becomes 1, then 2, then 1 again.
            filter.Value = filter.Value == 1 ? 2 : 1;
            session.Frame();
            session.Frame();
        }
    }

    /// <summary>
    /// Everything derives from the number, so each run gets the same offers. The needed good lies 1
    /// to 5 places after the offered one, so the two always differ: number 13 offers 23 steel (13 %
    /// 6 = 1) and needs 23 scrolls ((13 + 1 + 2) % 6 = 4).
    /// </summary>
    private static PlayerTradeVO Offer(int id) => new()
    {
        id = id,
        offer = new CityGoodVO { good_id = Goods[id % 6], value = 10 + id % 97 },
        need = new CityGoodVO { good_id = Goods[(id + 1 + id / 6 % 5) % 6], value = 10 + id % 89 },
        trader = new PlayerVO { player_id = id, name = $"Neighbor {id}" },
        expiresIn = 3600 + id,
        feeRequired = id % 2 == 0,
    };
}
