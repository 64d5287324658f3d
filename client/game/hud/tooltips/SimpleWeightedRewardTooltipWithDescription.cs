/*
 * Binds its dialog to the same data as SimpleWeightedRewardTooltip plus an extra description,
 * which has its own label in the matching content mediator.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class SimpleWeightedRewardTooltipWithDescription()
    : BaseTooltipWithParam<SimpleWeightedRewardTooltipWithDescription.Parameter>(
        DialogConstants.WeightedRewardTooltipWithExtraDescription)
{
    public sealed record Parameter(IReadOnlyList<IRewardChance> RewardChances, string Title, string ExtraDescription);
}
