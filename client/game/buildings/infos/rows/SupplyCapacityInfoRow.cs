/*
 * Shows how many supplies a building can store. The number is the configuration's capacity for
 * supplies, not the amount held at present.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class SupplyCapacityInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Supply Capacity:");

    public override ResourceType? GetResourceType() => ResourceType.SUPPLIES;

    protected override int GetInternalValue(ICityEntityConfig config) => config.GetCapacityResourceByType(ResourceType.SUPPLIES);
}
