using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class GuestTroopsTests() : WorldTest(StartingWorld.Advanced)
{
    [Theory]
    [InlineData("M_Orcs_Barracks", "mc")]
    [InlineData("M_Fairies_Barracks", "tg")]
    public async Task Guests_train_stronger_troops_of_every_class_for_either_people(string home, string prefix)
    {
        foreach (var race in new[] { "humans", "elves" })
        {
            var client = await NewPlayerAsync(race);
            World.Visit(client.Guest.playerId, turn =>
            {
                var camp = turn.City.Buildings.Single(each => each.Blueprint.Design.BaseName == home);
                var own = Units.Of(turn.City.People);
                Assert.Equal(["lm", "lr", "ma", "hm", "hr"], camp.Blueprint.Products.Select(each => each.Resource[^2..]));
                Assert.All(camp.Blueprint.Products, product =>
                {
                    var unit = own.Single(each => each.BaseName == product.Resource);
                    var common = own.First(each => each.Class == unit.Class);
                    Assert.StartsWith(prefix, unit.Id);
                    Assert.True(unit.HitPoints > common.HitPoints && unit.Damage > common.Damage);
                });
                Assert.Equal(
                    Queues.TrainingSize(turn.City) / Units.MaxWeight,
                    Queues.LargestOrder(turn.City, camp, camp.Blueprint.Products[3]));
                Assert.Distinct(
                    turn.City.Buildings.Select(each => each.Blueprint.Design).Where(each => each.HasQueue)
                        .Select(BlueprintRecords.QueueOf));
            });
        }
    }

    [Theory]
    [InlineData("INS_UNIT_HM_1", "hb_hm_3")]
    [InlineData("INS_UNIT_MC_HM_1", "mc_hm_1")]
    [InlineData("INS_UNIT_TG_HM_1", "tg_hm_1")]
    public async Task Volunteers_join_as_the_troops_that_their_item_names(string item, string troops)
    {
        var client = await NewPlayerAsync();
        World.Visit(client.Guest.playerId, turn => turn.Give(Reward.Item(item)));
        var id = (await client.DoAsync(new RequestInventoryServiceGetItems()))
            .One<ResponseInventoryServiceUpdateItems>().ResponseData.Single(each => each.subtype == item).id;

        var gained = (await client.DoAsync(new RequestInventoryServiceUseItem(id))).One<ResponseArmyServiceAddUnit>()
            .ResponseData;

        Assert.Equal(troops, gained.unitTypeId);
        Assert.True(gained.size > 0);
    }
}
