/*
 * Keeps an ordered list of row factories for one kind of building. Initialize receives the
 * services and calls RegisterRows, where a subclass adds its factories; their order becomes the
 * order of the rows. GetBuildingInfos then hands one shared subject to each factory and joins the
 * results.
 */
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Defines which rows of stats are shown for one type of building, and in which order.</summary>
public abstract class AbstractBuildingInfoConfiguration
{
    private readonly List<BuildingInfoFactory> infoFactories = [];
    private Container container = null!;
    private ICityEntityConfigsModelDataProvider configs = null!;

    public abstract bool IsUsedForCityEntityConfig(ICityEntityConfig config);

    public List<IBuildingInfoRow> GetBuildingInfos(int entityId, ICityEntityConfig config, bool shouldShowUpgradeInfo)
    {
        var subject = new BuildingInfoSubject(entityId, config, configs.GetCityEntityForNextLevel(config), shouldShowUpgradeInfo);
        // Runs the lazy factories at once and returns a new list on each call.
        return [.. infoFactories.SelectMany(factory => factory.GetBuildingInfoRows(subject))];
    }

    protected abstract void RegisterRows();

    protected void RegisterRow<TRow>() where TRow : BuildingInfoRow => RegisterRowFactory<BuildingInfoFactory<TRow>>();

    protected void RegisterRowFactory<TFactory>() where TFactory : BuildingInfoFactory =>
        infoFactories.Add(container.Create<TFactory>());

    [Inject]
    private void Initialize(Container services, ICityEntityConfigsModelDataProvider cityEntityConfigs)
    {
        // Must be set before RegisterRows, because registering a factory creates it from this
        // container immediately.
        container = services;
        configs = cityEntityConfigs;
        RegisterRows();
    }
}
