/*
 * Finds the configuration responsible for a building and returns the rows it builds. Both public
 * methods lead to GetBuildingInfos: one passes the id of a placed entity, the other
 * CityEntity.UNDEFINED_ID. The configurations are created on first use and then kept, while the
 * list of rows is built anew for each call.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Infos.Kinds;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Provides the rows of a building's stats. The lists also contain hidden rows. Callers may change the lists.</summary>
public interface IBuildingInfosDataProvider
{
    List<IBuildingInfoRow> GetBuildingInfosForEntity(ICityEntity entity, bool shouldShowUpgradeInfo);

    /// <summary>Returns the stats that all buildings with this configuration share.</summary>
    List<IBuildingInfoRow> GetBuildingInfosForEntityConfig(ICityEntityConfig config, bool shouldShowUpgradeInfo);
}

public class BuildingInfosDataProvider(Container container) : IBuildingInfosDataProvider
{
    /// <summary>
    /// Filled on first access instead of in the constructor, so an override of CreateConfigurations
    /// does not run while the base class is still being constructed.
    /// </summary>
    private AbstractBuildingInfoConfiguration[] Configurations => field ??= CreateConfigurations(container);

    public List<IBuildingInfoRow> GetBuildingInfosForEntity(ICityEntity entity, bool shouldShowUpgradeInfo) =>
        GetBuildingInfos(entity.Id, entity.CityEntityConfig, shouldShowUpgradeInfo);

    /// <summary>
    /// There is no placed building here, so factories that look up the entity, such as
    /// BuildingBonusesInfoFactory, do so with the undefined id.
    /// </summary>
    public List<IBuildingInfoRow> GetBuildingInfosForEntityConfig(ICityEntityConfig config, bool shouldShowUpgradeInfo) =>
        GetBuildingInfos(CityEntity.UNDEFINED_ID, config, shouldShowUpgradeInfo);

    /// <summary>The configurations in order of priority. The first one that applies to a building provides its rows.</summary>
    protected virtual AbstractBuildingInfoConfiguration[] CreateConfigurations(Container container) =>
    [
        container.Create<AcademyBuildingInfoConfiguration>(),
        container.Create<AncientWondersBuildingInfoConfiguration>(),
        container.Create<ArmoryBuildingInfoConfiguration>(),
        container.Create<BarracksBuildingInfoConfiguration>(),
        container.Create<CultureBuildingInfoConfiguration>(),
        container.Create<CultureResidentialSwitchableProductionBuildingInfoConfiguration>(),
        container.Create<CultureResidentialBuildingInfoConfiguration>(),
        container.Create<SettlementManufactureBuildingInfoConfiguration>(),
        container.Create<ManufactureBuildingInfoConfiguration>(),
        container.Create<PortalBuildingInfoConfiguration>(),
        container.Create<ResidentialBuildingInfoConfiguration>(),
        container.Create<TownHallBuildingInfoConfiguration>(),
        container.Create<WorkerHutBuildingInfoConfiguration>(),
        container.Create<WorkshopBuildingInfoConfiguration>(),
        container.Create<TraderBuildingInfoConfiguration>(),
        container.Create<ExpiringBuildingInfoConfiguration>(),
    ];

    private List<IBuildingInfoRow> GetBuildingInfos(int entityId, ICityEntityConfig config, bool shouldShowUpgradeInfo)
    {
        // The search stops at the first match. If two configurations accept the same config, the
        // later one is not used, so a narrow one has to stand before a broader one in
        // CreateConfigurations.
        if (Array.Find(Configurations, candidate => candidate.IsUsedForCityEntityConfig(config)) is { } configuration)
            return configuration.GetBuildingInfos(entityId, config, shouldShowUpgradeInfo);

        // A building that no configuration accepts is recorded rather than thrown as an error, and
        // the caller gets an empty list, not null.
        ErrorTracking.RecordException("NoBuildingInfoDataProvider", $"No row provider found for city entity type: {config.Type}");
        return [];
    }
}
