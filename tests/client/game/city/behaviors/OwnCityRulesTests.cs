using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Resources;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class OwnCityRulesTests : CityTest
{
    private const string Unconnected = "SetDisconnectedBubble SetFlatViewDisconnected SetDesaturation";

    [Theory]
    [InlineData("production", "idle", "SetIdleBubble", "SelectEntity", "")]
    [InlineData("production", "producing", "PlayingAnimation", "SelectEntity", "")]
    [InlineData("production", "finished", "SetCollectionBubble", "SelectEntityIfStorageIsFull", "CollectProduction")]
    [InlineData("production", "random", "SetCollectionBubble", "", "CollectProductionWithResponse")]
    [InlineData("production", "unconnected", Unconnected, "SelectEntity", "")]
    [InlineData("military", "idle", "SetIdleBubble", "SelectEntity", "")]
    [InlineData("military", "finished", "SetCollectionBubble", "SelectEntityIfStorageIsFull", "CollectProduction")]
    [InlineData("trader", "finished", "SetCollectionBubble", "SelectEntityIfStorageIsFull", "CollectProduction")]
    [InlineData("main_building", "idle", "", "SelectMainHallIfStorageIsFullAndHasNHBehaviour SelectEntity", "")]
    [InlineData("worker_hut", "unconnected", "", "SelectEntity", "")]
    [InlineData("worker_hut", "unconnected site", Unconnected, "SelectEntity", "")]
    [InlineData("culture", "unconnected", Unconnected + " PlayingAnimation", "SelectEntity", "")]
    [InlineData("street", "unconnected", "", "", "")]
    public void What_a_building_shows_and_what_a_tap_and_a_sweep_do(
        string type, string state, string shown, string tap, string sweep)
    {
        var entity = Stand(type, state);
        var rules = Client.Container.Create<OwnCityBehaviorConfiguration>();

        Assert.Equal(shown, Names(rules.GetEnterBehaviourInfos(entity.State, CityActionState.DEFAULT, entity)));
        Assert.Equal(tap, Names(rules.GetClickBehaviourInfos(entity.State, CityActionState.DEFAULT, entity)));
        Assert.Equal(sweep, Names(rules.GetClickBehaviourInfos(entity.State, CityActionState.AUTO_COLLECT, entity)));
        Assert.Empty(rules.GetClickBehaviourInfos(entity.State, CityActionState.SELL_ENTITY, entity));
    }

    [Theory]
    [InlineData("State/idle", "idle", true)]
    [InlineData("State/idle", "unconnected", false)]
    [InlineData("EntityConfig/can-produce-and-idle", "unconnected", true)]
    [InlineData("EntityConfig/can-not-produce-not-expired", "idle", false)]
    [InlineData("EntityConfig/max-level-not-reached-and-not-in-construction", "producing", true)]
    [InlineData("Trader/can-upgrade", "idle", false)]
    [InlineData("Trader/can-use-merchants", "idle", false)]
    [InlineData("Ranking/Should-tease-spire-feature", "idle", true)]
    [InlineData("Ranking/Can-access-spire-ranking", "idle", false)]
    public void A_named_condition_asks_its_guards(string name, string state, bool holds)
    {
        Play<IOwnGuildDataProvider>().Answer("IsInGuild", true);
        Define("Building", level: 2);
        var entity = Stand("production", state);
        Assert.Equal(holds, CommonTabDataProvider.GetTabData<IRuleCondition>(name)!.IsValid(entity.State, null, entity));
    }

    [Fact]
    public void Every_named_condition_can_be_asked_with_and_without_a_building()
    {
        var entity = Stand("production", "idle");
        Assert.True(CommonTabDataProvider.GetTabData<IRuleCondition>("No condition")!.IsValid(null, null, null));
        var names = Client.Container.ResolveAll<ITabDataProvider>().OfType<CityEntityTabDataProvider>().Single().NamesList;

        Assert.NotEmpty(names);
        foreach (var condition in names.Select(CommonTabDataProvider.GetTabData<IRuleCondition>))
        {
            condition!.IsValid(entity.State, null, entity);
            condition.IsValid(null, null, null);
        }
    }

    private static string Names(IEnumerable<IBehaviorInfo> infos) => string.Join(' ', infos).Replace("Behavior", "");

    private ICityEntity Stand(string type, string state)
    {
        var product = Product(state == "random" ? $"{ResourceType.RANDOM} 1" : "supplies 5");
        return Build(Define("Building", type, with: record => record.production = Manual(product)), state: state switch
        {
            "producing" => Producing(product, 30),
            "finished" or "random" => new ProductionFinishedVO { current_product = product },
            "unconnected" => new UnconnectedVO(),
            "unconnected site" => new UnconnectedVO { paused_state = new ConstructionVO() },
            _ => null,
        });
    }
}
