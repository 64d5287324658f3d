using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>Shows the stats of the building at its present level.</summary>
public sealed class BuildingStatsCityEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly BuildingStatsView buildingStatsView = null!;
    [Inject] private readonly IBuildingInfosDataProvider infos = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;

    protected override void Init()
    {
        buildingStatsView.SetEntityConfig(CityEntity.CityEntityConfig, CityEntity);
        buildingStatsView.SetEffectInfos(CityEntity.Id);
        var rows = infos.GetBuildingInfosForEntity(CityEntity, shouldShowUpgradeInfo: false);
        if (effects.IsCityEntityExpired(CityEntity))
            rows.RemoveAll(row => row is DefaultProductionRow or BuildingBonusRow);
        buildingStatsView.SetBuildingInfos(rows);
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
