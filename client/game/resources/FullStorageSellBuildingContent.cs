using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources;

/// <summary>Shows which part of a building's refund would be lost by selling it now, because the storage is too full.</summary>
public sealed class FullStorageSellBuildingContent : AbstractContent<ICityEntity>
{
    [Wired] private readonly ResourceContainerView resourceContainerView = null!;

    private CityRemoveBuildingCommand removeBuilding = null!;
    private IResourceInfoDataProvider infos = null!;
    private IResourceModelDataProvider resources = null!;
    private ICityEntitySellCostDataProvider sales = null!;
    private ICityEntity cityEntity = null!;

    protected override void UpdateUIWithData(ICityEntity data)
    {
        cityEntity = data;
        var returned = sales.GetEntitySellCosts(data);
        // Shows the part of the refund that does not fit into the storage.
        resourceContainerView.SetResourceInfos(infos.GetResourceInfos(new ResourceCollection(
            resources.GetExceedingResources(returned).Select(
                excess => excess with { Value = Math.Min(excess.Value, returned.GetValueFor(excess.Type)) }))));
    }

    [Inject]
    private void Initialize(
        CityRemoveBuildingCommand remove, IResourceInfoDataProvider resourceInfos, IResourceModelDataProvider resourceModel,
        ICityEntitySellCostDataProvider sellCosts)
    {
        removeBuilding = remove;
        infos = resourceInfos;
        resources = resourceModel;
        sales = sellCosts;
    }

    [Callable]
    private void OnSellAnywayClicked()
    {
        removeBuilding.Execute(cityEntity, true);
        Close();
    }
}
