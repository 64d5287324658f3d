/*
 * Approves any research phase, even one with no knowledge points missing, which
 * CanInvestInAncientWonderGuard would refuse; null is refused.
 */
using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>The ancient wonder takes knowledge points now.</summary>
public sealed class ResearchableGuard(IAncientWondersDataProvider wonders) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && wonders.GetPhase(entity.CityEntityConfig.BaseEntityName) is IResearchPhase;
}
