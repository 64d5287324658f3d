/*
 * Drives the building windows by clicks and by the texts they show, in a city that each test makes
 * up. Works defines a building type with manual production, the inherited Build places one, and
 * Open shows the dialog mapped to its type. Tests that care about what the client sends call
 * Intercept before they click, so that the outgoing batch lands in a list they can inspect.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Tests.Game;

/// <summary>What the local world has no buildings for.</summary>
public sealed class WindowTests : CityTest
{
    private Core.Accounts.Player Player => new(Client);

    [Fact]
    public void A_card_that_cannot_be_paid_starts_nothing_until_the_goods_arrive()
    {
        var batches = Intercept();
        // With 5 money against a price of 10, the click on the card must leave the list of batches
        // empty. The same open window is used again once 10 are held.
        Hold("money 5");
        Open(Build(Works(1, Product("steel 2", costs: "money 10"))));

        Client.Host.Click(Client.Find<ProductionCardManufactories>().Node);
        Assert.Empty(batches);

        Hold("money 10");
        Player.Click("Produce0");
        Assert.IsType<RequestCityProductionServiceStartProductions>(Assert.Single(batches).Requests[0]);
    }

    [Fact]
    public void Starting_all_counts_only_the_starts_that_can_be_paid()
    {
        // 25 money pays for two starts at 10 each, so four buildings give "Start all (4)" but only
        // "Produce x2".
        Hold("money 25");
        var works = Works(1, Product("steel 2", costs: "money 10"));
        // The buildings are two cells wide and stand at x = 0, 2, 4 and 6. ToList builds all four
        // before the first is opened; a lazy First would build only one.
        Open(Enumerable.Range(0, 4).Select(index => Build(works, 2 * index)).ToList()[0]);

        Player.Click("unifyToggle");

        Assert.True(Player.Reads("Start all (4)") && Player.Reads("Produce x2"));
    }

    [Fact]
    public void The_lock_on_an_announced_product_leads_to_the_upgrade()
    {
        var announced = Product("marble 1", option: 2);
        announced.teasedAtLevel = 1;
        // Level 2 shares its base name with the level 1 building below, which does not make marble
        // itself. The lock can only come from this definition.
        Works(2, Product("steel 2"), announced);
        Open(Build(Works(1, Product("steel 1"))));

        Assert.False(Player.CanUse("Produce1"));
        Player.Click("lockButton");

        Player.Until(() => Player.Shows("upgradeButton"));
    }

    /// <summary>
    /// The two cases lie on either side of the limit: both buttons at 30 seconds left, neither at
    /// 10.
    /// </summary>
    [Theory]
    [InlineData(30, true)]
    [InlineData(10, false)]
    public void In_its_last_seconds_a_production_can_be_neither_cancelled_nor_hurried(int secondsLeft, bool hasButtons)
    {
        Open(Build(Works(1, Product("steel 2")), state: Producing(Product("steel 2"), secondsLeft)));

        Assert.Equal((hasButtons, hasButtons), (Player.Shows("cancelButton"), Player.Shows("premiumButton")));
    }

    [Fact]
    public void What_no_longer_fits_the_storage_can_be_discarded()
    {
        var batches = Intercept();
        // The storage is full at 9 of 9, so the 2 finished supplies have no room.
        Hold("supplies 9", caps: "supplies 9");
        var works = Works(1, Product("supplies 2"), Product("steel 1", option: 2));
        Open(Build(works, state: new ProductionFinishedVO { current_product = Product("supplies 2") }));

        Assert.True(Player.Reads("Discard production"));
        Player.Click("cancelButton");

        Assert.IsType<RequestCityProductionServiceDiscardProduction>(Assert.Single(batches).Requests[0]);
    }

    [Fact]
    public void A_cultural_building_shows_all_it_makes_and_closes_when_that_completes()
    {
        var mill = Define("Mill", "culture", with: record =>
            record.production = Automatic(60, Product("money 40"), Product("steel 77", option: 2)));
        Open(Build(mill, state: Producing(Product("money 40"), 30)));
        // Steel is not the product under way, so reading its 77 proves that the window lists more
        // than the current one.
        Assert.True(Player.Reads("77"));

        // 32 seconds reach just past the 30 that were left.
        Wait(32);

        Player.Until(() => Player.Window is null);
    }

    [Fact]
    public void The_window_closes_when_its_building_loses_its_last_tab()
    {
        var works = Build(Works(1, Product("steel 2")));
        Open(works);

        // The record repeats the id and cell of the standing building and changes its state alone.
        // Unlike Build, it asks for the update event.
        Model.UpdateCityEntity(Standing(works.CityEntityConfig, works.Id, 0, 0, new UnconnectedVO()), updateEventRequired: true);

        Assert.Null(Player.Window);
    }

    private ICityEntityConfig Works(int level, params CityEntityProductVO[] products) =>
        Define("Works", "goods", level, record => record.production = Manual(products));

    private void Open(ICityEntity entity)
    {
        var dialog = Client.Get<CityEntityTypeToDialogMapping>().GetDialogForCityEntityType(entity.Type)!;
        Player.Open(dialog, entity);
        Player.See(dialog);
    }
}
