/*
 * Plays the life of buildings with a whole client and a test world: placing, upgrading, moving,
 * selling, buying land and logging in again. Commands often change the city at once and the world
 * confirms or refuses afterwards, so the tests look before and after AwaitAnswers or RunUntil.
 * Balances and positions are noted before a command so that the outcome can be compared with them.
 * Several tests end by checking that client and world agree or that the client reported no
 * problems.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class BuildingJourneyTests
{
    private const string Residence = "R_Humans_Residential_1";

    [Theory]
    [InlineData(StartingWorld.AfterTutorial, 225, 6)]
    [InlineData(StartingWorld.Advanced, 1400, 16)]
    public void The_start_up_data_fills_the_city(StartingWorld start, int leastCells, int leastPlots)
    {
        using var mayor = new Mayor(start);
        var plots = mayor.Entities.Where(entity => entity.IsExpansion()).ToList();
        var street = mayor.First(CityEntityType.STREET);

        Assert.IsType<TownHallConfig>(mayor.City.GetMainHall()!.CityEntityConfig);
        Assert.Equal(
            start == StartingWorld.Advanced ? new(25, 21) : new GridPosition(19, 4),
            mayor.City.GetMainHallCenterPosition());
        var cells = mayor.Get<IUnlockedAreasModel>().GetAllUnlockedAreas().Sum(area => area.Width * area.Length);
        // Land is counted in multiples of 25 cells, so 225 is nine such pieces and 1400 is
        // fifty-six.
        Assert.True(cells >= leastCells && cells % 25 == 0, $"{cells} cells are unlocked.");
        Assert.InRange(plots.Count, leastPlots, 30);
        Assert.All(mayor.Entities, entity => Assert.False(mayor.City.IsAnyEntityOverlappingWith(entity)));
        // Plots for sale must lie outside the unlocked land and everything else inside it, so the
        // two answers have to differ for each entity.
        Assert.All(mayor.Entities, entity =>
            Assert.NotEqual(entity.IsExpansion(), mayor.City.IsEntityWithinUnlockedAreasAtNewPosition(entity, entity.Position)));
        Assert.Equal(
            "townhall", mayor.Get<IConnectionStrategyConfigDataProvider>().GetStrategyIdByStreetConfigId(street.ConfigId));
        Assert.True(mayor.City.IsMaximumAmountReachedForEntityConfig(mayor.Config("M_Humans_Barracks_1"), 1));
        var academy = mayor.Config("D_Humans_MagicAcademy_1");
        // The academy is researched in the advanced world but not just after the tutorial, so both
        // answers are covered.
        Assert.Equal(start == StartingWorld.Advanced, mayor.Get<ICityResearchDataProvider>().IsEntityResearched(academy));
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void A_residence_is_placed_finishes_by_itself_and_pays_coins_early()
    {
        using var mayor = new Mayor();
        var coins = mayor.Has(ResourceType.MONEY);
        var house = mayor.Place(Residence, 15, 11);
        // The house appears before the world has answered. Until then it has the placeholder id -1
        // and cannot be selected.
        Assert.Equal((-1, CityEntityState.CONSTRUCTION, false), (house.Id, house.State, house.IsSelectable()));

        mayor.AwaitAnswers();
        // The answer gives the existing object its real id instead of replacing it, so references
        // taken earlier stay valid.
        Assert.Same(house, mayor.City.GetEntityById(house.Id));
        Assert.True(house.Id > 0);
        // The subtraction also stores the new balance in coins, which the last assertion uses as
        // its starting point.
        Assert.Equal(coins -= 200, mayor.Has(ResourceType.MONEY));

        // One second beyond the construction time, the house must start producing without a
        // further command.
        mayor.Wait(house.CityEntityConfig.ConstructionTime + 1);
        mayor.Client.RunUntil(house.IsProducing);
        Assert.False(house.CanCollect());

        mayor.Wait(house.GetSecondsUntilMinProductionTimeReached() + 1);
        Assert.Equal(CityEntityState.PRODUCING_COLLECTABLE, house.State);
        // The promise is read before collecting, because collecting starts the next production.
        var promised = mayor.Get<ICityProductionPickupDataProvider>().GetCollectableResourceCollection(house);
        mayor.Collect(house);
        Assert.True(house.IsProducing());
        // The promise must be at least 1 and no more than the coins gained since the purchase.
        Assert.InRange(promised.GetValueFor(ResourceType.MONEY), 1, mayor.Has(ResourceType.MONEY) - coins);
    }

    [Fact]
    public void An_upgrade_shows_at_once_can_be_cancelled_and_can_be_finished_with_diamonds()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var workshop = mayor.City.GetEntitiesOfType(CityEntityType.WORKSHOP).MinBy(entity => entity.ActiveLevel())!;
        var level = workshop.ActiveLevel();

        mayor.Get<CityUpgradeBuildingCommand>().Execute(workshop);
        // The config already shows the next level while the upgrade is running, before any answer
        // has come.
        Assert.Equal((CityEntityState.UPGRADING, level + 1), (workshop.State, workshop.CityEntityConfig.Level));
        mayor.AwaitAnswers();
        Assert.Equal(CityEntityState.UPGRADING, workshop.State);

        mayor.Get<CityMapCancelBuildingUpgradeCommand>().Execute(workshop, workshop.Position);
        mayor.AwaitAnswers();
        // Cancelling has to put the config back to the old level as well as the state.
        Assert.Equal((CityEntityState.IDLE, level), (workshop.State, workshop.CityEntityConfig.Level));

        var diamonds = mayor.Has(ResourceType.PREMIUM);
        mayor.Get<CityPremiumUpgradeBuildingCommand>().Execute(workshop);
        mayor.AwaitAnswers();
        mayor.Get<CityMapInstantFinishBuildingCommand>().Execute(workshop, diamonds);
        mayor.AwaitAnswers();
        // Only a finished upgrade raises the active level, so this tells it apart from one that is
        // still running.
        Assert.Equal((CityEntityState.IDLE, level + 1), (workshop.State, workshop.ActiveLevel()));
        Assert.True(mayor.Has(ResourceType.PREMIUM) < diamonds);
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void A_sale_changes_the_stock_as_announced_and_selling_a_street_cuts_buildings_off()
    {
        using var mayor = new Mayor();
        var statue = mayor.First(CityEntityType.CULTURE);
        // Costs and balances are noted while the statue still stands, as they are compared after
        // the sale.
        var announced = mayor.Get<ICityEntitySellCostDataProvider>().GetEntitySellCosts(statue);
        var (coins, culture) = (mayor.Has(ResourceType.MONEY), mayor.Has(ResourceType.CULTURE));
        // The statue is selected on purpose, so that the sale also has to clear the selection.
        mayor.Get<CitySelectEntityCommand>().Execute(statue);

        mayor.Get<CityRemoveBuildingCommand>().Execute(statue, true);
        Assert.DoesNotContain(statue, mayor.Entities);
        Assert.Null(mayor.Get<ICityActionStateDataProvider>().SelectedEntity);
        // The statue leaves the city at once, but the stock changes later, so the test waits for
        // culture to move before comparing.
        mayor.Client.RunUntil(() => mayor.Has(ResourceType.CULTURE) != culture);
        Assert.Equal(culture + announced.GetValueFor(ResourceType.CULTURE), mayor.Has(ResourceType.CULTURE));
        Assert.Equal(coins + announced.GetValueFor(ResourceType.MONEY), mayor.Has(ResourceType.MONEY));

        mayor.Get<CityRemoveBuildingCommand>().Execute(mayor.City.GetEntityAtGridPosition(new GridPosition(17, 7))!, true);
        // Losing this piece of street must disconnect the house, which becomes known some frames
        // later.
        mayor.Client.RunUntil(() => !mayor.First(CityEntityType.RESIDENTIAL).IsConnected);
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_site_that_is_called_off_gives_back_what_its_window_says()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var inventory = mayor.Get<IInventoryDataProvider>();
        mayor.CloseGreetings();
        mayor.Grant(ResourceType.MONEY, -mayor.Has(ResourceType.MONEY) / 2);
        // The item's building has costs of its own, so an empty refund is due to its coming from
        // the inventory and not to a free building. More than 60 seconds of construction keep the
        // site unfinished meanwhile.
        var item = inventory.GetCityEntityItems()
            .First(each => each.CityEntityConfig is { ConstructionTime: > 60, Requirements.Costs.Count: > 0 });
        var amount = item.Amount;
        var heard = "";
        mayor.Client.Stage.Get<AudioMixer>().Started += sound => heard = sound.Name;

        // A site paid for with resources must give something back.
        Assert.False(
            CallOff("R_Humans_Residential_1", config => mayor.Get<CityMapCreateEntityCommand>().Execute(config, RoomFor(config)))
                .IsEmpty());
        // A site placed from the inventory gives back no coins or supplies. The item itself
        // returns, so the amount is as before.
        Assert.True(
            CallOff(item.CityEntityConfig.Id, config => mayor.Get<PlaceCityEntityItemCommand>().Execute(item, RoomFor(config)))
                .IsEmpty());
        Assert.Equal(amount, inventory.GetCityEntityItemForConfig(item.CityEntityConfig)!.Amount);

        // Places a building, calls it off through its window and compares the stock with the
        // announcement. Returns the announced coins and supplies, leaving out other kinds, so that
        // callers can ask whether there was a refund.
        ResourceCollection CallOff(string id, Action<ICityEntityConfig> place)
        {
            place(mayor.Config(id));
            // A new site is the last entity in the list, so this must be read right after placing.
            var site = mayor.Entities[^1];
            mayor.AwaitAnswers();
            ResourceType[] kinds = [ResourceType.MONEY, ResourceType.SUPPLIES];
            var announced = mayor.Get<ICityEntitySellCostDataProvider>().GetEntitySellCosts(site);
            // The balance is taken after the answers, when the price has been paid, so that just
            // the refund is measured.
            var before = Array.ConvertAll(kinds, mayor.Has);
            mayor.Player.Open(DialogConstants.SellBuilding, site);
            mayor.Player.Photograph($"call-off-{id}");
            mayor.Player.Click("confirmButton");
            // An unpacked item makes a plain click and a sale the sound of trade. The last sound
            // started is the one compared.
            Assert.Equal(site.IsUnpacked ? "common/ui/click" : "common/ui/trade", heard);
            mayor.AwaitNoWindow();
            mayor.Client.Host.RunFor(1);
            Assert.DoesNotContain(site, mayor.Entities);
            Assert.Equal(kinds.Select((kind, index) => before[index] + announced.GetValueFor(kind)), kinds.Select(mayor.Has));
            return new ResourceCollection(announced.Where(each => kinds.Contains(each.Type)));
        }

        GridPosition RoomFor(ICityEntityConfig config) =>
            (from x in Enumerable.Range(0, 60) from y in Enumerable.Range(0, 60) select new GridPosition(x, y)).First(place =>
                mayor.City.IsEntityWithinUnlockedAreasAtNewPosition(new FakeCityEntity(config, place), place)
                && !mayor.City.IsAnyEntityOverlappingWith(new FakeCityEntity(config, place)));
    }

    [Theory]
    [InlineData(8)]
    [InlineData(12)]
    public void A_window_that_promises_more_than_the_sale_still_brings_closes_instead_of_selling(int seconds)
    {
        using var mayor = new Mayor();
        var site = mayor.Place(Residence, 15, 11);
        mayor.AwaitAnswers();
        // The window opens while the site is new and keeps the refund of that moment, which has
        // dropped by the time of the click.
        mayor.Player.Open(DialogConstants.SellBuilding, site);
        mayor.Player.Reachable("confirmButton");

        mayor.Wait(seconds);
        mayor.Player.Click("confirmButton");
        mayor.AwaitNoWindow();

        Assert.Contains(site, mayor.Entities);
        // By now the refund is down to the regular sale value, less than the window had promised,
        // so the click must leave the site standing.
        Assert.Equal(
            site.CityEntityConfig.SaleResources.GetValueFor(ResourceType.MONEY),
            mayor.Get<ICityEntitySellCostDataProvider>().GetEntitySellCosts(site).GetValueFor(ResourceType.MONEY));
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void Of_moves_that_leave_together_only_the_refused_one_is_taken_back()
    {
        using var mayor = new Mayor();
        var (statue, house) = (mayor.First(CityEntityType.CULTURE), mayor.First(CityEntityType.RESIDENTIAL));
        var hut = mayor.City.GetWorkerHut()!;
        var home = hut.Position;

        // The four moves are sent without waiting in between. The statue moves twice and its last
        // position counts, while the hut's target is refused and it returns home.
        mayor.Move(statue, 28, 2);
        mayor.Move(house, 15, 12);
        mayor.Move(hut, 16, 1);
        mayor.Move(statue, 28, 3);
        mayor.AwaitAnswers();

        Assert.Equal([new(28, 3), new(15, 12), home], new[] { statue.Position, house.Position, hut.Position });
        // No entity may still be marked as moved once the answers are in, whether its move was
        // accepted or refused.
        Assert.DoesNotContain(mayor.Entities, entity => entity.IsEntityMoved());
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_refused_building_or_upgrade_leaves_no_trace()
    {
        using var mayor = new Mayor();
        var hall = mayor.City.GetMainHall()!;
        // Both the residence at this spot and the upgrade of the hall are refused by the world,
        // not by the client beforehand.
        mayor.Place(Residence, 16, 1);
        mayor.AwaitAnswers();
        mayor.Get<CityUpgradeBuildingCommand>().Execute(hall);
        mayor.AwaitAnswers();

        // The one residence left is the one the city started with.
        Assert.Single(mayor.City.GetEntitiesOfType(CityEntityType.RESIDENTIAL));
        Assert.Equal((1, CityEntityState.IDLE), (hall.CityEntityConfig.Level, hall.State));
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void Land_is_added_only_when_the_world_grants_it()
    {
        using var mayor = new Mayor();
        var (offers, land) = (mayor.Get<IExpansionModelDataProvider>(), mayor.Get<IUnlockedAreasModel>());
        var (refused, bought) = (new GridPosition(10, 0), new GridPosition(15, 15));
        var price = offers.PremiumExpansionConfig!.Requirements.Costs.GetValueFor(ResourceType.PREMIUM);
        var diamonds = mayor.Has(ResourceType.PREMIUM);

        mayor.Get<BuyExpansionCommand>().Execute(refused, offers.ProvinceExpansionConfig!, false);
        // The refusal shows itself by a dialog, so the test waits for that before buying the other
        // plot.
        mayor.Client.RunUntil(() => mayor.Get<IDialogModelDataProvider>().CurrentOpenedDialog is not null);
        mayor.Get<BuyExpansionCommand>().Execute(bought, offers.PremiumExpansionConfig!, true);
        mayor.Client.RunUntil(() => land.IsGridPositionWithinUnlockedAreas(bought));

        Assert.False(land.IsGridPositionWithinUnlockedAreas(refused));
        // The balance drops by the price of one plot, so the refused purchase cost no diamonds.
        Assert.Equal(diamonds - price, mayor.Has(ResourceType.PREMIUM));
        Assert.Null(mayor.City.GetEntityAtGridPosition(bought));
        // The bought plot no longer holds an entity, and the land beyond it is now offered as the
        // next plot.
        Assert.True(mayor.City.GetEntityAtGridPosition(new GridPosition(15, 20))?.IsExpansion());
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_logout_empties_the_city_and_the_next_login_fills_it_again()
    {
        using var mayor = new Mayor();
        // The list is copied because the logout empties the original.
        var before = mayor.Entities.ToList();
        mayor.Get<RelogCommand>().Execute();
        // Waiting for the empty city first matters: otherwise the next wait would be met at once
        // by the old entities.
        mayor.Client.RunUntil(() => mayor.Entities.Count == 0);
        mayor.Client.RunUntil(() => mayor.Entities.Count > 0);
        mayor.Client.RunUntil(GameStateId.City);

        // The login creates the entities anew, so their texts are compared and not the objects.
        Assert.Equal(before.Select(entity => entity.ToString()), mayor.Entities.Select(entity => entity.ToString()));
        Assert.Empty(mayor.Client.Problems);
    }
}
