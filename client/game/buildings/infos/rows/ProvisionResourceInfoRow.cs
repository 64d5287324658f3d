/*
 * Shows how much of one resource a building provides, read from the provisions of the
 * configuration passed in. The constructor's type decides label, resource type, tooltip and value,
 * so these four stay in step.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class ProvisionResourceInfoRow(ResourceType type, IResourceModelDataProvider resources) : BuildingInfoRow
{
    public override string GetLabel() => $"{resources.GetResourceNameForResourceType(type)}:";

    public override ResourceType? GetResourceType() => type;

    public override ITooltipConfig GetInfoRowTooltipConfig() => RequirementContext(type);

    protected override int GetInternalValue(ICityEntityConfig config) => config.Provisions.GetResource(type).Value;
}
