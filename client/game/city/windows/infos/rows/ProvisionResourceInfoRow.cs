/*
 * Shows how much of one resource a building provides. The type given at construction selects the
 * name, the tooltip and the amount alike, so these parts of the row always concern the same
 * resource.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

public sealed class ProvisionResourceInfoRow(ResourceType type, IResourceModelDataProvider resources) : BuildingInfoRow
{
    public override string GetLabel() => $"{resources.GetResourceNameForResourceType(type)}:";

    public override ResourceType? GetResourceType() => type;

    public override ITooltipConfig GetInfoRowTooltipConfig() => RequirementContext(type);

    protected override int GetInternalValue(ICityEntityConfig config) => config.Provisions.GetResource(type).Value;
}
