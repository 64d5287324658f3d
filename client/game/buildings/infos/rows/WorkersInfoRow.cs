/*
 * Shows the number of builders, for which the building's level stands directly: level 3 shows 3
 * builders.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class WorkersInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Builders: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.WORKER;

    protected override int GetInternalValue(ICityEntityConfig config) => config.Level;
}
