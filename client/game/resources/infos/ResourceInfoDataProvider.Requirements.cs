/*
 * Lists what a building needs, for a new building, an upgrade or a building from the inventory.
 * Each public method fixes the order of its rows and spreads in the results of small helpers,
 * which return an empty sequence when a requirement does not apply. Resource demands all go
 * through Demands, which compares them with what the player has and adds tooltips.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Resources.Infos;

public sealed partial class ResourceInfoDataProvider
{
    public List<IResourceInfo> GetRequirementInfos(ICityEntityConfig config) =>
    [
        factory.CreateResourceInfoForConstructionTime(config),
        .. Builders(config),
        Footprint(config),
        .. Street(config),
        .. Demands([config.Requirements.Population, config.Requirements.Culture, .. config.Requirements.ProvisionResources]),
        .. WonderPhase(config),
    ];

    /// <summary>
    /// Time, builders and size come from the next level. Resource demands come from its upgrade
    /// requirements, so nothing is subtracted here. The wonder phase is looked up with the current
    /// level's config.
    /// </summary>
    public List<IResourceInfo> GetRequirementInfoDifference(ICityEntity current, ICityEntity nextLevel)
    {
        var config = nextLevel.CityEntityConfig;
        var upgrade = config.UpgradeRequirements;
        return
        [
            factory.CreateResourceInfoForConstructionTime(config),
            .. Builders(config),
            Footprint(config, city.Value.IsUpgradeEntityPlaceable(current, nextLevel)),
            .. Demands([upgrade.Population, upgrade.Culture, .. upgrade.ProvisionResources]),
            .. Chapter(config),
            .. WonderPhase(current.CityEntityConfig),
        ];
    }

    public List<IResourceInfo> GetInventoryRequirements(ICityEntityConfig config)
    {
        var needs = config.Requirements;
        // Prestige has its own entry, so it is filtered out of the provision resources to keep it
        // from being listed twice.
        return
        [
            .. Builders(config),
            Footprint(config),
            .. Street(config),
            .. Demands(
                [needs.Population, needs.Culture, needs.Prestige,
                    .. needs.ProvisionResources.Where(need => need.Type != ResourceType.PRESTIGE)]),
        ];
    }

    private IResourceInfo Footprint(ICityEntityConfig config, bool fits = true) =>
        factory.CreateResourceInfoForTilesSize(config.Width, config.Length, fits);

    /// <summary>
    /// A building that needs no workers gets no row. If it needs 2 and only 1 is free, the row is
    /// marked as unavailable.
    /// </summary>
    private IResourceInfo[] Builders(ICityEntityConfig config) => config.Requirements.Workers is >= 1 and var needed
        ? [factory.CreateResourceInfoForWorkers(needed, workers.GetFreeWorkers() >= needed)]
        : [];

    /// <summary>
    /// A row appears only if the id is set, the strategy is known and the building is not
    /// standalone, since a standalone building needs no street.
    /// </summary>
    private IResourceInfo[] Street(ICityEntityConfig config) =>
        config.Requirements.ConnectionStrategyId is { Length: > 0 } id
        && connections.GetConnectionStrategyById(id) is { Type: not "standalone" } strategy
            ? [factory.CreateResourceInfoForConnectionStrategy(strategy)]
            : [];

    /// <summary>
    /// A chapter below 1 means no chapter requirement. Availability depends on whether this
    /// building is researched, not on a comparison of chapter numbers.
    /// </summary>
    private IResourceInfo[] Chapter(ICityEntityConfig config) => config.UpgradeRequirements.Chapter is >= 1 and var chapter
        ? [factory.CreateResourceInfoForChapter(chapter, research.IsEntityResearched(config))]
        : [];

    /// <summary>
    /// Demands below 1 are dropped, so a building that needs no culture shows no "0" row.
    /// </summary>
    private IEnumerable<IResourceInfo> Demands(Resource[] demands) => demands
        .Where(demand => demand.Value >= 1)
        .Select(demand => GetResourceInfoWithAvailability(demand).WithProvisionTooltip(demand.Type, provisions));

    /// <summary>
    /// Only ancient wonders have their phase looked up. A rune phase shows runes and a research
    /// phase shows knowledge points; no phase, or one of another kind, adds no row.
    /// </summary>
    private IResourceInfo[] WonderPhase(ICityEntityConfig config) =>
        (config.Type == CityEntityType.ANCIENT_WONDER ? wonders.GetPhase(config.BaseEntityName) : null) switch
        {
            IRunesPhase runes => [factory.CreateRuneRequirement(runes)],
            IResearchPhase phase => [factory.CreateKnowledgePointsRequirement(phase)],
            _ => [],
        };
}
