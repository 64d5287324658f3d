/*
 * Supplies unurium as the resource that the inherited collection bonus row works with.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class UnuriumCollectionBonusInfoRow : AbstractCollectionBonusInfoRow
{
    public override ResourceType GetResourceType() => ResourceType.UNURIUM;
}
