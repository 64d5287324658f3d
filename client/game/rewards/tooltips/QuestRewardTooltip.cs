/*
 * Makes a RewardTooltip take its configs from the injected IEventQuestRewardTooltipConfigFactory,
 * by overriding the factory property.
 */
namespace Tessary.Client.Game.Rewards.Tooltips;

public sealed class QuestRewardTooltip : RewardTooltip
{
    [Inject] private readonly IEventQuestRewardTooltipConfigFactory factory = null!;

    protected override IRewardTooltipConfigFactory RewardTooltipConfigFactory => factory;
}
