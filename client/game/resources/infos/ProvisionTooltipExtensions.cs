/*
 * Attaches an explanatory tooltip to the rows of extended provision resources, changing the row in
 * place and returning it so that calls can be chained.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources.Infos;

internal static class ProvisionTooltipExtensions
{
    /// <summary>Adds a tooltip that explains the resource. Some resources have none.</summary>
    public static IResourceInfo WithProvisionTooltip(
        this IResourceInfo row, ResourceType type, IProvisionResourcesDataProvider provisions)
    {
        // Only a ResourceInfo offers SetTooltip; a row of another class is returned unchanged.
        if (provisions.IsExtendedProvisionResource(type))
            (row as ResourceInfo)?.SetTooltip(DialogConstants.RequirementContextTooltip, new(type));
        return row;
    }
}
