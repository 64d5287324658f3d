using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>What a wonder gives, and the shards left over from its runes.</summary>
public sealed class AncientWonderOverviewTabMediator : BaseCityEntityContent
{
    [Wired] private readonly AncientWonderAvailableRunesMediator availableRunes = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        base.UpdateUIWithData(entity);
        availableRunes.UpdateShardType(wonders.GetPhase(entity.CityEntityConfig.BaseEntityName)?.ShardResourceType);
    }
}
