/*
 * Hands the injected event quest factory to the base class RewardTooltip through the property that
 * it overrides.
 */
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Engine.Ui.Tooltips;

public sealed class QuestRewardTooltip : RewardTooltip
{
    [Inject] private readonly IEventQuestRewardTooltipConfigFactory factory = null!;

    protected override IRewardTooltipConfigFactory RewardTooltipConfigFactory => factory;
}
