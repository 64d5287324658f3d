/*
 * Carries the normal and the bonus resources to the tooltip's mediator.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Quests;

public readonly record struct QuestRewardBonusResourceTooltipParams(
    Resource NormalResource, IReadOnlyList<Resource> BonusResources);
