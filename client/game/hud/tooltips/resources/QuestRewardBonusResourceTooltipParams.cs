/*
 * Keeps a quest's normal reward apart from its bonus resources.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Resources;

public readonly record struct QuestRewardBonusResourceTooltipParams(
    Resource NormalResource, IReadOnlyList<Resource> BonusResources);
