/*
 * Declares named conditions about what a building is doing and what it is able to do.
 * AddConditions registers each under a string key and then narrows it with states, types and
 * guards, which must all agree. Several entries overlap on purpose of their filters, so more than
 * one can hold for the same building, and a change to one does not carry over to its neighbours.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Production;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// Conditions for showing a building's tabs and buttons. They depend on the building's state, such as producing, and on its
/// abilities.
/// </summary>
public sealed class StateConditions : BuildingConditions
{
    protected override void AddConditions()
    {
        // Requires a connection just as the next entry does, so an unconnected building satisfies
        // neither.
        Add("State/in-construction").InStates(CONSTRUCTION, UPGRADING).WithGuard<ConnectedGuard>();
        Built("State/not-in-construction").WithGuard<ConnectedGuard>();
        Add("State/idle").InStates(IDLE).WithGuard<ConnectedGuard>();
        Add("State/idle-not-auto-production").InStates(IDLE).WithGuard<IsAutoProducingGuard>(false).WithGuard<ConnectedGuard>();
        Add("State/producing").InStates(PRODUCING).WithGuard<ConnectedGuard>();
        Add("State/producing-collectable-finished")
            .InStates(PRODUCING, PRODUCING_COLLECTABLE, PRODUCTION_FINISHED).WithGuard<ConnectedGuard>();
        // Differs from the entry above only by also accepting IDLE.
        Add("State/producing-collectable-finished-idle")
            .InStates(PRODUCING, PRODUCING_COLLECTABLE, PRODUCTION_FINISHED, IDLE).WithGuard<ConnectedGuard>();
        Built("EntityConfig/max-level-not-reached-and-not-in-construction").WithGuard<CityEntityMaxLevelNotReachedGuard>();
        Built("EntityConfig/is-evolving-building-not-max-stage-and-not-in-construction")
            .WithGuard<IsEvolvingBuildingGuard>().WithGuard<ConnectedGuard>()
            .WithGuard<EvolvingBuildingMaxStageNotReachedGuard>();
        Built("EntityConfig/is-evolving-building-and-not-in-construction")
            .WithGuard<IsEvolvingBuildingGuard>().WithGuard<ConnectedGuard>();
        // Leaves the connection open; the entry that also has "connected" in its key asks
        // ConnectedGuard.
        Add("EntityConfig/can-produce-and-idle").InStates(IDLE).WithGuard<IsProductionGuard>();
        Built("EntityConfig/can-produce").WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>();
        // IsProductionGuard must refuse and HasAnnouncedProductsGuard approve. The
        // "can-not-produce-not-expired" entry can hold at the same time, because it does not ask
        // about announced products.
        Built("EntityConfig/can-produce-later")
            .WithGuard<IsProductionGuard>(false).WithGuard<HasAnnouncedProductsGuard>().WithGuard<ConnectedGuard>();
        Add("EntityConfig/can-produce-and-idle-and-connected-and-not-expired")
            .InStates(IDLE).WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>().WithGuard<IsExpiredGuard>(false);
        Built("EntityConfig/can-not-produce-not-expired")
            .WithGuard<IsProductionGuard>(false).WithGuard<ConnectedGuard>().WithGuard<IsExpiredGuard>(false);
        // The type filter runs before the guards, so other types fail without IsExpiredGuard being
        // asked.
        Built("EntityConfig/is-expired")
            .WithTypes(CityEntityType.EXPIRING).WithGuard<ConnectedGuard>().WithGuard<IsExpiredGuard>();
        Built("State/is-auto-prducing").WithGuard<ConnectedGuard>().WithGuard<IsAutoProducingGuard>();
    }
}
