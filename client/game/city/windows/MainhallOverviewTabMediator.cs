using Tessary.Client.Engine.Ui.Resources;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Model.Resources.Infos;

namespace Tessary.Client.Game.City.Windows;

/// <summary>The main hall's stats, and the standard goods that the city has in store.</summary>
public sealed class MainhallOverviewTabMediator : BaseCityEntityContent
{
    [Wired] private readonly ResourceContainerView goods = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;

    protected override void SetupUI() => ShowGoods();

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated) => Subscribe(resourcesUpdated, _ => ShowGoods());

    private void ShowGoods() =>
        goods.SetResourceInfos(resourceInfos.GetResourceInfos(resources.GetCurrentResources(ResourceSetId.BASIC_GOODS)));
}
