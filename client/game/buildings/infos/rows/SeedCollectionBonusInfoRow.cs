/*
 * Supplies seeds as the resource that the inherited collection bonus row works with.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class SeedCollectionBonusInfoRow : AbstractCollectionBonusInfoRow
{
    public override ResourceType GetResourceType() => ResourceType.SEEDS;
}
