/*
 * Plays through the windows of buildings as a player would, from a click to the state of the
 * building, the stock and the world. A test creates a Visit or a Mayor, opens a window, acts in
 * it, and waits for the answers before it compares anything. Expected balances are worked out
 * before the purchase, from the stock and the price on the button. Several tests end by asking the
 * world to agree with the client, or by checking that the client has met no problems.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class WindowJourneyTests
{
    [Fact]
    public void A_building_that_a_feature_gives_a_window_opens_that_instead_of_its_types()
    {
        // The key names a group of buildings without a level, and the value is the dialog it gets.
        // The file is added while the client is being prepared, so that it is there when the
        // settings are read.
        const string Settings = """
            <PlainWindows>
              <PlainWindows.buildings><Item key="R_Humans_Residential" value="CityEntityCulture" /></PlainWindows.buildings>
            </PlainWindows>
            """;
        using var mayor = new Mayor(prepare: client => client.Content.With("settings/windows/city/garden.xml", Settings));
        mayor.CloseGreetings();

        mayor.Get<CitySelectEntityCommand>().Execute(mayor.First(CityEntityType.RESIDENTIAL));

        mayor.Player.See(DialogConstants.CityEntityCulture);
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void A_workshop_is_cancelled_started_hurried_and_upgraded_through_its_window()
    {
        using var visit = new Visit(StartingWorld.AfterTutorial);
        var (mayor, player) = (visit.Mayor, visit.Player);
        var workshop = mayor.First(CityEntityType.WORKSHOP);

        visit.Open(workshop);
        Assert.Equal(["Production", "Upgrade"], visit.Tabs);
        // The workshop is busy at the start, and its cards can be used only after the
        // cancellation.
        player.Click("cancelButton");
        player.Click("Produce2");
        visit.SeeNoWindow();
        mayor.AwaitAnswers();
        // Cards count from 0 and options from 1, so Produce2 starts option 3.
        Assert.Equal((CityEntityState.PRODUCING, 3), (workshop.State, workshop.CurrentProduct?.OptionId));

        visit.Open(workshop);
        // The price has to be read now, because the button is gone once the production is
        // finished.
        var diamonds = mayor.Has(ResourceType.PREMIUM) - visit.PriceOn("premiumButton");
        visit.Buy("premiumButton");
        mayor.AwaitAnswers();
        Assert.Equal((CityEntityState.PRODUCTION_FINISHED, diamonds), (workshop.State, mayor.Has(ResourceType.PREMIUM)));
        Assert.False(player.Shows("premiumButton") || player.Shows("cancelButton"));
        visit.Photograph("workshop-finished");

        visit.ClickTab("Upgrade");
        player.Click("upgradeButton");
        // The goods have been paid for but not collected, and upgrading would lose them, so the
        // window asks first.
        player.See(DialogConstants.ConfirmationPopup);
        Assert.True(player.Reads("You will lose the produced goods"));
        player.Click("accept");
        visit.SeeNoWindow();
        mayor.AwaitAnswers();
        // The building takes on the config of level 2 as soon as the upgrade starts, and falls
        // back to level 1 when it is cancelled below.
        Assert.Equal((CityEntityState.UPGRADING, 2), (workshop.State, workshop.CityEntityConfig.Level));

        visit.Open(workshop);
        Assert.Equal(["Construction"], visit.Tabs);
        player.Click("cancelButton");
        visit.SeeNoWindow();
        mayor.AwaitAnswers();
        // The workshop comes back idle, not finished: cancelling the upgrade does not bring back
        // the goods given up for it.
        Assert.Equal((CityEntityState.IDLE, 1), (workshop.State, workshop.CityEntityConfig.Level));
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void An_armory_shows_what_it_will_make_later_and_the_way_there()
    {
        using var visit = new Visit();
        var (mayor, player) = (visit.Mayor, visit.Player);
        var armory = visit.Find(CityEntityType.ARMORY, each => each.IsInConstructionOrUpgrading());
        // One second more than the remaining time puts the clock past the end of the work.
        mayor.Wait(armory.GetRemainingTimeUntilStateTransition() + 1);
        player.Until(() => armory.State == CityEntityState.IDLE);

        visit.Open(armory);
        Assert.Equal(["Overview", "Production", "Upgrade"], visit.Tabs);
        visit.ClickTab("Production");
        // The card is shown but cannot be used yet; the lock is what leads to the Upgrade tab.
        Assert.False(player.CanUse("Produce0"));
        player.Click("lockButton");

        player.Until(() => player.Shows("upgradeButton"));
    }

    [Theory]
    [InlineData(3, "0.5 / h")]
    [InlineData(6, "2 / h")]
    public void A_traders_upgrade_says_what_seeds_it_will_bring(int level, string seeds)
    {
        using var visit = new Visit();
        var trader = visit.Mayor.First(CityEntityType.TRADER);
        // The level is set directly in the world instead of being played for. The client learns of
        // it later, which is why the test waits for the config to change before it opens the
        // window.
        visit.Mayor.Client.World.Visit(visit.Mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            var blueprint = Blueprints.Get(turn.City.People, "Trader", level);
            Production.Rest(turn.City, turn.City.Get(trader.Id) with { BlueprintId = blueprint.Id }, turn.Now);
        });
        visit.Player.Until(() => trader.CityEntityConfig.Level == level);

        visit.Open(trader);
        visit.ClickTab("Upgrade");

        visit.Player.Until(() => visit.Player.Reads(seeds));
    }

    [Fact]
    public void The_arrows_lead_through_the_idle_workshops_and_the_switch_starts_them_all()
    {
        using var visit = new Visit();
        var (mayor, player) = (visit.Mayor, visit.Player);
        // Every workshop is brought to rest first, because the arrows and the counts below concern
        // idle ones.
        var workshops = mayor.City.GetEntitiesOfType(CityEntityType.WORKSHOP).ConvertAll(visit.Rest);
        // The arrows follow this order of positions, so the sorted list tells which workshop comes
        // next.
        workshops.Sort(new CityEntityXyPositionSorter());

        visit.Open(workshops[0]);
        player.Click("leftArrow");
        // Going left from the first workshop wraps round to the last, and going right from there
        // returns to the first.
        Assert.Same(workshops[^1], visit.Window.CurrentCityEntity);
        player.Click("Produce0");
        // Here the window stays open after the start, and the cancel button shows that the
        // production has begun.
        player.Reachable("cancelButton");
        player.Click("rightArrow");
        Assert.Same(workshops[0], visit.Window.CurrentCityEntity);

        player.Click("unifyToggle");
        // The last workshop is already at work, so with four workshops both texts would say 3.
        Assert.True(player.Reads($"Start all ({workshops.Count - 1})") && player.Reads($"Produce x{workshops.Count - 1}"));
        visit.Photograph("workshop-all");
        player.Click("Produce4");
        visit.SeeNoWindow();
        mayor.AwaitAnswers();
        // Produce4 starts option 5 in all but the last workshop, which keeps option 1 from before.
        // With four workshops the expected list is 5, 5, 5, 1.
        Assert.Equal([.. workshops.Skip(1).Select(_ => 5), 1], workshops.Select(workshop => workshop.CurrentProduct!.OptionId));
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_manufactory_charges_what_its_card_says()
    {
        using var visit = new Visit();
        var mayor = visit.Mayor;
        var quarry = visit.Rest(mayor.First(CityEntityType.MANUFACTURE));
        // Option 2 belongs to the card Produce1, so the price from the config is compared with
        // that very card.
        var crate = quarry.CityEntityConfig.Production.Products.Single(product => product.OptionId == 2);
        var price = crate.GetResourceCosts().GetValueFor(ResourceType.MONEY);
        // The coins are counted after Rest, since collecting or cancelling could change them.
        var coins = mayor.Has(ResourceType.MONEY);

        visit.Open(quarry);
        var card = visit.Player.Reachable("Produce1").Node;
        Assert.Contains(card.GetAllInChildren<Text>(), text => text.Text == price.AsFormattedAmount());
        visit.Player.Click("Produce1");
        mayor.AwaitAnswers();

        Assert.Equal((2, coins - price), (quarry.CurrentProduct?.OptionId, mayor.Has(ResourceType.MONEY)));
        mayor.ExpectTheWorldToAgree();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_window_of_a_building_site_closes_when_the_work_is_done(bool isHurried)
    {
        using var visit = new Visit();
        var mayor = visit.Mayor;
        var site = visit.Find(CityEntityType.RESIDENTIAL, home => home.IsInConstructionOrUpgrading());
        visit.Open(site);
        // The price can be read only while the window is open. Without hurrying nothing may be
        // spent, so the expected balance is the present one.
        var diamonds = mayor.Has(ResourceType.PREMIUM) - (isHurried ? visit.PriceOn("premiumButton") : 0);

        if (isHurried)
            visit.Buy("premiumButton");
        else
            mayor.Wait(site.GetRemainingTimeUntilStateTransition() + 2);

        // Nobody clicks the close button: the window has to go by itself, whether the work was
        // paid for or waited out.
        visit.SeeNoWindow();
        // A finished home starts producing without being told to.
        visit.Player.Until(() => site.IsProducing());
        Assert.Equal(diamonds, mayor.Has(ResourceType.PREMIUM));
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void A_window_is_never_empty_when_its_building_is_finished_under_another_one()
    {
        using var visit = new Visit();
        var mayor = visit.Mayor;
        var site = visit.Find(CityEntityType.RESIDENTIAL, home => home.IsInConstructionOrUpgrading());
        visit.Open(site);

        // The command finishes the building directly, without a click in the window that is open
        // for it.
        mayor.Get<CityMapInstantFinishBuildingCommand>().Execute(site, mayor.Has(ResourceType.PREMIUM));
        visit.Player.Until(() => site.IsProducing());
        mayor.Client.Host.RunFor(0.25);

        var content = visit.Window.Node.GetInChildren<DialogDefaultStyle>()!.ContentContainer;
        // Exactly one slot of content may be active, and it must be fully opaque; a slot left
        // faded out would look like an empty window.
        Assert.Equal(1, content.Children.Single(slot => slot.IsActiveInHierarchy).Require<CanvasGroup>().Alpha);
    }

    [Fact]
    public void The_builders_hut_is_upgraded_for_diamonds()
    {
        using var visit = new Visit();
        var (mayor, hut) = (visit.Mayor, visit.Mayor.City.GetWorkerHut()!);
        visit.Open(hut);
        visit.ClickTab("Upgrade");
        // The hut's upgrade button carries the price itself, unlike the other upgrades here, which
        // go through a plain button.
        var diamonds = mayor.Has(ResourceType.PREMIUM) - visit.PriceOn("upgradeButton");

        visit.Buy("upgradeButton");
        visit.SeeNoWindow();
        mayor.AwaitAnswers();

        Assert.Equal((5, diamonds), (hut.CityEntityConfig.Level, mayor.Has(ResourceType.PREMIUM)));
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void Without_a_free_builder_the_upgrade_leads_to_their_hut_and_back()
    {
        using var visit = new Visit(StartingWorld.AfterTutorial);
        var (mayor, player) = (visit.Mayor, visit.Player);
        // The two new homes keep the builders busy, so that none is left for the workshop.
        mayor.Place("R_Humans_Residential_1", 26, 2);
        mayor.Place("R_Humans_Residential_1", 26, 5);
        mayor.AwaitAnswers();
        visit.Open(mayor.First(CityEntityType.WORKSHOP));
        visit.ClickTab("Upgrade");
        Assert.True(player.Reads("Add Builder"));

        player.Click("upgradeButton");
        player.See(DialogConstants.CityEntityWorkerHut);
        player.Click("closeButton");

        // Closing the hut's window must bring back the window of the workshop that led there.
        player.See(DialogConstants.CityEntitySupplies);
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void The_marker_on_a_residences_bar_tells_what_collecting_early_brings()
    {
        using var visit = new Visit();
        var client = visit.Mayor.Client;
        // The home is ready to be collected when it is found, and Rest collects it, so the window
        // shows a production that has only just begun.
        var home = visit.Rest(visit.Find(CityEntityType.RESIDENTIAL, home => home.CanCollect()));
        visit.Open(home);
        Assert.False(visit.Player.Shows("cancelButton") || visit.Player.Shows("premiumButton"));

        client.Host.Click(client.Find<EarlyCollectTooltip>().Node);
        client.Host.RunFor(0.5);

        var texts = client.Find<EarlyCollectTooltipMediator>().Node.GetAllInChildren<Text>().ConvertAll(text => text.Text);
        // The expected amount comes from the data provider, so the test ties the tooltip to the
        // calculation and not to a fixed number.
        Assert.Contains(visit.Mayor.Get<IProductionDataProvider>().GetEarlyCollectAmount(home).ToString(), texts);
        visit.Photograph("early-collect");
        Assert.Empty(client.Problems);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void Every_tab_of_every_kind_of_building_opens_with_its_texts_whole(string language)
    {
        using var visit = new Visit(market: language == "de" ? Market.DE_MARKET : null);
        var client = visit.Mayor.Client;
        // Brought to rest so that this manufactory is seen idle, with its products on offer.
        visit.Rest(visit.Find(CityEntityType.MANUFACTURE, works => works.ConfigId.Contains("MagicDust")));
        // One building stands for each pair of type and state. Those with MagicDust are sorted to
        // the front because DistinctBy keeps the first of each pair.
        var buildings = visit.Mayor.City.GetAllBuildings().Where(entity => entity.IsSelectable() && entity.IsConnected)
            .OrderByDescending(entity => entity.ConfigId.Contains("MagicDust")).DistinctBy(entity => (entity.Type, entity.State));
        // Shortened texts are gathered over all windows and checked at the end, so that one run
        // reports them together.
        List<string> cutShort = [];

        // The list is fixed before the loop, as the query would otherwise read the states while
        // windows are being opened.
        foreach (var building in buildings.ToList())
        {
            visit.Open(building);
            foreach (var tab in visit.Tabs)
            {
                visit.ClickTab(tab);
                var texts = visit.Window.Node.GetAllInChildren<Text>();
                cutShort.AddRange(texts.Where(text => text.TextLayout.IsShortened).Select(text => text.Text));
                visit.Photograph($"{language}-{building.Type}-{building.State}-{tab}");
            }

            visit.Close();
        }

        Assert.True(client.Problems.Count == 0, string.Join('\n', client.Problems.Distinct()));
        Assert.Empty(cutShort.Distinct());
    }
}
