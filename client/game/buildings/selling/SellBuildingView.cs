using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Buildings.Selling;

/// <summary>Shows the building's stats, and what the player gets and loses by selling it.</summary>
public sealed class SellBuildingView : AbstractSellContent
{
    [Wired] private readonly BuildingStatsView buildingStatsView = null!;
    [Wired] private readonly ResourceContainerView resourcesRowView = null!;
    [Wired] private readonly Text noRefundText = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ICityEntitySellCostDataProvider sellCosts = null!;
    [Inject] private readonly IResourceInfoFactory infoFactory = null!;
    [Inject] private readonly IBuildingInfosDataProvider buildingInfos = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IProvisionResourcesDataProvider provisions = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        base.UpdateUIWithData(entity);
        SetWindowTitle(entity.CityEntityConfig.Name);
        buildingStatsView.SetEntityConfig(entity.CityEntityConfig, entity);
        buildingStatsView.SetBuildingInfos(buildingInfos.GetBuildingInfosForEntity(entity, shouldShowUpgradeInfo: false));
        var refund = sellCosts.GetEntitySellCosts(entity).Values.ConvertAll(resource => infoFactory
            .CreateResourceInfoForResourceWithNegativeHighlighting(resource).WithProvisionTooltip(resource.Type, provisions));
        resourcesRowView.SetResourceInfos(refund);
        var goesBack = entity.IsUnpacked && entity.CanBeCalledOff;
        noRefundText.Node.SetActive(refund.Count == 0 || goesBack);
        if (goesBack)
            noRefundText.Text = this._("The building goes back into your inventory.");
    }

    protected override bool TryOpenConfirmation()
    {
        var question = CityEntity.CityEntityConfig.IsPremium ? DialogConstants.SellConfirmation
            // No warning about full storage for a construction site: its costs come back in full, even beyond the capacity.
            : !CityEntity.CanBeCalledOff
                && resources.WillAddingValueExceedCap(sellCosts.GetEntitySellCosts(CityEntity))
                ? DialogConstants.FullStorageSellBuildingPopup
            : null;
        if (question is not null)
            openDialog.Execute(question, CityEntity);
        return question is not null;
    }
}
