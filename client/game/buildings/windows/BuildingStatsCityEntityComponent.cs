using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>Shows the stats of the building at its present level.</summary>
public sealed class BuildingStatsCityEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly BuildingStatsView buildingStatsView = null!;
    [Inject] private readonly IBuildingInfosDataProvider infos = null!;

    protected override void Init()
    {
        buildingStatsView.SetEntityConfig(CityEntity.CityEntityConfig, CityEntity);
        buildingStatsView.SetEffectInfos(CityEntity.Id);
        buildingStatsView.SetBuildingInfos(infos.GetBuildingInfosForEntity(CityEntity, shouldShowUpgradeInfo: false));
    }

    [Inject]
    private void Listen(BoostsUpdatedSignal boostsUpdated, CityEntityUpdatedSignal entityUpdated)
    {
        Subscribe(boostsUpdated, () => RefillIf(true));
        Subscribe(entityUpdated, (entity, _) => RefillIf(
            entity == CityEntity && entity.CityEntityConfig.Production.HasPolicy(ProductionPolicy.SWITCHABLE)));
    }

    private void RefillIf(bool isConcerned)
    {
        if (isConcerned && IsLive)
            Init();
    }
}
