/*
 * Follows one set of buildings from the inventory into a city of the advanced starting world,
 * through an evolution and across a restart of the client. A theatre makes room, Place sets three
 * buildings into the gap one after another, and the dialog evolves the first of them. After the
 * restart the city is read anew, which shows that stage and set bonus come from the world and not
 * from the client's memory.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Inventory;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Buildings that grow, and those that do better side by side, in a real world.</summary>
public sealed class SpecialBuildingJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_building_evolves_and_two_of_a_set_find_each_other_for_good()
    {
        mayor.CloseGreetings();
        var theatre = mayor.Entities.First(entity => entity.ConfigId == "A_Humans_Theatre_1");
        // Noted before the removal, since the new buildings are laid out from this corner.
        var (x, y) = (theatre.Position.X, theatre.Position.Y);
        mayor.Get<CityRemoveBuildingCommand>().Execute(theatre, true);
        mayor.AwaitAnswers();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.Inventory);
        Client.RunUntil(() => mayor.Get<IInventoryDataProvider>().HasBuildingItems());
        mayor.CloseGreetings();

        Place("A_All_FamilyHouse_20", x, y);
        Place("A_All_SilverPool_20", x + 2, y);
        Place("A_All_LaughingFountain_20", x + 2, y + 2);
        // The adjacency is worked out after the placing, so the pool's count may lag behind the
        // buildings.
        Client.RunUntil(() => Find("A_All_SilverPool_20").AdjacencyCount == 1);

        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityCulture, Find("A_All_FamilyHouse_20"), DialogConstants.EvolvingStageOverviewContent);
        mayor.Player.Click("stageEvolveButton");
        mayor.Player.Click("accept");
        Client.RunUntil(() => Find("A_All_FamilyHouse_20").CityEntityConfig.EvolveStage == 2);
        mayor.CloseGreetings();

        // Find searches the entities afresh, so nothing fetched before the restart is used after
        // it.
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        Assert.Equal(2, Find("A_All_FamilyHouse_20").CityEntityConfig.EvolveStage);
        var pool = Find("A_All_SilverPool_20");
        Assert.Single(mayor.Get<ISetBuildingsDataProvider>().GetBuildingSet(pool.CityEntityConfig)!.GetUnlockedSetBonuses(pool));
        Assert.Empty(Client.Problems);
    }

    private ICityEntity Find(string building) => mayor.Entities.First(entity => entity.ConfigId == building);

    /// <summary>From the inventory, and until the builders are done.</summary>
    private void Place(string building, int x, int y)
    {
        var item = mayor.Get<IInventoryDataProvider>().GetCityEntityItems().First(item => item.CityEntityConfig.Id == building);
        mayor.Get<PlaceCityEntityItemCommand>().Execute(item, new GridPosition(x, y));
        // The entity has to exist before its state can be asked for, because Find throws on a
        // missing building.
        Client.RunUntil(() => mayor.Entities.Any(entity => entity.ConfigId == building));
        Client.RunUntil(() => !Find(building).IsInConstructionOrUpgrading());
    }
}
