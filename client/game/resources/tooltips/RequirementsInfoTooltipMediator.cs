/*
 * Adds a row for each HUD provision that has a matching type for its demand. Both numbers come
 * from the resource model: the provision's own amount, wrapped in an info, and the amount of the
 * demand type. The row passes them on to its usage bar.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Shows how much the city has and needs of resources such as population.</summary>
public sealed class RequirementsInfoTooltipMediator : TooltipContentMediator
{
    [Wired] private readonly Template provisionResourceRowTemplate = null!;
    [Wired] private readonly Node infoRowContainer = null!;

    [Inject] private readonly IProvisionResourcesDataProvider provisions = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;

    public override void Init()
    {
        foreach (var type in provisions.GetHUDRelevantResources())
        {
            // Without a demand type there is nothing to compare the amount with, so the provision
            // gets no row.
            if (provisions.GetRequiredResourceType(type) is not { } demand)
                continue;
            Container.Instantiate<ProvisionResourceInfoRow>(provisionResourceRowTemplate, infoRowContainer).SetupView(
                infos.CreateResourceInfoForResourceWithAvailability(resources.GetCurrentResource(type)),
                resources.GetResourceByType(demand));
        }
    }
}
