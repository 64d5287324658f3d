/*
 * Passes on the config, or null without an entity, and leaves the answer to the evolving-buildings
 * provider.
 */
using Tessary.Client.Game.Buildings.Evolving;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class IsEvolvingBuildingGuard(IEvolvingBuildingsDataProvider evolving) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => evolving.IsEvolvingBuilding(entity?.CityEntityConfig);
}
