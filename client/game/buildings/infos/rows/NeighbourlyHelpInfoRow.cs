/*
 * Shows the coin reward for neighborly help, as set in the building's production config.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class NeighbourlyHelpInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Neighborly Help:");

    public override ResourceType? GetResourceType() => ResourceType.MONEY;

    protected override int GetInternalValue(ICityEntityConfig config) => config.Production.CoinsReward;
}
