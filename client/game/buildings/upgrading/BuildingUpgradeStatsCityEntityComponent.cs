/*
 * Feeds a BuildingStatsView with the config and infos for the next level, and does so again
 * whenever the boosts change while the component is live.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Buildings.Upgrading;

/// <summary>Shows the stats that the building will have at its next level.</summary>
public sealed class BuildingUpgradeStatsCityEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly BuildingStatsView buildingStatsView = null!;
    [Inject] private readonly IBuildingInfosDataProvider infos = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;

    protected override void Init()
    {
        var next = configs.GetCityEntityForNextLevel(CityEntity.CityEntityConfig);
        // At the highest level there is no next config. The view then gets the present one, and
        // the infos are requested without upgrade details.
        buildingStatsView.SetEntityConfig(next ?? CityEntity.CityEntityConfig, CityEntity);
        buildingStatsView.SetBuildingInfos(infos.GetBuildingInfosForEntity(CityEntity, shouldShowUpgradeInfo: next is not null));
    }

    [Inject]
    private void Listen(BoostsUpdatedSignal boostsUpdated) => Subscribe(boostsUpdated, () =>
    {
        // The signal can arrive when the component is not live, and then there is nothing to
        // refresh.
        if (IsLive)
            Init();
    });
}
