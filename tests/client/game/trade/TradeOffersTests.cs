using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Trade;

namespace Tessary.Client.Tests.Game;

public sealed class TradeOffersTests : CityTest
{
    private ITradeModelDataProvider Trades => Client.Get<ITradeModelDataProvider>();

    [Theory]
    [InlineData(100, 105)]
    [InlineData(101, 107)]
    [InlineData(7, 8)]
    public void The_fee_is_rounded_up_and_part_of_the_price(int asked, int price)
    {
        Inner<TradeOffersModel>().SetBaseTraderFee(0.05f);
        Offer(("marble", 10), ("steel", asked));

        Assert.Equal(price, Trades.GetOtherPlayersOffers()[0].Costs.Value);
    }

    [Theory]
    [InlineData(101, 100, 2)]
    [InlineData(120, 100, 3)]
    [InlineData(100, 150, 1)]
    [InlineData(100, 160, 0)]
    public void Stars_tell_a_bargain_from_a_bad_offer(int offered, int asked, int stars)
    {
        Offer(("marble", offered), ("steel", asked));

        Assert.Equal(stars, Trades.GetStarsForOffer(Trades.GetOtherPlayersOffers()[0]));
    }

    [Fact]
    public void An_accepted_offer_is_booked_at_once_and_a_missed_one_brings_the_true_stock()
    {
        Hold("marble 5, steel 100");
        Offer(("marble", 50), ("steel", 60));
        var sent = Intercept();

        Client.Get<AcceptTradeCommand>().Execute(Trades.GetOtherPlayersOffers()[0]);
        Assert.Equal("marble 55, steel 40", Text(Resources.GetResourcesByType(Marble, Steel)));
        Assert.Empty(Trades.GetOtherPlayersOffers());

        Receive(new ResponseTradeServiceAcceptPlayerTrade { ResponseData = false });
        Assert.Contains(sent, batch => batch.Requests[0] is RequestCityResourcesServiceGetResources);
        Assert.Contains(sent, batch => batch.Requests[0] is RequestTradeServiceGetOtherPlayersTrades);
    }

    [Fact]
    public void What_can_be_paid_comes_first_and_then_the_better_price()
    {
        Hold("marble 10, steel 100");
        Offer(("planks", 10), ("steel", 10), ("planks", 50), ("marble", 11), ("planks", 12), ("steel", 10));

        var order = Trades.GetOtherPlayersOffers().OrderDescending(new TradeOfferComparer(Trades, Resources));
        Assert.Equal([12, 10, 50], order.Select(offer => offer.OfferedResource.Value));
    }

    /// <summary>Each offer is what is given and what is asked for.</summary>
    private void Offer(params (string Good, int Amount)[] sides) => Receive(new ResponseTradeServiceGetOtherPlayersTrades
    {
        ResponseData =
        [
            .. sides.Chunk(2).Select((pair, id) => new PlayerTradeVO
            {
                id = id,
                offer = new() { good_id = pair[0].Good, value = pair[0].Amount },
                need = new() { good_id = pair[1].Good, value = pair[1].Amount },
                feeRequired = true,
            }),
        ],
    });
}
