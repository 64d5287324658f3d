using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources.Infos;

internal static class ProvisionTooltipExtensions
{
    /// <summary>The row of a provision explains itself in a tooltip; any other row stays as it is.</summary>
    public static IResourceInfo WithProvisionTooltip(
        this IResourceInfo row, ResourceType type, IProvisionResourcesDataProvider provisions)
    {
        if (provisions.IsExtendedProvisionResource(type))
            (row as ResourceInfo)?.SetTooltip(DialogConstants.RequirementContextTooltip, new(type));
        return row;
    }
}
