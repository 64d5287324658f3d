/*
 * Lets a test make up buildings and act as the server for the installed client. Define adds a
 * building type, Build places an entity of it, and Receive hands the client a server's response.
 * In the other direction, Intercept gathers the requests that leave and Listen the model's
 * signals; both must be called before the action under test, since they record nothing from
 * earlier. The record helpers above them only create data and touch no model.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>The installed client with buildings made up by the test, which also plays the server.</summary>
public abstract class CityTest : ModelTest
{
    /// <summary>
    /// Grows with each Define, which hands over the whole table again so that earlier types stay
    /// known.
    /// </summary>
    private readonly List<CityEntityVO> table = [];
    /// <summary>
    /// Raised before use, so the first building has id 1 and the signals name it as such.
    /// </summary>
    private int lastId;

    /// <summary>
    /// Client code that asks the market data for a login finds the player logged in, though no
    /// login takes place.
    /// </summary>
    protected CityTest() => Play<IMarketModelDataProvider>().Answer("IsLoggedIntoWorld", true);

    protected ICityEntitiesModelSetters Model => Client.Get<ICityEntitiesModelSetters>();

    protected ICityEntitiesModelDataProvider Entities => Client.Get<ICityEntitiesModelDataProvider>();

    protected ICityEntityConfigsModelDataProvider Configs => Client.Get<ICityEntityConfigsModelDataProvider>();

    protected ICityModelDataProvider City => Client.Get<ICityModelDataProvider>();

    /// <summary>
    /// Amounts are written as text, such as "steel 2". Products of the same building need different
    /// options, as the default is 1 for all.
    /// </summary>
    protected static CityEntityProductVO Product(string revenue, int seconds = 60, int option = 1, string costs = "") => new()
    {
        revenue = Record(revenue),
        production_time = seconds,
        production_option = option,
        requiredResources = Record(costs),
    };

    protected static ManualProductionVO Manual(params CityEntityProductVO[] products) => new() { products = [.. products] };

    protected static AutomaticProductionVO Automatic(int earlyPickup, params CityEntityProductVO[] products) =>
        new() { earlyPickupTime = earlyPickup, products = [.. products] };

    protected static ProducingVO Producing(CityEntityProductVO product, int secondsLeft) =>
        new() { current_product = product, next_state_transition_in = secondsLeft };

    protected static CityMapEntityVO Standing(ICityEntityConfig config, int id, int x, int y, AbstractStateVO? state = null) =>
        new() { cityentity_id = config.Id, id = id, x = x, y = y, state = state };

    /// <summary>
    /// Adds a building of two by two cells to the table. Configurations made before are replaced by equal ones.
    /// </summary>
    protected ICityEntityConfig Define(string name, string type = "production", int level = 1, Action<CityEntityVO>? with = null)
    {
        var record =
            new CityEntityVO { id = $"{name}_{level}", base_name = name, type = type, level = level, width = 2, length = 2 };
        // Runs before the configurations are made, so it can add a production and also override
        // the defaults, such as the size.
        with?.Invoke(record);
        table.Add(record);
        var setter = Inner<CityEntityConfigsModel>();
        setter.SetCityEntityConfigs(table);
        // The configurations have just been replaced, so the feature flags are applied again
        // before one is handed out.
        setter.InitializeWithFeatureFlags(Client.Get<IFeatureModelDataProvider>().IsFeatureFlagEnabled);
        return Configs.GetCityEntityConfigForEntityId(record.id)!;
    }

    /// <summary>The one instance of a class that the container hands out only behind interfaces, or only to some.</summary>
    protected T Inner<T>() where T : class
    {
        // Binds the class to itself only where no binding exists, so that one the container
        // already has stays in force.
        if (!Client.Container.HasBinding<T>())
            Client.Container.Bind<T>().To<T>();
        return Client.Get<T>();
    }

    /// <summary>
    /// The update event is left out, so placing a building is silent in this respect. The default
    /// cell is 0, 0; a test with several buildings passes cells at least two apart.
    /// </summary>
    protected ICityEntity Build(ICityEntityConfig config, int x = 0, int y = 0, AbstractStateVO? state = null) =>
        Model.UpdateCityEntity(Standing(config, ++lastId, x, y, state), updateEventRequired: false)!;

    /// <summary>Each area is x, y, width and length.</summary>
    protected void Unlock(params (int X, int Y, int Width, int Length)[] areas) =>
        Inner<UnlockedAreasModel>().UpdateUnlockedAreasWithVOs(
            [.. areas.Select(a => new CityMapUnlockedAreaVO { x = a.X, y = a.Y, width = a.Width, length = a.Length })]);

    /// <summary>
    /// Moves the clock without running frames afterwards as Mayor.Wait does, so effects in a window
    /// are best awaited with Player.Until.
    /// </summary>
    protected void Wait(int seconds) => Client.Host.Skip(TimeSpan.FromSeconds(seconds));

    /// <summary>
    /// The cast relies on the bound messenger also being the receiver; the response then takes the
    /// client's own path for backend messages.
    /// </summary>
    protected void Receive(ServerResponse response) =>
        ((BackendMessageReceiver)Client.Get<IQuorMessenger>()).ReceiveBackendMessage(response);

    /// <summary>Collects every batch that leaves from now on; the test reports their ends.</summary>
    protected List<(ServerRequest[] Requests, IRequestCallback Report)> Intercept()
    {
        // The returned list keeps filling after this method ends. A batch stays unanswered until
        // the test uses its Report, which allows a look at the client while a request is under
        // way.
        List<(ServerRequest[], IRequestCallback)> batches = [];
        ((MessageBackendSubscriber)Client.Get<IQuorMessenger>())
            .SubscribeBackend((requests, report, _) => batches.Add((requests, report)), ConnectionProviderType.HTTP);
        return batches;
    }

    /// <summary>Collects what the model announces from now on, as "updated 3", "moved 3", "removed 3" and "finished 3".</summary>
    protected List<string> Listen()
    {
        // One list serves all three signals, so its order is the order in which they were raised.
        // The flag of the update signal decides between "updated" and "moved".
        List<string> heard = [];
        Client.Get<CityEntityUpdatedSignal>().Listen(
            (entity, changed) => heard.Add($"{(changed ? "updated" : "moved")} {entity.Id}"));
        Client.Get<CityEntityRemovedSignal>().Listen(entity => heard.Add($"removed {entity.Id}"));
        Client.Get<CityEntityConstructionOrUpgradingFinishedSignal>().Listen(entity => heard.Add($"finished {entity.Id}"));
        return heard;
    }
}
