/*
 * Approves a production with the AUTOMATIC or SWITCHABLE policy; without an entity or a production
 * it refuses.
 */
namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class IsAutoProducingGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.Production is { } production &&
        (production.HasPolicy(ProductionPolicy.AUTOMATIC) || production.HasPolicy(ProductionPolicy.SWITCHABLE));
}
