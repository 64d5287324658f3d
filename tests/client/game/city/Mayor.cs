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
using Tessary.Client.Game.Hud.TopBar;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Game;

/// <summary>
/// Starts the real client against a real world and founds a city of humans, without an account. Its methods act for the player by
/// executing the game's commands. In an advanced city, windows greet the player: call
/// <see cref="CloseGreetings"/> before the first click.
/// </summary>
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

    /// <summary>Adds this amount to the city's stock and waits until the client knows of it.</summary>
    public void Grant(ResourceType type, int amount)
    {
        var expected = Has(type) + amount;
        Client.World.Grant(Get<IOwnPlayerModelDataProvider>().Id, type.GetName(), amount);
        Get<ResourceRefreshCommand>().Execute();
        Player.Until(() => Has(type) == expected);
    }

    /// <summary>Sets every resource in the city's stock to this amount. Population and culture stay as they are.</summary>
    public void Provide(int amount)
    {
        Client.World.Visit(Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            foreach (var id in World.Features.Resources.Ids.Where(id => id is not ("population" or "culture")))
                turn.City.Stock.Add(id, amount - turn.City.Stock[id]);
        });
        Player.Until(() => Has(ResourceType.MONEY) == amount);
    }

    /// <summary>Places a building and returns it without waiting for the world's answer.</summary>
    public ICityEntity Place(string configId, int x, int y)
    {
        Get<CityMapCreateEntityCommand>().Execute(Config(configId), new GridPosition(x, y));
        return Entities[^1];
    }

    /// <summary>Moves the building to this cell, as dragging it there would.</summary>
    public void Move(ICityEntity entity, int x, int y)
    {
        entity.UpdatePosition(new GridPosition(x, y));
        Get<CityMapMoveEntityCommand>().Execute(entity, entity.Position, entity.PreviousPosition);
    }

    /// <summary>Collects what these buildings have produced and waits for the world's answers.</summary>
    public void Collect(params ICityEntity[] entities)
    {
        Array.ForEach(entities, Get<CityProductionPickupCommand>().Execute);
        Get<CityProductionFinishPickupCommand>().Execute();
        AwaitAnswers();
    }

    /// <summary>
    /// Waits until no window is open. Closes the windows that greet the player when an event begins or a challenge is met.
    /// </summary>
    public void AwaitNoWindow() => Player.Until(() =>
    {
        if (Player.Window is { IsClosing: false } window
            and ({ Dialog: Dialog<ISeasonalEvent> } or { DialogParams: MilestoneRewardScreenInfo }))
            Get<CloseDialogCommand>().Execute(window);
        return Player.Window is null;
    });

    /// <summary>
    /// Closes all windows that greet the player after the login, or after the way home. They open one after the other.
    /// </summary>
    public void CloseGreetings()
    {
        Client.Host.RunFor(1);

        // A message from the shop opens only once its picture is there, which takes long on a busy machine.
        Client.RunUntil(() => Get<ICrmModelDataProvider>().GetNextValidInterstitial(CrmDisplayPoint.BACK_TO_CITY)
            is not { IsDownloading: true });
        Client.Host.RunFor(2);
        while (Player.Window is not null)
        {
            Get<CloseAllDialogsCommand>().Execute();
            Client.Host.RunFor(2);
        }
    }

    /// <summary>
    /// Waits until the currency event is running and its pictures are loaded, then closes the windows that greet the player.
    /// </summary>
    public void AwaitEvent()
    {
        var currencyEvent = Get<ICurrencyEventDataProvider>();
        Client.RunUntil(currencyEvent.IsEventActive);
        var bundles = Get<IServerAssetsModel>().GetEventAssetsByTag(currencyEvent.GetActiveEvent()!.SubType);
        Client.RunUntil(() => bundles.All(Get<IDownloadedAssetBundleAssetsProvider>().HasDownloadedAsset));
        CloseGreetings();
    }

    /// <summary>Waits until the world has answered all requests about buildings.</summary>
    public void AwaitAnswers() =>
        Client.RunUntil(() => Entities.All(entity => entity is { IsInteractionDisabled: false, PendingMoveRequestCount: 0 }));

    /// <summary>Moves the clock of client and world on by this many seconds.</summary>
    public void Wait(int seconds)
    {
        Client.Host.Skip(TimeSpan.FromSeconds(seconds));
        Client.Host.RunFrames();
    }

    /// <summary>
    /// Restarts the client and checks that the world sends the same city that the client showed before, and that the top bar
    /// shows the same numbers. Leaves out buildings whose state changed with the time meanwhile.
    /// </summary>
    public void ExpectTheWorldToAgree()
    {
        Assert.Empty(Client.Problems);

        // The numbers in the top bar need a moment to count up to a new amount.
        Client.Host.RunFor(1);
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

        // Without the world's answer, the client only knows that something can be collected, not that the production has ended.
        var state = entity.State == CityEntityState.PRODUCING_COLLECTABLE ? CityEntityState.PRODUCTION_FINISHED : entity.State;
        return ($"{entity.Position}", $"{entity} at {entity.Position}, {state}, connected: {entity.IsConnected}", due);
    }

    private List<string> DescribeStock() =>
    [
        .. new[] { ResourceType.MONEY, ResourceType.SUPPLIES, ResourceType.PREMIUM, ResourceType.CULTURE }
            .Select(type => $"{Has(type)} {type}"),
        Client.Find<TopHUDMediator>().Node.Read(),
    ];
}
