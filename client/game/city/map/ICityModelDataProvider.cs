namespace Tessary.Client.Game.City.Map;

/// <summary>What stands where in the own city, and what would fit.</summary>
public interface ICityModelDataProvider : IAbstractCityMapDataProvider
{
    int GetMapWidth();

    int GetMapHeight();

    ICityEntity? GetEntityAtGridPosition(GridPosition position);

    ICityEntity? GetEntityById(int id);

    ICityEntity? GetEntityByBaseName(string? baseName);

    ICityEntity? GetMainHall();

    ICityEntity? GetWorkerHut();

    ICityEntity? GetAcademy();

    ICityEntity? GetBarracks();

    ICityEntity? GetTrader();

    /// <summary>Streets and plots for sale count too.</summary>
    bool IsAnyEntityOverlappingWith(ICityEntity entity);

    HashSet<ICityEntity> GetOverlappingEntities(ICityEntity entity);

    bool IsEntityWithinUnlockedAreasAtNewPosition(ICityEntity entity, GridPosition newPosition);

    /// <summary>Whether the upgraded entity, where it stands, covers the current one, no other and no locked cell.</summary>
    bool IsUpgradeEntityPlaceable(ICityEntity current, ICityEntity upgraded);

    bool IsUpgradeEntityPlaceable(ICityEntity current, ICityEntityConfig nextLevelCityEntityConfig);

    /// <summary>A place to start from: only corners are tested, and other buildings are ignored.</summary>
    GridPosition FindClosestPositionInUnlockedArea(ICityEntity entity);

    /// <summary>
    /// The first unlocked cell from which the footprint covers no entity, or unset. It may reach onto locked cells.
    /// </summary>
    GridPosition GetFreePlacePositionForEntity(ICityEntityConfig entityConfig);

    /// <summary>How many of that building stand in the city, all levels together.</summary>
    int GetEntityAmount(ICityEntityConfig config);

    bool HasBuildingCap(ICityEntityConfig config);

    bool IsMaximumAmountReachedForEntityConfig(ICityEntityConfig config, int currentEntityCount);
}
