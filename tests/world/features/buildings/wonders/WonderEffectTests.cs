using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class WonderEffectTests() : WorldTest(StartingWorld.Advanced)
{
    [Theory]
    [InlineData("Wonder1", WonderEffects.People)]
    [InlineData("Wonder2", WonderEffects.Admiration)]
    [InlineData("Wonder3", WonderEffects.Settlements)]
    public async Task A_wonder_makes_more_of_what_the_city_has(string wonder, string action)
    {
        var client = await NewPlayerAsync();
        World.Visit(client.Guest.playerId, turn =>
        {
            var city = turn.City;
            foreach (var sight in city.Buildings.Where(each => each.Blueprint.Role == Role.Culture))
                city.AdmiredUntil[sight.Id] = turn.Now + 3600;
            var with = Measure(city);
            Assert.True(WonderEffects.Of(city, action) > 0);

            city.Buildings.RemoveAll(each => each.Blueprint.Design.Key == wonder);

            Assert.Equal(0, WonderEffects.Of(city, action));
            Assert.True(Measure(city) < with);
        });

        int Measure(City city) => action switch
        {
            WonderEffects.People => Census.Of(city).Population - city.Buildings.Sum(
                each => each.Blueprint.Design.Key == wonder ? each.Finished!.Population : 0),
            WonderEffects.Admiration => Census.Of(city).HelpCulture,
            _ => GuestPeople.Boosts(city).Sum(boost => boost.Percent),
        };
    }

    [Fact]
    public async Task Spells_leave_mana_and_orcs_bring_goods_along()
    {
        var client = await NewPlayerAsync();
        var before = await client.StockAsync();
        var after = await client.DoAsync(new RequestSpellServiceCastSpell(Spells.Knowledge));
        var mana = after.Stock()[Resources.Mana] - before[Resources.Mana];
        Assert.True(mana > 0);
        Assert.Equal(mana, after.One<ResponseEffectsServiceUpdateCounters>().ResponseData.Single().counter);

        var armory = 0;
        World.Visit(client.Guest.playerId, turn =>
        {
            var building = turn.City.Buildings.First(each => each.Blueprint.Role == Role.Armory && each.IsConnected);
            var blueprint = Blueprints.Get(turn.City.People, "Armory", 12);
            turn.City.Put(
                building with
                {
                    BlueprintId = blueprint.Id,
                    Activity = Activity.Producing,
                    Option = 1,
                    Due = turn.Now,
                    OrderedProduct = null
                });
            armory = building.Id;
        });
        var found = (await client.DoAsync(new RequestCityProductionServicePickupProductionDetails([armory])))
            .One<ResponseCityProductionServicePickupProductionDetails>().ResponseData.Single().cityResource.resources;

        Assert.True(found[Resources.Orcs] > 0);
        Assert.Contains(found.Keys, resource => resource.StartsWith("sentient"));
    }

    [Fact]
    public async Task What_a_wonder_adds_to_each_pickup_cannot_be_had_every_few_minutes()
    {
        var client = await NewPlayerAsync();
        World.Visit(client.Guest.playerId, turn =>
        {
            var city = turn.City;
            Production.Rest(city, city.Find(Role.Trader)!, city.Now);

            city.Now += Blueprints.EarlyPickupSeconds;
            Assert.Empty(Production.Pickup(city, city.Find(Role.Trader)!));
            city.Now += 4 * 3600;
            Assert.NotEmpty(Production.Pickup(city, city.Find(Role.Trader)!));
        });
    }
}
