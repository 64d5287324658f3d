/*
 * Sets UNURIUM as the resource whose collection bonus the inherited row shows.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

public sealed class UnuriumCollectionBonusInfoRow : AbstractCollectionBonusInfoRow
{
    public override ResourceType GetResourceType() => ResourceType.UNURIUM;
}
