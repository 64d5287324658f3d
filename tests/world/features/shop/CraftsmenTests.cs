/*
 * Compares building and production while the craftsmen are in town with the same a day later. The
 * test buys a villa and starts an order at each time, and looks at the diamonds, the duration and
 * the yield. Things begun on special terms have to keep them after the offer has ended.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class CraftsmenTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Hour = 3600, FreshBread = 3;

    [Fact]
    public async Task While_they_are_in_town_a_house_costs_less_and_an_order_keeps_their_terms()
    {
        var player = await NewPlayerAsync();
        var before = await player.StartupAsync();
        var college = before.city_map.entities.Single(each => each.cityentity_id == "A_Humans_College_1");
        // The place of the college is used for the villas, which stand two fields apart.
        await player.DoAsync(new RequestCityMapServiceRemoveBuilding(college.id));
        var diamonds = (await player.StockAsync())["premium"];

        await player.DoAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Villa1_1", college.x, college.y));
        Assert.Equal(diamonds - 225, (await player.StockAsync())["premium"]);
        World.Visit(player.Guest.playerId, turn =>
        {
            var site = Construction.Place(turn.City, "R_Humans_Villa1_1", college.x + 2, college.y);
            // The sale ends between buying and selling. The refund must be the 225 paid and not
            // the usual 300, so the diamonds stay as they were.
            turn.City.Sales = [];
            Construction.Sell(turn.City, site);
            Assert.Equal(diamonds - 225, turn.City.Stock["premium"]);
        });

        var id = before.city_map.entities.First(each => each.type == "production").id;
        var special = await OrderAsync();

        // Neither the house nor the order is sent again with each change.
        World.Grant(player.Guest.playerId, "supplies", 1);
        Assert.Empty((await player.DoAsync(new RequestCityResourcesServiceGetResources())).OfType<ResponseCityMapServiceReset>());
        Pass(24 * Hour);
        var usual = await OrderAsync();
        Assert.Equal((Hour / 2, Hour), (special.Seconds, usual.Seconds));
        Assert.Equal(usual.Yield * 3 / 2, special.Yield);
        await player.DoAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Villa1_1", college.x + 2, college.y));
        // The second villa costs the usual 300, which makes 525 together with the 225 for the
        // first.
        Assert.Equal(diamonds - 525, (await player.StockAsync())["premium"]);

        async Task<(int Seconds, int Yield)> OrderAsync()
        {
            // Whatever the building was doing is collected or called off first, so that the new
            // order can start. The map is read right after it, so the time left is the whole
            // duration.
            await player.AskAsync(new RequestCityProductionServicePickupProductionDetails([id]));
            await player.DoAsync(new RequestCityProductionServiceCancelProduction(id, 0));
            await player.DoAsync(new RequestCityProductionServiceStartProductions([id], FreshBread, 1));
            var map = (await player.StartupAsync()).city_map;
            var making = Assert.IsType<ProducingVO>(map.entities.Single(each => each.id == id).state);
            return (making.next_state_transition_in, making.current_product.revenue.resources["supplies"]);
        }
    }
}
