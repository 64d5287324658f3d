using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.Buildings.Wonders;

public sealed class CanInvestInAncientWonderGuard(IAncientWondersDataProvider wonders) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null
        && wonders.GetPhase(entity.CityEntityConfig.BaseEntityName) is IResearchPhase { MissingKnowledgePoints: > 0 };
}

/// <summary>Approves an ancient wonder that is in its research phase, even if the research is complete.</summary>
public sealed class ResearchableGuard(IAncientWondersDataProvider wonders) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && wonders.GetPhase(entity.CityEntityConfig.BaseEntityName) is IResearchPhase;
}
