/*
 * Listens to the city's signals and passes on only streets. Updated entities are moved or added,
 * removed ones are taken out, and a replacement of many entities goes through the same two
 * methods.
 */
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Streets;

/// <summary>Updates the street model when streets are added to the player's city, moved or removed.</summary>
public sealed class OwnStreetsController(
    IOwnStreetsModelSetter streets,
    ICityEntitiesModelDataProvider city,
    CityEntityUpdatedSignal updated,
    CityEntitiesCleanAndUpdateSignal replaced,
    CityEntityRemovedSignal removed) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe(updated, (entity, _) => OnEntityUpdated(entity));
        Subscribe(removed, OnEntityRemoved);
        Subscribe(replaced, (before, after) =>
        {
            // The old ones must go first: RemoveStreet clears a cell, and would otherwise delete a
            // new street on the same cell.
            before.ForEach(OnEntityRemoved);
            after.ForEach(OnEntityUpdated);
        });
    }

    private void OnEntityUpdated(ICityEntity entity)
    {
        // An entity that the city doesn't hold must not enter the model.
        if (!entity.IsStreet() || !city.HasCityEntity(entity))
            return;
        if (entity.IsEntityMoved())
            streets.MoveStreet(entity);
        else
            streets.UpdateStreet(entity);
    }

    private void OnEntityRemoved(ICityEntity entity)
    {
        if (entity.IsStreet())
            streets.RemoveStreet(entity);
    }
}
