/*
 * Two guards test a building against the evolving data; both reject a missing entity.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>
/// Also approves a building that does not evolve, because a missing configuration does not count as
/// the maximum stage.
/// </summary>
public sealed class EvolvingBuildingMaxStageNotReachedGuard(IEvolvingBuildingsDataProvider evolving) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && !evolving.IsEvolvingBuildingAtMaxStage(entity.CityEntityConfig);
}

public sealed class IsEvolvingBuildingGuard(IEvolvingBuildingsDataProvider evolving) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => evolving.IsEvolvingBuilding(entity?.CityEntityConfig);
}
