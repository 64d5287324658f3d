using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Tells whether the player can collect the products of a building.</summary>
public interface ICityEntityProductionDataProvider
{
    /// <summary>Whether products are ready, and the storage has room for at least some of them.</summary>
    bool IsPossibleToCollect(ICityEntity? cityEntity);

    /// <summary>The resource that the building has ready or is still producing.</summary>
    ResourceType? GetResourceType(ICityEntity? entity);

    bool IsCapReached(ICityEntity? cityEntity);
}

public sealed class CityEntityProductionDataProvider(IResourceModelDataProvider resources, IEffectsModelDataProvider effects)
    : ICityEntityProductionDataProvider
{
    private const string CITY_ENTITY_NULL_EXCEPTION = "CityEntityProductionCannotBeResolved";

    public bool IsPossibleToCollect(ICityEntity? cityEntity)
    {
        if (cityEntity is null ||
            !(cityEntity.CanCollect() || effects.HasEffectOnEntity(EffectActionName.UNLIMITED_HELP, cityEntity.Id)))
            return false;
        return cityEntity.CollectibleResources() is { Count: > 0 } ready
            ? !resources.AreAllCapReached(ready)
            : cityEntity.CanCollect() && !IsCapReached(cityEntity);
    }

    public bool IsCapReached(ICityEntity? cityEntity)
    {
        if (cityEntity is null)
        {
            RecordCityEntityNullException();
            return false;
        }

        var ready = cityEntity.CollectibleResources();
        return ready.Count == 0 && cityEntity.CanCollect() && cityEntity.IsQueuedProducer()
            ? GetResourceType(cityEntity) is { } type && resources.IsCapReached(type)
            : resources.AreAllCapReached(ready);
    }

    public ResourceType? GetResourceType(ICityEntity? entity)
    {
        if (entity is null)
            RecordCityEntityNullException();
        return (entity?.QueueCollectableResources.FirstOrDefault() ?? entity?.GetRevenueResource())?.Type;
    }

    private static void RecordCityEntityNullException() =>
        ErrorTracking.RecordException(CITY_ENTITY_NULL_EXCEPTION, "cityEntity was null");
}
