/*
 * Binds the weighted reward dialog to a list of reward chances and a title, which
 * SimpleWeightedRewardTooltipContentMediator turns into rows.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class SimpleWeightedRewardTooltip()
    : BaseTooltipWithParam<SimpleWeightedRewardTooltip.Parameter>(DialogConstants.WeightedRewardTooltip)
{
    public sealed record Parameter(IReadOnlyList<IRewardChance> RewardChances, string Title);
}
