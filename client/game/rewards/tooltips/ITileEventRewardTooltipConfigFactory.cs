/*
 * Marks the tile event variant of the tooltip factory without adding members.
 */
namespace Tessary.Client.Game.Rewards.Tooltips;

public interface ITileEventRewardTooltipConfigFactory : IRewardTooltipConfigFactory;
