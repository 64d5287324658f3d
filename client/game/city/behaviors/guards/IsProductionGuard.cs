/*
 * Approves unless the production policy is NONE; a null entity is refused.
 */
namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class IsProductionGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity?.CityEntityConfig.Production.HasPolicy(ProductionPolicy.NONE) == false;
}
