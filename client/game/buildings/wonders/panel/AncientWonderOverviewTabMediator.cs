using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>Shows the benefits of a wonder, and how many of its rune shards the player has.</summary>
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
