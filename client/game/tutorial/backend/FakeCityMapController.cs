/*
 * Plays the server's part for the tutorial city: placing, moving and upgrading buildings, laying
 * streets, starting productions and finishing constructions. Setup fills the entity list with the
 * starting layout and hands it to the city model; the constructor maps each request type to a
 * handler that changes this list and returns the changed entities. Costs and provisions are booked
 * in the shared FakeResourcesController. The residence ties two requests together: it is placed
 * unconnected, and a later street request connects it and starts its construction. An update
 * request then turns constructions into idle buildings.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Tutorial.Backend;

/// <summary>The small city in which the tutorial is played. Everything in it is built within two seconds.</summary>
public sealed class FakeCityMapController : FakeBackendController
{
    private const int BuildingSeconds = 2, ProductionSeconds = 300;

    /// <summary>
    /// Streets of the new layout for humans. Column includes both ends, so this makes 5 + 1 + 9 + 2
    /// = 17 cells.
    /// </summary>
    private static readonly GridPosition[] HumanTrails =
    [
        .. Column(17, 10, 14), new(21, 6), .. Column(22, 6, 14), new(23, 10), new(24, 10),
    ];

    /// <summary>
    /// Streets of the new layout for elves: up column 17 from y 9 to 12, along row 12 from x 18 to
    /// 24, then down column 22 from y 11 to 7, which makes 4 + 7 + 5 = 16 cells. No cell may occur
    /// twice, since Setup creates one entity for each entry.
    /// </summary>
    private static readonly GridPosition[] ElvenTrails =
    [
        .. Column(17, 9, 12), .. Enumerable.Range(18, 7).Select(x => new GridPosition(x, 12)), .. Column(22, 7, 11).Reverse(),
    ];

    private readonly ICityEntityConfigsModelDataProvider configs;
    private readonly ICityModelDataProvider city;
    private readonly ICityEntitiesModelSetters cityModel;
    private readonly IFeatureModelDataProvider features;
    private readonly List<CityMapEntityVO> entities = [];
    /// <summary>
    /// Setup leaves this counter alone, so entities of a repeated tutorial run get ids that differ
    /// from those of the run before.
    /// </summary>
    private int idCounter = 10_000;
    /// <summary>
    /// The residence placed last, or null after Setup until one is placed. It is the same object as
    /// in the entity list, so a change to its state shows in both.
    /// </summary>
    private CityMapEntityVO? residentialBuilding;

    public FakeCityMapController(
        IOwnPlayerModelDataProvider ownPlayer, FakeResourcesController resources, ICityEntityConfigsModelDataProvider configs,
        ICityModelDataProvider city, ICityEntitiesModelSetters cityModel, IFeatureModelDataProvider features)
        : base(ownPlayer, resources)
    {
        this.configs = configs;
        this.city = city;
        this.cityModel = cityModel;
        this.features = features;
        MapRequestHandler<RequestCityMapServicePlaceBuilding, ResponseCityMapServicePlaceBuilding>(RequestPlaceBuilding);
        MapRequestHandler<RequestCityMapServiceReplaceBuildings, ResponseCityMapServiceReplaceBuildings>(RequestReplaceBuilding);
        MapRequestHandler<RequestCityProductionServiceStartProductions, ResponseCityMapServiceReset>(RequestProductionsStart);
        MapRequestHandler<RequestCityMapServiceMoveBuilding, ResponseCityMapServiceReset>(RequestMoveBuilding);
        MapRequestHandler<RequestCityMapServiceUpgradeBuilding, ResponseCityMapServiceUpgradeBuilding>(RequestUpgradeBuilding);
        MapRequestHandler<RequestCityMapServiceUpdate, ResponseCityMapServiceReset>(RequestUpdateBuilding);
    }

    public override void Setup()
    {
        // The list and the residence are emptied first, so that a second activation starts from
        // the bare city and does not add to the former one.
        entities.Clear();
        residentialBuilding = null;
        var isNewLayout = features.IsFeatureFlagEnabled(FeatureFlag.NEW_TUTORIAL_LAYOUT);
        var people = IsHuman ? "Humans" : "Elves";
        CreateCityEntityVo(Config($"H_{people}_Townhall_1"), new GridPosition(15, 0));
        CreateCityEntityVo(
            Config($"Z_{people}_WorkerHut_1"),
            TutorialConsts.GridPositions.WorkerHutBeforeMovePosition(isNewLayout).Get(IsHuman));
        // The old layout has a single column of streets at x 17, from y 10 to 12 for humans and
        // from y 9 to 12 for elves.
        GridPosition[] trails = isNewLayout ? IsHuman ? HumanTrails : ElvenTrails : Column(17, IsHuman ? 10 : 9, 12);
        foreach (var cell in trails)
            CreateCityEntityVo(Config($"S_{people}_Trail"), cell);
        // The spread passes a new collection, so entities added to the list later do not appear in
        // it. The entity objects themselves are shared.
        cityModel.CleanAndUpdateEntities([.. entities]);
    }

    /// <summary>
    /// Both ends are included, hence the + 1: Column(17, 10, 14) counts 14 - 10 + 1 = 5 cells, from
    /// (17, 10) to (17, 14). If toY is more than one below fromY, the count is negative and
    /// Enumerable.Range throws.
    /// </summary>
    private static GridPosition[] Column(int x, int fromY, int toY) =>
        [.. Enumerable.Range(fromY, toY - fromY + 1).Select(y => new GridPosition(x, y))];

    /// <summary>
    /// Sets the state and the connected flag together, so that they agree. The time goes to the
    /// inner state before it is wrapped; an unconnected entity thus carries its real state inside
    /// UnconnectedVO, where a type test on entity.state does not find it.
    /// </summary>
    private static void SetEntityState(CityMapEntityVO entity, AbstractStateVO state, bool connected = true, bool isTimed = true)
    {
        if (isTimed)
            state.next_state_transition_in = BuildingSeconds;
        entity.state = connected ? state : new UnconnectedVO { paused_state = state };
        entity.connected = connected;
    }

    /// <summary>
    /// Throws for an unknown id, so callers can use the result without a null check. The stage
    /// matters for values that depend on it, such as the provisions read when a construction
    /// finishes.
    /// </summary>
    private ICityEntityConfig Config(string id, int stage = 1) =>
        configs.GetCityEntityConfigForEntityId(id, stage) ?? throw new InvalidOperationException($"There is no building {id}.");

    /// <summary>
    /// Also adds the entity to the list, so each call makes it visible to the handlers that search
    /// there. The state stays unset; callers that need one set it afterwards.
    /// </summary>
    private CityMapEntityVO CreateCityEntityVo(ICityEntityConfig config, GridPosition position)
    {
        var entity = new CityMapEntityVO
        {
            id = idCounter++,
            x = position.X,
            y = position.Y,
            level = 1,
            connected = true,
            cityentity_id = config.Id,
            type = config.Type.GetEntityTypeString(),
        };
        entities.Add(entity);
        return entity;
    }

    private ResponseCityMapServicePlaceBuilding RequestPlaceBuilding(RequestCityMapServicePlaceBuilding request)
    {
        var config = Config(request.cityEntityId);
        var entity = CreateCityEntityVo(config, new GridPosition(request.x, request.y));
        Resources.SubstractResources(config.Requirements);
        // A residence starts unconnected, with its construction paused, and is remembered for the
        // street request. Workshops and culture buildings start construction at once, and other
        // types get no state here.
        if (config.Type == CityEntityType.RESIDENTIAL)
            SetEntityState(residentialBuilding = entity, new ConstructionVO(), connected: false);
        else if (config.Type == CityEntityType.WORKSHOP || config.Type == CityEntityType.CULTURE)
            SetEntityState(entity, new ConstructionVO());
        return new ResponseCityMapServicePlaceBuilding { ResponseData = [entity] };
    }

    /// <summary>Builds the requested streets, which connect the residence that the player has placed before.</summary>
    private ResponseCityMapServiceReplaceBuildings? RequestReplaceBuilding(RequestCityMapServiceReplaceBuildings request)
    {
        // Checked before any street is created or paid for, so a request without a residence
        // changes nothing.
        if (residentialBuilding is not { } residence)
            return null;
        List<CityMapEntityVO> streets = [];
        foreach (var wanted in request.buildData)
        {
            var config = Config(wanted.cityEntityId);
            var street = CreateCityEntityVo(config, new GridPosition(wanted.x, wanted.y));
            SetEntityState(street, new IdleVO(), isTimed: false);
            Resources.SubstractResources(config.Requirements);
            streets.Add(street);
        }

        // A new ConstructionVO replaces the UnconnectedVO wrapper. Without this step the update
        // request would not recognise the residence as being under construction.
        SetEntityState(residence, new ConstructionVO());
        // The response holds two groups: the new streets first, then the residence that they
        // connect.
        return new ResponseCityMapServiceReplaceBuildings { ResponseData = [streets, [residence]] };
    }

    private ResponseCityMapServiceReset? RequestProductionsStart(RequestCityProductionServiceStartProductions request)
    {
        // Picks the first entity in list order whose id was requested, so a request with several
        // ids starts a single production.
        if (entities.Find(entity => request.buildingIds.Contains(entity.id)) is not { } workshop)
            return null;
        workshop.connected = true;
        workshop.state = new ProducingVO
        {
            next_state_transition_in = ProductionSeconds,
            current_product = new CityEntityProductVO
            {
                name = "Beverages",
                production_time = ProductionSeconds,
                asset_name = "supplies_0",
                production_option = request.option,
                productionAmount = request.amount,
                revenue = new CityResourceVO { resources = new() { [ResourceType.SUPPLIES.GetName()] = 4 } },
            },
        };
        return new ResponseCityMapServiceReset { ResponseData = [workshop] };
    }

    private ResponseCityMapServiceReset? RequestMoveBuilding(RequestCityMapServiceMoveBuilding request)
    {
        if (entities.Find(entity => entity.id == request.cityMapId) is not { } moved)
            return null;
        (moved.x, moved.y) = (request.x, request.y);
        return new ResponseCityMapServiceReset { ResponseData = [moved] };
    }

    private ResponseCityMapServiceUpgradeBuilding? RequestUpgradeBuilding(RequestCityMapServiceUpgradeBuilding request)
    {
        // The building is looked up by position in the client's city model, not in the list of
        // this class. An empty cell gives null, and nothing is charged.
        if (city.GetEntityAtGridPosition(new GridPosition(request.x, request.y)) is not { } entity)
            return null;
        var config = Config(entity.ConfigId);
        var upgraded = CreateCityEntityVo(config, entity.Position);
        // The new record takes over the id of the standing building, so that the response refers
        // to that building and not to an additional one. The id drawn from the counter is dropped.
        upgraded.id = entity.Id;
        Resources.SubstractResources(config.UpgradeRequirements);
        SetEntityState(upgraded, new UpgradingVO());
        return new ResponseCityMapServiceUpgradeBuilding { ResponseData = [upgraded] };
    }

    private ResponseCityMapServiceReset RequestUpdateBuilding(RequestCityMapServiceUpdate request)
    {
        // The elapsed time is not checked: whatever is under construction when the request arrives
        // is finished. Entities wrapped in UnconnectedVO do not match. With no match the response
        // holds an empty list.
        var finished = entities.FindAll(entity => entity.state is ConstructionVO);
        foreach (var entity in finished)
        {
            var provisions = Config(entity.cityentity_id, entity.stage).Provisions;
            // The idle state takes the entity out of the next search, so its culture and
            // population are credited once per construction.
            SetEntityState(entity, new IdleVO());
            Resources.AddCulture(provisions.GetResource(ResourceType.CULTURE).Value);
            Resources.AddResource(ResourceType.POPULATION, provisions.GetResource(ResourceType.POPULATION).Value);
        }

        return new ResponseCityMapServiceReset { ResponseData = finished };
    }
}
