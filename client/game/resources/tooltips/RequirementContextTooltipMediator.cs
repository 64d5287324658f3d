/*
 * Fills a tooltip for one resource type with its name, description, usage bar, available amount,
 * the amount that a given building provides, and extra rows. Usage finds the available amount and
 * the demand in one of two ways, and both the bar and the available row build on its result. The
 * extra rows come ready-made in the param and are only added to the container.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Explains an amount that some buildings provide and others need, such as population.</summary>
public sealed class RequirementContextTooltipMediator : TooltipContentWithParamMediator<RequirementContextTooltipParam>
{
    [Wired] private readonly Text title = null!, description = null!;
    [Wired] private readonly TooltipInfoRowView availableInfoView = null!, providedByBuildingInfoView = null!;
    [Wired] private readonly Node infoRowContainer = null!;
    [Wired] private readonly Template infoRowTemplate = null!;
    [Wired] private readonly ProvisionUsageBar usageOverview = null!;

    [Inject] private readonly IProvisionResourcesDataProvider provisions = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IGoodsInfoDataProvider goods = null!;

    public override void Init(RequirementContextTooltipParam param)
    {
        var type = param.ResourceType;
        var (available, demand) = Usage(type);
        var icon = sprites.GetSpriteForResource(type);
        var configuration = resources.GetResourceConfiguration(type);
        // Without a configuration, both texts are set to null.
        title.Text = configuration?.Name;
        description.Text = configuration?.Description;
        usageOverview.Show(available, demand);
        availableInfoView.SetInfoRow(new(null, icon, available.AsFormattedAmount()));

        // Without a building the amount is 0, and the row is visible only for an amount above 0.
        // It is filled even when hidden.
        var provided = param.CityEntityConfig?.Provisions.GetResource(type).Value ?? 0;
        providedByBuildingInfoView.Node.SetActive(provided > 0);
        providedByBuildingInfoView.SetInfoRow(new(null, icon, provided.AsFormattedAmount()));
        foreach (var row in param.TooltipInfoRowData)
            Container.Instantiate<TooltipInfoRowView>(infoRowTemplate, infoRowContainer).SetInfoRow(row);
    }

    /// <summary>
    /// Available can be below zero, and the bar then switches to its overdemand fill.
    /// </summary>
    private (int Available, int Demand) Usage(ResourceType type)
    {
        // The demand of an extended provision is the amount of a second resource type. The !
        // relies on each extended provision having such a type.
        if (provisions.IsExtendedProvisionResource(type))
            return (resources.GetResourceByType(type), resources.GetResourceByType(provisions.GetRequiredResourceType(type)!));

        // Here, the amount is what is unused, and the cap is the total.
        var stock = goods.GetProvisionGoodInfo(type);
        // With a cap of 100 and 30 unused, this returns 30 and 70, and the bar shows 70 out of
        // 100.
        return (stock.GetAmount(), stock.GetAmountCap() - stock.GetAmount());
    }
}
