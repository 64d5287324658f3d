using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Upgrading.Behaviours;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Research.Tree;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A city of elves in a real world, whose tables list the buildings and technologies of humans first.</summary>
public sealed class ElvenJourneyTests
{
    [Fact]
    public void Elves_are_told_of_their_own_buildings_and_technologies()
    {
        using var player = new Core.Accounts.Player(TestClient.WithWorld(StartingWorld.HeadStart));
        player.Click("leftButton");
        player.Click("buttonSelectElves");
        player.Reach(GameStateId.City);
        var client = player.Client;

        Assert.Equal(
            ["W_All_Beacon", "W_Elves_Crown", "W_All_Orrery", "W_All_Spring"],
            client.Get<IAncientWondersDataProvider>().GetAncientWonders().Select(wonder => wonder.BaseEntityName));

        // The fifth builder needs research, which this city has not done.
        var workers = client.Get<IWorkersDataProvider>();
        var hut = workers.GetWorkersHut()!;
        client.Get<CityUpgradeBuildingCommand>().Execute(hut);
        player.Until(() => workers.GetMaxWorkers() == 4);
        var fifth = client.Container.Create<WorkerSlotButtonBehaviour>();
        fifth.Set(entity: null, slotIndex: 4);
        Assert.Equal(("Unlock technology", false), (fifth.GetDescriptionText(), fifth.GetEnabled()));

        // Humans and elves build the same camp, but each have a technology of their own for it.
        var camp = client.Get<ICityEntityConfigsModelDataProvider>().GetCityEntityConfigForEntityId("M_Orcs_Barracks_1")!;
        var research = client.Container.Create<TechnologyLockedUpgradeButtonBehaviour>();
        research.Setup(hut, camp);
        research.OnClick();
        player.Until(() => client.Get<ITechTreeViewModel>().GetSelectedTechnology()?.Id == "elves_camp_s");
        Assert.Empty(client.Problems);
    }
}
