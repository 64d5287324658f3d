/*
 * Approves a building unless the evolving-buildings data puts its config at the maximum stage;
 * null is refused.
 */
using Tessary.Client.Game.Buildings.Evolving;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class EvolvingBuildingMaxStageNotReachedGuard(IEvolvingBuildingsDataProvider evolving) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && !evolving.IsEvolvingBuildingAtMaxStage(entity.CityEntityConfig);
}
