/*
 * Fills the set section of a building's dialog: banner and bonus row for ordinary sets, and a
 * separate mediator that is set up for each building. Init runs again when the shown entity is
 * updated, so it sets the visibility of its views on each run, not just the first.
 */
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>Shows which set a building belongs to, and the bonuses from neighbouring buildings of the same set.</summary>
public sealed class SetBuildingsCityEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly SetTitleView setBuildingBanner = null!;
    [Wired] private readonly SetBonusView setBuildingBonusView = null!;
    [Wired] private readonly MultipleProductionsSetBonusMediator multipleProductionsSetBonusMediator = null!;
    [Inject] private readonly ISetBuildingsDataProvider sets = null!;
    [Inject] private readonly IResourceInfoDataProvider infos = null!;

    protected override void Init()
    {
        var config = CityEntity.CityEntityConfig;
        var building = sets.GetSetBuilding(config);
        // The pattern also fails for null, so the banner and the bonus row are hidden both for a
        // building without a set and for one with a MULTIPLE bonus.
        var hasOneBonus = building is { BoostsMultipleProduction: false };
        setBuildingBanner.Node.SetActive(hasOneBonus);
        setBuildingBonusView.Node.SetActive(hasOneBonus);
        // Stays above the early return, so that the mediator also gets the config and neighbour
        // count when the other two views are hidden.
        multipleProductionsSetBonusMediator.Setup(config, CityEntity.AdjacencyCount);
        if (!hasOneBonus)
            return;
        setBuildingBanner.SetTitle(sets.GetBuildingSet(config)?.Name ?? "");
        setBuildingBonusView.Setup(infos.GetResourceInfoForBuildingSet(CityEntity, 0), CityEntity.AdjacencyCount);
        setBuildingBonusView.ShowHelpButton(true);
    }

    [Inject]
    private void Listen(CityEntityUpdatedSignal updated) => Subscribe(updated, (entity, _) =>
    {
        // The signal can carry a different entity than the one in this dialog.
        if (IsLive && entity == CityEntity)
            Init();
    });
}
