/*
 * Plays five journeys through rare buildings in a running game, driving both the windows and the
 * commands behind them. The shared Visit wraps a Mayor, who holds the city, its stock and its
 * clock; Visit opens windows, clicks tabs and takes photographs. Tests look buildings up by name
 * ending with Find, fill the stock with Provide and set inventory items down with Unpack. Commands
 * are answered later, so a test has to await the answers, or run until a condition holds, before
 * it asserts on the outcome.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Interactions;
using Tessary.Client.Game.City.Interactions.Placing;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

/// <summary>Buildings that grow, need company, bring surprises or take what cannot be bought.</summary>
public sealed class RareBuildingJourneyTests : IDisposable
{
    private readonly Visit visit = new();

    private Mayor Mayor => visit.Mayor;

    public void Dispose() => visit.Dispose();

    [Fact]
    public void A_gate_that_outgrows_its_place_is_moved_with_its_upgrade_and_its_press_needs_prestige()
    {
        Mayor.CloseGreetings();
        // Every lookup goes by the end of the base name, so the prefix of people and kind can be
        // left out.
        var gate = Find("AmuniPortal");
        Provide("papyrus", "seeds");
        visit.Open(gate);
        Array.ForEach(visit.Tabs, visit.ClickTab);
        Assert.True(visit.Player.Reads("Move and Upgrade"));
        visit.Photograph("gate-upgrade");
        visit.Player.Click("upgradeButton");
        // The click merely puts the city into a new action state; the move interaction fetched
        // below belongs to that state, so it must be reached first.
        visit.Player.Until(() => Mayor.Get<ICityActionStateDataProvider>().CurrentState == CityActionState.UPGRADE_AND_MOVE);
        Mayor.Client.Host.RunFor(1);
        ((CityMapInteractionUpgradeAndMove)Mayor.Client.Find<CityMapInteractionController>().CurrentInteraction!)
            .MovePlacementEntityToPosition(new GridPosition(25, 41));
        // Until this click the new place is a proposal, and the gate moves with the answer that
        // follows.
        visit.Player.Click("buttonAccept");
        Mayor.AwaitAnswers();
        Assert.Equal((new GridPosition(25, 41), 4, 4), (gate.Position, gate.Width, gate.Length));
        // Finishing at once spares the test the building time; Provide has granted the premium for
        // it.
        Mayor.Get<CityMapInstantFinishBuildingCommand>().Execute(gate, Mayor.Has(ResourceType.PREMIUM));
        visit.Player.Until(() => !gate.IsInConstructionOrUpgrading());

        // The oasis stayed behind, and its prestige with it.
        Assert.False(Find("AmuniOasis").IsConnected);
        Assert.Equal(200, Mayor.Has(ResourceType.PRESTIGE));
        // The grown gate covers x 25 to 28, so a press at x 31 leaves columns 29 and 30 free
        // between them and stays unconnected. Moved to x 29 it touches the gate and connects.
        Unpack("AmuniPress", 31, 41);
        Assert.False(Find("AmuniPress").IsConnected);
        Mayor.Move(Find("AmuniPress"), 29, 41);
        Mayor.AwaitAnswers();
        Assert.True(Find("AmuniPress").IsConnected);
        // The press has taken 60 of the 200 prestige, and moving it has not charged it again.
        Assert.Equal(140, Mayor.Has(ResourceType.PRESTIGE));
        Mayor.ExpectTheWorldToAgree();
    }

    /// <summary>
    /// Three of the buildings already stand in the city and are moved away from their company; the
    /// shop has to come out of the inventory. The icon is resolved from the connection strategy in
    /// the building's own requirements, so each case proves both the lost connection and the sign
    /// for its cause.
    /// </summary>
    [Theory]
    [InlineData("DwarfMine", "guestrace_unconnected")]
    [InlineData("FairyGarden", "building_unconnected")]
    [InlineData("Gr9_Production1", "building_unconnected")]
    [InlineData("FramersShop", "set_unconnected")]
    public void A_building_that_needs_company_stops_without_it(string key, string sign)
    {
        if (key == "FramersShop")
            Unpack(key, 25, 41);
        else
            Mayor.Move(Find(key), 25, 41);
        Mayor.AwaitAnswers();
        var building = Find(key);
        Assert.False(building.IsConnected);
        Assert.Equal(
            sign, Mayor.Get<ICitySpriteResolver>()
                .GetUnconnectedIcon(building.CityEntityConfig.Requirements.ConnectionStrategyId)?.Name);

        // A set member connects again as soon as a partner stands beside it. The entity fetched
        // earlier is read once more, so this also relies on the city updating it in place.
        if (key == "FramersShop")
        {
            Unpack("BlueStudio", 27, 41);
            Mayor.AwaitAnswers();
            Assert.True(building.IsConnected);
        }
    }

    [Fact]
    public void A_well_grants_what_nobody_knew_and_says_what_it_was()
    {
        var well = Find("Wishing_Well");
        // The listener is in place before the collection, or the answer could pass unheard. It
        // keeps yields of this well and drops those of other buildings.
        List<ResourceCollection> heard = [];
        Mayor.Get<CityPickedUpResponseSignal>()
            .Listen((id, yield) => heard.AddRange(id == well.Id ? (ResourceCollection[])[yield] : []));
        // Nine hours in seconds, long enough for the production to be ready.
        Mayor.Wait(9 * 3600);
        Mayor.AwaitAnswers();
        Assert.True(well.CanCollect());

        Mayor.Collect(well);
        Mayor.Client.RunUntil(() => heard.Count > 0);

        // One pickup with one resource in it: the inner Single fails on a second answer, the outer
        // on a second kind of resource.
        var wish = Assert.Single(Assert.Single(heard));
        // The random type is a placeholder in the offer, so the answer has to name a real
        // resource.
        Assert.True(wish.Value > 0 && wish.Type != ResourceType.RANDOM);
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void What_an_event_gave_hangs_out_its_banner()
    {
        Unpack("FrogBasin", 25, 41);
        Mayor.Wait(60);
        Mayor.AwaitAnswers();

        // The town hall is the counterexample: without it, a banner left visible in every window
        // would pass.
        Assert.True(HasBanner("FrogBasin"));
        Assert.False(HasBanner("Townhall"));
    }

    [Fact]
    public void A_fair_is_restored_by_the_crown_alone()
    {
        var fair = Find("Fair");
        // Without goods this grants money, supplies and premium, so that nothing but the
        // restoration can hold the upgrade back.
        Provide();
        visit.Open(fair);
        visit.ClickTab("Upgrade");
        Assert.True(visit.Player.CanUse("upgradeButton"));
        // Granting the negative of the stock empties it while the window stays open, so the text
        // and the button must follow the change by themselves.
        Mayor.Grant(ResourceType.ROYAL_RESTORATION, -Mayor.Has(ResourceType.ROYAL_RESTORATION));
        visit.Player.Until(() => visit.Player.Reads("You require a Royal Restoration to upgrade this building."));
        Assert.False(visit.Player.CanUse("upgradeButton"));
    }

    [Fact]
    public void A_trader_has_seeds_to_collect()
    {
        var trader = Mayor.First(CityEntityType.TRADER);
        Mayor.Wait(9 * 3600);
        Mayor.AwaitAnswers();
        var provider = new TraderProductionResourceProvider(
            Mayor.Get<IEffectsModelDataProvider>(), Mayor.Get<ICityProductionPickupDataProvider>());
        // Both numbers are taken before the collection, which changes the stock and ends the
        // production the promise is read from.
        var (seeds, promised) = (Mayor.Has(ResourceType.SEEDS), provider.GetResources(trader).GetValueFor(ResourceType.SEEDS));

        Mayor.Collect(trader);

        Assert.True(promised > 0);
        // Waits for the exact sum, so a yield other than the promised one never satisfies it.
        Mayor.Client.RunUntil(() => Mayor.Has(ResourceType.SEEDS) == seeds + promised);
        visit.Open(trader);
        visit.Photograph("trader-seeds");
    }

    /// <summary>
    /// The window is searched before it is closed, and closed before returning, so that the next
    /// call starts without one. An inactive parent hides the banner too, hence the check on the
    /// whole hierarchy.
    /// </summary>
    private bool HasBanner(string name)
    {
        visit.Open(Find(name));
        var isShown = visit.Window.Node.SelfAndDescendants()
            .Any(node => node is { Name: "eventBuildingBannerImage", IsActiveInHierarchy: true });
        visit.Close();
        return isShown;
    }

    /// <summary>
    /// Searches the current entities on each call and throws if no name ends this way; of several
    /// matches the first counts.
    /// </summary>
    private ICityEntity Find(string name) => Mayor.Entities.First(each => each.CityEntityConfig.BaseEntityName.EndsWith(name));

    private void Provide(params string[] goods)
    {
        foreach (var type in (ResourceType[])[
            ResourceType.MONEY, ResourceType.SUPPLIES, ResourceType.PREMIUM,
                .. goods.Select(good => ResourceType.GetResourceTypeForString(good)!)])
            Mayor.Grant(type, 1_000_000);
    }

    /// <summary>
    /// Waits for the inventory to hold something, as it may arrive late, then places the first item
    /// whose name ends this way. The item must be there, since a missing one would reach the
    /// command as null.
    /// </summary>
    private void Unpack(string name, int x, int y)
    {
        var inventory = Mayor.Get<IInventoryDataProvider>();
        Mayor.Client.RunUntil(() => inventory.GetCityEntityItems().Count > 0);
        var item = inventory.GetCityEntityItems().Find(each => each.CityEntityConfig.BaseEntityName.EndsWith(name))!;
        Mayor.Get<PlaceCityEntityItemCommand>().Execute(item, new GridPosition(x, y));
        Mayor.AwaitAnswers();
    }
}
