using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Whether collecting a building would bring anything.</summary>
public interface ICityEntityProductionDataProvider
{
    /// <summary>Something is ready, and there is room for at least part of it.</summary>
    bool IsPossibleToCollect(ICityEntity? cityEntity);

    /// <summary>The main kind that the building yields now.</summary>
    ResourceType? GetResourceType(ICityEntity? entity);

    bool IsCapReached(ICityEntity? cityEntity);
}
