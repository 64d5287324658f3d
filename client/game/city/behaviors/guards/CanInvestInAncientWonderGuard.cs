/*
 * Approves an ancient wonder whose current phase is a research phase with knowledge points still
 * missing; null is refused.
 */
using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class CanInvestInAncientWonderGuard(IAncientWondersDataProvider wonders) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null
        && wonders.GetPhase(entity.CityEntityConfig.BaseEntityName) is IResearchPhase { MissingKnowledgePoints: > 0 };
}
