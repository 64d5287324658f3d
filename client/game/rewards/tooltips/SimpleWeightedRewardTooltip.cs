/*
 * Ties the weighted reward dialog to its parameter; RewardTooltipConfigFactory pairs the same
 * dialog and parameter type in its configs.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

public sealed class SimpleWeightedRewardTooltip()
    : BaseTooltipWithParam<SimpleWeightedRewardTooltip.Parameter>(DialogConstants.WeightedRewardTooltip)
{
    public sealed record Parameter(IReadOnlyList<IRewardChance> RewardChances, string Title);
}
