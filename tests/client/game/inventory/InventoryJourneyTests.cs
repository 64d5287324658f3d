using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Inventory.Window;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A player at the mouse, with a few things in the inventory.</summary>
public sealed class InventoryJourneyTests : IDisposable
{
    private Mayor mayor = null!;

    private IInventoryDataProvider Inventory => mayor.Get<IInventoryDataProvider>();

    public void Dispose()
    {
        var problems = mayor.Client.Problems;
        mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void Coins_are_used_from_the_inventory_and_a_statue_is_placed()
    {
        mayor = new Mayor(StartingWorld.HeadStart);
        mayor.AwaitAnswers();
        Assert.True(CountNew() > 0);
        Open(DialogConstants.InventoryBuildingScrollView);
        Photograph("buildings");
        mayor.Player.ClickTab("Instants");
        Photograph("instants");
        var purse = Inventory.GetInstantItems().Find(item => item.Subtype == "INS_RF_CN_1")!;
        Click(Cards<InventoryInstantSlotView>().First(card => card.Item.Id == purse.Id).Node, "cardButton");
        Photograph("instant");
        var coins = mayor.Has(ResourceType.MONEY);
        mayor.Player.Click("useButton");
        mayor.Client.RunUntil(() => mayor.Has(ResourceType.MONEY) > coins);
        Assert.Equal(purse.Amount - 1, Inventory.GetInstantItemAmount(purse.ItemConfig));
        mayor.CloseGreetings();
        mayor.Client.RunUntil(() => CountNew() == 0);

        var statue = Inventory.GetCityEntityItems().Find(item => item.Subtype.Contains("Statue"))!;
        var place = mayor.City.GetFreePlacePositionForEntity(statue.CityEntityConfig);
        mayor.Get<PlaceCityEntityItemCommand>().Execute(statue, place);
        mayor.AwaitAnswers();
        Assert.Equal(statue.CityEntityConfig, mayor.City.GetEntityAtGridPosition(place)?.CityEntityConfig);
        Assert.Equal(statue.Amount - 1, Inventory.GetCityEntityItem(statue.Id)?.Amount);

        int CountNew() => mayor.Get<IIndicatorDetector>().Detect(IndicatorId.INVENTORY_ITEMS);
    }

    [Fact]
    public void Guests_share_the_goods_that_their_gift_promises()
    {
        mayor = new Mayor(StartingWorld.Advanced);
        Open(DialogConstants.InventoryBuildingScrollView);
        var gift = (IResourceItem)Inventory.GetInstantItems().Find(item => item.Subtype == "INS_RF_GRR_1")!;
        var promised = mayor.Get<IInstantItemDataProvider>().GetResourceItemResourceCollection(gift);
        Assert.Equal(3, promised.Count);
        var before = promised.Select(good => mayor.Has(good.Type)).ToList();

        mayor.Get<UseInstantItemCommand>().Execute(gift);

        mayor.Client.RunUntil(
            () => promised.Select((good, index) => mayor.Has(good.Type) == before[index] + good.Value).All(has => has));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whatever_the_search_field_suggests_finds_something(bool isGerman)
    {
        mayor = new Mayor(StartingWorld.Advanced, market: isGerman ? Market.DE_MARKET : null);
        var (found, keys) = (mayor.Get<IFilteredInventoryDataProvider>(), mayor.Get<ISettings>().GetInventoryFilterKeys()!);
        List<string> empty = [
            .. keys.Spells.Where(key => found.GetFilteredSpellItems(this._(key)).Count == 0),
            .. keys.Instants.Where(key => found.GetFilteredInstantItems(this._(key)).Count == 0),
            .. keys.CityEntities.Where(key => found.GetFilteredCityEntityItems(this._(key)).Count == 0),
            .. keys.Sorceries.Where(key => found.GetFilteredRewardSelectionKitItems(this._(key)).Count == 0)];

        Assert.Empty(empty);
    }

    [Fact]
    public void When_an_item_is_used_up_the_others_keep_their_order()
    {
        mayor = new Mayor(StartingWorld.Advanced);
        var found = mayor.Get<IFilteredInventoryDataProvider>();
        var buildings = found.GetFilteredCityEntityItems("");
        var instants = found.GetFilteredInstantItems("");

        foreach (var item in (IInventoryItem[])[buildings[0], instants[0]])
            mayor.Get<IInventoryModelSetter>().ReduceItemAmount(item, item.Amount);

        Assert.Equal(buildings.Skip(1), found.GetFilteredCityEntityItems(""));
        Assert.Equal(instants.Skip(1), found.GetFilteredInstantItems(""));
    }

    [Fact]
    public void A_spell_is_cast_on_a_workshop_and_raises_what_it_makes()
    {
        mayor = new Mayor(StartingWorld.Advanced);
        Open(DialogConstants.InventoryBuildingScrollView);
        mayor.Player.ClickTab("Spells");
        Photograph("spells");
        Click(
            Cards<InventorySpellSlotView>().First(card => ((ISpellItem)card.Item).Spell.Name == "Busy Hands").Node, "cardButton");
        Photograph("spell");
        mayor.Player.Click("useButton");
        mayor.Client.Host.RunFor(1);
        Photograph("casting");
        Assert.Equal(CityActionState.SPELL, mayor.Get<ICityActionStateDataProvider>().CurrentState);

        var (workshop, house) = (mayor.First(CityEntityType.WORKSHOP), mayor.First(CityEntityType.RESIDENTIAL));
        var product = workshop.CityEntityConfig.Production.Products[0];
        var before = mayor.Get<IProductionDataProvider>().GetTotalProductionAmount(product, workshop.Id);
        var map = mayor.Client.Find<CityMapView>();
        map.ExecuteSelectBehavior(house);
        map.ExecuteSelectBehavior(workshop);
        mayor.Client.RunUntil(() => mayor.Get<ISpellsModelDataProvider>().HasActiveSpells(workshop));
        Photograph("cast");

        Assert.False(mayor.Get<ISpellsModelDataProvider>().HasActiveSpells(house));
        Assert.Equal(2, Inventory.GetSpellItems().Find(item => item.Spell.Name == "Busy Hands")!.Amount);
        Assert.Equal(
            (int)Math.Ceiling(before * 1.5),
            mayor.Get<IProductionDataProvider>().GetTotalProductionAmount(product, workshop.Id));

        foreach (var other in mayor.City.GetEntitiesOfType(CityEntityType.WORKSHOP).Where(other => other != workshop).Take(2))
        {
            map.ExecuteSelectBehavior(other);
            mayor.Client.RunUntil(() => mayor.Get<ISpellsModelDataProvider>().HasActiveSpells(other));
        }

        mayor.Client.RunUntil(() => mayor.Get<ICityActionStateDataProvider>().CurrentState == CityActionState.DEFAULT);
    }

    [Fact]
    public void An_item_shortens_the_construction_from_the_building_s_own_window_and_is_kept_if_it_comes_too_late()
    {
        mayor = new Mayor(StartingWorld.Advanced);
        var site = mayor.City.GetEntitiesOfType(CityEntityType.WORKSHOP).MaxBy(entity => entity.ActiveLevel())!;
        mayor.Get<CityUpgradeBuildingCommand>().Execute(site);
        mayor.AwaitAnswers();
        mayor.Get<CitySelectEntityCommand>().Execute(site);
        mayor.Client.Host.RunFor(2);
        Photograph("upgrading");
        var before = site.GetRemainingTimeUntilStateTransition();
        mayor.Player.Click("reduceTimeButton");
        mayor.Client.Host.RunFor(2);
        Photograph("reduction");

        var item = Inventory.GetTimeReductionItems().Find(item => item.Subtype == "INS_TR_AMT_1")!;
        mayor.Get<UseTimeReductionItemForCityEntityCommand>().Execute(site, item);
        mayor.AwaitAnswers();
        Assert.InRange(site.GetRemainingTimeUntilStateTransition(), before - item.Seconds - 10, before - item.Seconds);
        Assert.Equal(item.Amount - 1, Inventory.GetInstantItemAmount(item.ItemConfig));

        mayor.Wait(site.GetRemainingTimeUntilStateTransition() - 1);
        mayor.Get<UseTimeReductionItemForCityEntityCommand>().Execute(site, item);
        mayor.AwaitAnswers();
        mayor.Client.Host.RunFor(1);
        Assert.Equal(item.Amount - 1, Inventory.GetInstantItemAmount(item.ItemConfig));
        Assert.False(mayor.Player.Reads("No use"));
    }

    [Fact]
    public void Items_shorten_whatever_is_being_made()
    {
        mayor = new Mayor(StartingWorld.Advanced);
        var workshop = new Visit(mayor).Rest(mayor.First(CityEntityType.WORKSHOP));
        mayor.Get<CityProductionStartProductionCommand>()
            .Execute(workshop, workshop.CityEntityConfig.Production.Products[^1].OptionId, 1, null);
        mayor.AwaitAnswers();
        var academy = mayor.City.GetAcademy()!;
        var crafting = mayor.Get<ICraftingDataProvider>();
        mayor.Client.RunUntil(() => crafting.HasCraftingData);
        mayor.Get<CraftRecipeCommand>().Execute(
            crafting.GetCraftingSlots().First(slot => crafting.HasRecipeRequirements(slot.RecipeId)).RecipeId);
        mayor.Client.RunUntil(crafting.IsCraftingInProgress);

        TimeReductionWindowParameter[] timers =
        [
            new CityEntityProductionTimeReductionParameter(workshop, 1),
            new CityEntityQueuedProductionTimeReductionParameter(
                academy, mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(academy)!),
            new CraftingTimeReductionParameter(crafting.ActiveRecipe!.RecipeId),
        ];
        foreach (var timer in timers)
        {
            mayor.Client.Container.Inject(timer);
            var (before, item) = (timer.GetRemainingTime(), Inventory.GetTimeReductionItems().MinBy(each => each.Seconds)!);
            Assert.InRange(before, 1, timer.GetTotalTime());
            timer.UseTimeReductionItem(item);
            mayor.Client.RunUntil(() => timer.GetRemainingTime() <= Math.Max(0, before - item.Seconds));
            timer.WillDestroy();
        }
    }

    [Fact]
    public void Hourglasses_follow_each_other_quickly_but_none_is_spent_on_a_rest_that_nobody_has_seen()
    {
        mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        var items = Inventory.GetTimeReductionItems().FindAll(item => item.Amount >= 2).OrderBy(item => item.Seconds).ToList();
        var (quick, large) = (items[0], items[^1]);
        var workshop = new Visit(mayor).Rest(mayor.First(CityEntityType.WORKSHOP));
        var product = workshop.CityEntityConfig.Production.Products.First(
            each => each.ProductionTime > large.Seconds && each.ProductionTime < 2 * large.Seconds);
        mayor.Get<CityProductionStartProductionCommand>().Execute(workshop, product.OptionId, 1, null);
        mayor.AwaitAnswers();
        mayor.Get<OpenTimeReductionWindowForProductionCommand>().Execute(workshop);
        mayor.Client.Host.RunFor(2);

        Assert.Equal((2, 1), (SpentByDoubleClick(quick), SpentByDoubleClick(large)));

        int SpentByDoubleClick(ITimeReductionItem item)
        {
            var before = Inventory.GetInstantItemAmount(item.ItemConfig);
            mayor.Client.Find<RecyclerScrollview>().SetPosition(
                Inventory.GetTimeReductionItems().Order().ToList().FindIndex(each => each.Id == item.Id));
            mayor.Client.Host.RunFor(1);
            var card = mayor.Client.Stage.Scenes.FindAll<InstantItemView>()
                .First(view => view.Node.GetAllInChildren<Text>().Any(text => text.Text == item.FormattedBenefit()));
            Click(card.Node, "mainButton");
            var place = card.Node.Find("useItemButton")!.WorldRect.Center;
            mayor.Client.Host.Tap(place);
            mayor.Client.Host.RunFor(0.2);
            mayor.Client.Host.Tap(place);
            mayor.Client.Host.RunFor(2);
            return before - Inventory.GetInstantItemAmount(item.ItemConfig);
        }
    }

    [Fact]
    public void A_knowledge_item_goes_into_the_research_of_a_wonder()
    {
        mayor = new Mayor(StartingWorld.Advanced);
        var wonders = mayor.Get<IAncientWondersDataProvider>();
        var (wonder, phase) = mayor.City.GetEntitiesOfType(CityEntityType.ANCIENT_WONDER)
            .Select(entity => (entity, wonders.GetPhase(entity.CityEntityConfig.BaseEntityName) as IResearchPhase))
            .First(each => each.Item2 is { MissingKnowledgePoints: > 10 });
        var (missing, item) = (
            phase!.MissingKnowledgePoints, Inventory.GetKnowledgePointItems().MinBy(item => item.KnowledgePoints)!);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.SpendAwKp, wonder);
        mayor.Client.Host.RunFor(2);
        var card = mayor.Client.Stage.Scenes.FindAll<InstantItemView>()
            .First(view => view.Node.GetAllInChildren<Text>().Any(text => text.Text == item.FormattedBenefit()));
        Click(card.Node, "mainButton");
        Photograph("wonder");
        Click(card.Node, "useItemButton");

        mayor.Client.RunUntil(() => Inventory.GetInstantItemAmount(item.ItemConfig) == item.Amount - 1);
        mayor.Client.Host.RunFor(1);
        Assert.Equal(
            missing - item.KnowledgePoints,
            wonders.GetResearchPhase(wonder.CityEntityConfig.BaseEntityName)!.MissingKnowledgePoints);
    }

    private void Open(DialogBase tab)
    {
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.Inventory, tab);
        mayor.Client.Host.RunFor(2);
    }

    private IEnumerable<T> Cards<T>() where T : AbstractInventoryItemSlotView => mayor.Client.Stage.Scenes.FindAll<T>();

    private void Click(Node card, string name)
    {
        mayor.Client.Host.Click(card.Find(name)!);
        mayor.Client.Host.RunFor(1);
    }

    private void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            mayor.Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"inventory-{name}.png"));
    }
}
