/*
 * Ties a weighted reward dialog of its own to a parameter that carries a description besides the
 * chances and the title.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

public sealed class SimpleWeightedRewardTooltipWithDescription()
    : BaseTooltipWithParam<SimpleWeightedRewardTooltipWithDescription.Parameter>(
        DialogConstants.WeightedRewardTooltipWithExtraDescription)
{
    public sealed record Parameter(IReadOnlyList<IRewardChance> RewardChances, string Title, string ExtraDescription);
}
