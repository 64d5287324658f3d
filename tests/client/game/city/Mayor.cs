using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Game;

/// <summary>A human guest in the city of a real world, who rules through the city's commands.</summary>
internal sealed class Mayor : IDisposable
{
    public Mayor(StartingWorld start = StartingWorld.AfterTutorial, Action<Container>? rebind = null, Market? market = null,
        string firstEvent = "theater_zodiac", Action<TestClient>? prepare = null, TimeSpan pauseBetweenEvents = default,
        bool keepsWorld = false)
    {
        Player = new Core.Accounts.Player(
            Client = TestClient.WithWorld(start, rebind, prepare, firstEvent, pauseBetweenEvents, keepsWorld));
        if (market is not null)
        {
            Player.Reach(GameStateId.RaceSelection);
            Get<SelectedMarketCommand>().Execute(market);
        }

        Player.Click("buttonSelectHumans");
        Player.Reach(GameStateId.City);
    }

    public TestClient Client { get; }

    public Core.Accounts.Player Player { get; }

    public FaultSwitches Faults => Client.World.Faults;

    public ICityModelDataProvider City => Get<ICityModelDataProvider>();

    public IReadOnlyList<ICityEntity> Entities => Get<ICityEntitiesModelDataProvider>().CityEntities;

    public T Get<T>() where T : class => Client.Get<T>();

    public ICityEntityConfig Config(string id) => Get<ICityEntityConfigsModelDataProvider>().GetCityEntityConfigForEntityId(id)!;

    public ICityEntity First(CityEntityType type) => City.GetEntitiesOfType(type)[0];

    public int Has(ResourceType type) => Get<IResourceModelDataProvider>().GetResourceByType(type);

    public void Grant(ResourceType type, int amount)
    {
        var expected = Has(type) + amount;
        Client.World.Grant(Get<IOwnPlayerModelDataProvider>().Id, type.GetName(), amount);
        Get<ResourceRefreshCommand>().Execute();
        Player.Until(() => Has(type) == expected);
    }

    /// <summary>Of all that lies in the stores there is that much from now on.</summary>
    public void Provide(int amount)
    {
        Client.World.Visit(Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            foreach (var id in World.Features.Resources.Ids.Where(id => id is not ("population" or "culture")))
                turn.City.Stock.Add(id, amount - turn.City.Stock[id]);
        });
        Player.Until(() => Has(ResourceType.MONEY) == amount);
    }

    /// <summary>Gives the building that the command puts on the map at once.</summary>
    public ICityEntity Place(string configId, int x, int y)
    {
        Get<CityMapCreateEntityCommand>().Execute(Config(configId), new GridPosition(x, y));
        return Entities[^1];
    }

    /// <summary>Drops the building on that cell, as a drag would.</summary>
    public void Move(ICityEntity entity, int x, int y)
    {
        entity.UpdatePosition(new GridPosition(x, y));
        Get<CityMapMoveEntityCommand>().Execute(entity, entity.Position, entity.PreviousPosition);
    }

    public void Collect(params ICityEntity[] entities)
    {
        Array.ForEach(entities, Get<CityProductionPickupCommand>().Execute);
        Get<CityProductionFinishPickupCommand>().Execute();
        AwaitAnswers();
    }

    /// <summary>
    /// An event that has begun or a challenge that was met says so as soon as nothing else is open; that is closed.
    /// </summary>
    public void AwaitNoWindow() => Player.Until(() =>
    {
        if (Player.Window is { IsClosing: false } window
            and ({ Dialog: Dialog<ISeasonalEvent> } or { DialogParams: MilestoneRewardScreenInfo }))
            Get<CloseDialogCommand>().Execute(window);
        return Player.Window is null;
    });

    /// <summary>Closes what greets a player, one window after the other.</summary>
    public void CloseGreetings()
    {
        Client.Host.RunFor(3);
        while (Player.Window is not null)
        {
            Get<CloseAllDialogsCommand>().Execute();
            Client.Host.RunFor(2);
        }
    }

    /// <summary>Until the currency event is on, its pictures are there and its greeting is closed.</summary>
    public void AwaitEvent()
    {
        var currencyEvent = Get<ICurrencyEventDataProvider>();
        Client.RunUntil(currencyEvent.IsEventActive);
        var bundles = Get<IServerAssetsModel>().GetEventAssetsByTag(currencyEvent.GetActiveEvent()!.SubType);
        Client.RunUntil(() => bundles.All(Get<IDownloadedAssetBundleAssetsProvider>().HasDownloadedAsset));
        CloseGreetings();
    }

    /// <summary>Until no building waits for the server.</summary>
    public void AwaitAnswers() =>
        Client.RunUntil(() => Entities.All(entity => entity is { IsInteractionDisabled: false, PendingMoveRequestCount: 0 }));

    public void Wait(int seconds)
    {
        Client.Host.Skip(TimeSpan.FromSeconds(seconds));
        Client.Host.RunFrames();
    }

    /// <summary>
    /// Starts the program anew, and expects the world to tell of the very city that the client had worked out. Buildings whose
    /// state the clock changed meanwhile are left out.
    /// </summary>
    public void ExpectTheWorldToAgree()
    {
        Assert.Empty(Client.Problems);
        var (left, stock, buildings) = (Client.Stage.Time.Clock.GetUtcNow(), DescribeStock(), Entities.Select(Describe).ToList());
        Client.Restart();
        Client.RunUntil(GameStateId.City);
        var away = (Client.Stage.Time.Clock.GetUtcNow() - left).TotalSeconds + 2;
        var changed = buildings.Where(building => building.Due <= away).Select(building => building.Place).ToHashSet();
        Assert.Equal(stock, DescribeStock());
        Assert.Equal(Lines(buildings), Lines(Entities.Select(Describe)));

        List<string> Lines(IEnumerable<(string Place, string Text, double Due)> described) =>
            [.. described.Where(building => !changed.Contains(building.Place)).Select(building => building.Text).Order()];
    }

    public void Dispose() => Client.Dispose();

    private static (string Place, string Text, double Due) Describe(ICityEntity entity)
    {
        var due = new[] { entity.GetRemainingTimeUntilStateTransition(), entity.GetSecondsUntilMinProductionTimeReached() }
            .Where(seconds => seconds > 0).DefaultIfEmpty(int.MaxValue).Min();

        // By itself the client tells no more than that something can be collected.
        var state = entity.State == CityEntityState.PRODUCING_COLLECTABLE ? CityEntityState.PRODUCTION_FINISHED : entity.State;
        return ($"{entity.Position}", $"{entity} at {entity.Position}, {state}, connected: {entity.IsConnected}", due);
    }

    private List<string> DescribeStock() =>
    [
        .. new[] { ResourceType.MONEY, ResourceType.SUPPLIES, ResourceType.PREMIUM, ResourceType.CULTURE }
            .Select(type => $"{Has(type)} {type}"),
    ];
}
