/*
 * Shows the coin storage given by the config of the requested level, with no effects added.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class CoinCapacityRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Coin Capacity:");

    public override ResourceType? GetResourceType() => ResourceType.MONEY;

    protected override int GetInternalValue(ICityEntityConfig config) => config.GetCapacityResourceByType(ResourceType.MONEY);
}
