/*
 * Checks the rules and commands for placing streets without a running server. Streets are defined
 * and scheduled in code, a command turns the schedule into requests, and Intercept collects the
 * batches so that a test can read them. Answers are then played by hand through Receive and the
 * report of the batch.
 */
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Tests.Game;

public sealed class StreetPlacementTests : CityTest
{
    /// <summary>
    /// One dearer resource is enough: 6 supplies against 5 win although the coins drop from 30 to
    /// 10. Equal costs do not qualify, nor do 20 coins against a street that costs premium.
    /// </summary>
    [Theory]
    [InlineData("money 10", "money 20", true)]
    [InlineData("money 20", "money 20", false)]
    [InlineData("money 30, supplies 5", "money 10, supplies 6", true)]
    [InlineData("premium 1", "money 20", false)]
    public void A_street_replaces_one_that_is_cheaper_in_coins_or_supplies(string placed, string wanted, bool isValid)
    {
        // The connection strategies are declared equal so that the costs alone decide.
        Play<IConnectionStrategyConfigDataProvider>().Answer("IsConnectionStrategySame", true);
        var existing = Build(Street("Old", placed));
        Assert.Equal(isValid, Client.Get<StreetBuildChecker>().ValidateTile(Street("New", wanted), existing.Position, existing));
    }

    [Theory]
    [InlineData(0, "getItems replaceBuildings")]
    [InlineData(2, "placeBuilding placeBuilding getItems replaceBuildings")]
    [InlineData(5, "placeBuilding placeBuilding placeBuilding getItems")]
    public void The_inventory_is_used_up_first_and_all_goes_in_one_batch(int owned, string methods)
    {
        // The inventory reports this amount whichever street is asked for. With 2 owned, the first
        // two of three streets are placed from it and the third is bought.
        var item = Actor.Of<ICityEntityItem>().Answer("Amount", owned).As<ICityEntityItem>();
        Play<IInventoryDataProvider>().Answer("GetCityEntityItemForConfig", item);
        var (street, batches) = (Street("Trail", "money 10"), Intercept());
        for (var x = 0; x < 3; x++)
            Client.Get<ScheduleStreetCommand>().Execute(new CityEntity(street, new GridPosition(x, 0), CityEntityState.IDLE));
        Client.Get<CityMapPlaceScheduledStreetsFromInventoryCommand>().Execute();

        var requests = Assert.Single(batches).Requests;
        Assert.Equal(methods, string.Join(' ', requests.Select(request => $"{request.ServiceMethod}".Split('.')[^1])));
        var bought = requests.OfType<RequestCityMapServiceReplaceBuildings>().SelectMany(request => request.buildData);
        // Streets are used up in the order they were scheduled, so what is bought starts at x =
        // owned. Skip(5) leaves nothing, which matches the row without replaceBuildings.
        Assert.Equal(Enumerable.Range(0, 3).Skip(owned), bought.Select(record => record.x));
        var streets = Client.Get<IOwnStreetDataProvider>();
        // The streets count as placed as soon as the command has run, before any answer.
        Assert.Equal((3, 0), (streets.GetStreetCount(), streets.GetScheduledStreetCount()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Refused_streets_vanish_and_what_they_replaced_returns(bool isFirstBuilt)
    {
        // The old street lies at x = 1, so of the two better ones the first fills an empty cell
        // and the second replaces it.
        var (old, better, batches) = (Build(Street("Old", "money 1"), x: 1), Street("New", "money 10"), Intercept());
        Model.AddCityEntity(old);
        for (var x = 0; x < 2; x++)
            Client.Get<ScheduleStreetCommand>().Execute(new CityEntity(better, new GridPosition(x, 0), CityEntityState.IDLE));
        Client.Get<CityMapPlaceScheduledStreetsCommand>().Execute();
        Assert.DoesNotContain(old, Entities.CityEntities);

        var (requests, report) = Assert.Single(batches);
        // The response for the built street has to come before the refusal, since the refusal
        // removes what has not been confirmed by then.
        if (isFirstBuilt)
            Receive(new ResponseCityMapServicePlaceBuilding { ResponseData = [Standing(better, 50, 0, 0)] });
        Receive(new ResponseExceptionServiceException { RequestId = requests[0].GetRequestId() });
        // The batch itself succeeds even when a request in it is refused; the refusal came
        // separately, by request id.
        report.OnSuccess();

        Assert.Equal(isFirstBuilt ? ["New_1", "Old_1"] : ["Old_1"], Entities.CityEntities.Select(street => street.ConfigId));
        // The same object returns, not a copy of it.
        Assert.Same(old, Client.Get<IOwnStreetDataProvider>().GetPlacedStreetAtPosition(old.Position));
    }

    /// <summary>
    /// Defines a street of one cell with the given costs, so that x positions one apart neither
    /// overlap nor leave gaps.
    /// </summary>
    private ICityEntityConfig Street(string name, string costs) => Define(name, "street", with: record =>
    {
        record.width = record.length = 1;
        record.requirements = new() { resources = Record(costs) };
    });
}
