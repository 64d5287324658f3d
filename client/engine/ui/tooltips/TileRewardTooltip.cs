/*
 * Hands the injected tile event factory to the base class RewardTooltip through the property that
 * it overrides.
 */
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Engine.Ui.Tooltips;

public sealed class TileRewardTooltip : RewardTooltip
{
    [Inject] private readonly ITileEventRewardTooltipConfigFactory factory = null!;

    protected override IRewardTooltipConfigFactory RewardTooltipConfigFactory => factory;
}
