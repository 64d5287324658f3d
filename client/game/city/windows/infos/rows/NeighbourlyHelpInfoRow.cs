/*
 * Shows the coins reward in a building's production data as an amount of MONEY, read from
 * whichever level's config is passed in.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

public sealed class NeighbourlyHelpInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Neighborly Help:");

    public override ResourceType? GetResourceType() => ResourceType.MONEY;

    protected override int GetInternalValue(ICityEntityConfig config) => config.Production.CoinsReward;
}
