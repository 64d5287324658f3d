/*
 * Makes a RewardTooltip take its configs from the tile event factory, by overriding the factory
 * property.
 */
namespace Tessary.Client.Game.Rewards.Tooltips;

public sealed class TileRewardTooltip : RewardTooltip
{
    [Inject] private readonly ITileEventRewardTooltipConfigFactory factory = null!;

    protected override IRewardTooltipConfigFactory RewardTooltipConfigFactory => factory;
}
