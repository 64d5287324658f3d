/*
 * Marks the quest variant of the tooltip factory without adding members.
 */
namespace Tessary.Client.Game.Rewards.Tooltips;

public interface IEventQuestRewardTooltipConfigFactory : IRewardTooltipConfigFactory;
