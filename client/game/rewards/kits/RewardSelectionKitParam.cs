/*
 * Carries the chapter and kit id with which RewardSelectionKitTooltipMediator looks up rewards.
 */
namespace Tessary.Client.Game.Rewards.Kits;

public sealed record RewardSelectionKitParam(int Chapter, string Id, int Amount);
