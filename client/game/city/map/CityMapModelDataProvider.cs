/*
 * Answers questions about the player's city from the entity list, the unlocked areas, the map size
 * and the building caps, and keeps no state of its own. Lookups go to the entity model or to
 * inherited queries. The placement checks rest on two private helpers: one tests a footprint
 * against the entities, the other tests a single cell against the unlocked land. These tests are
 * independent, and some methods apply just one of them, so a caller that needs both must combine
 * them, as the upgrade check does.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Map;

/// <summary>Finds entities in the player's city, and checks whether there is room for new ones.</summary>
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

    /// <summary>Whether the entity overlaps any other entity, including streets and plots for sale.</summary>
    bool IsAnyEntityOverlappingWith(ICityEntity entity);

    /// <summary>
    /// The entity itself is left out, so an empty set means that nothing else is in its way.
    /// </summary>
    HashSet<ICityEntity> GetOverlappingEntities(ICityEntity entity);

    /// <summary>
    /// Tests the land alone. Other buildings on those cells make no difference.
    /// </summary>
    bool IsEntityWithinUnlockedAreasAtNewPosition(ICityEntity entity, GridPosition newPosition);

    /// <summary>
    /// Whether the upgraded entity fits where it stands: on unlocked cells, and overlapping nothing but the current entity.
    /// </summary>
    bool IsUpgradeEntityPlaceable(ICityEntity current, ICityEntity upgraded);

    bool IsUpgradeEntityPlaceable(ICityEntity current, ICityEntityConfig nextLevelCityEntityConfig);

    /// <summary>
    /// Returns a position for the entity on unlocked land. Parts of the entity may still be on locked land or on other buildings.
    /// </summary>
    GridPosition FindClosestPositionInUnlockedArea(ICityEntity entity);

    /// <summary>
    /// Returns a position without other entities, or an unset position. Parts of the entity may still be on locked land.
    /// </summary>
    GridPosition GetFreePlacePositionForEntity(ICityEntityConfig entityConfig);

    /// <summary>How many buildings of this kind, of any level, stand in the city.</summary>
    int GetEntityAmount(ICityEntityConfig config);

    bool HasBuildingCap(ICityEntityConfig config);

    /// <summary>
    /// Compares the caller's count with the cap, and does not count the buildings itself. False if
    /// the building has no cap.
    /// </summary>
    bool IsMaximumAmountReachedForEntityConfig(ICityEntityConfig config, int currentEntityCount);
}

public sealed class CityMapModelDataProvider(
    ICityEntitiesModelDataProvider entities, IUnlockedAreasModel areas, ICityMapSizeModel mapSize, ICityEntityCapsModel caps)
    : AbstractCityMapDataProvider, ICityModelDataProvider
{
    public int GetMapWidth() => mapSize.GetWidth();

    public int GetMapHeight() => mapSize.GetHeight();

    public ICityEntity? GetEntityAtGridPosition(GridPosition position) => entities.GetEntityAtGridPosition(position);

    public ICityEntity? GetEntityById(int id) => entities.GetEntityForId(id);

    public ICityEntity? GetMainHall() => GetFirstEntityOfType(CityEntityType.TOWN_HALL);

    public ICityEntity? GetWorkerHut() => GetFirstEntityOfType(CityEntityType.WORKER_HUT);

    public ICityEntity? GetAcademy() => GetFirstEntityOfType(CityEntityType.ACADEMY);

    public ICityEntity? GetBarracks() => GetFirstEntityOfType(CityEntityType.BARRACK);

    public ICityEntity? GetTrader() => GetFirstEntityOfType(CityEntityType.TRADER);

    public bool IsAnyEntityOverlappingWith(ICityEntity entity) => IsOccupied(entity.GridRect, entity);

    public HashSet<ICityEntity> GetOverlappingEntities(ICityEntity entity) =>
        [.. GetCityEntities().Where(other => other != entity && other.GridRect.Overlaps(entity.GridRect))];

    /// <summary>
    /// Only the size of the entity is used, not its present position. A 2 by 3 entity at (4, 7)
    /// needs the cells with x from 4 to 5 and y from 7 to 9, and a single locked cell is enough to
    /// fail.
    /// </summary>
    public bool IsEntityWithinUnlockedAreasAtNewPosition(ICityEntity entity, GridPosition newPosition)
    {
        for (var x = 0; x < entity.Width; x++)
        {
            for (var y = 0; y < entity.Length; y++)
            {
                if (!IsUnlocked(newPosition.X + x, newPosition.Y + y))
                    return false;
            }
        }

        return true;
    }

    public bool IsUpgradeEntityPlaceable(ICityEntity current, ICityEntity upgraded) =>
        GetFreePositionForUpgradeEntity(current, upgraded).IsSet;

    /// <summary>
    /// Puts the next level's configuration at the current position, so that the other overload can
    /// test it like a real entity.
    /// </summary>
    public bool IsUpgradeEntityPlaceable(ICityEntity current, ICityEntityConfig nextLevelCityEntityConfig) =>
        IsUpgradeEntityPlaceable(current, new FakeCityEntity(nextLevelCityEntityConfig, current.Position));

    /// <summary>
    /// The overlap must be exactly the current entity. An upgraded entity that touches a neighbour
    /// fails, and so does one that does not touch the current entity at all, because its set is
    /// empty.
    /// </summary>
    public GridPosition GetFreePositionForUpgradeEntity(ICityEntity current, ICityEntity upgraded) =>
        GetOverlappingEntities(upgraded).SetEquals([current]) &&
        IsEntityWithinUnlockedAreasAtNewPosition(upgraded, upgraded.Position)
            ? upgraded.Position
            : GridPosition.UnsetPosition;

    /// <summary>
    /// Starts with the footprint's origin on the nearest unlocked cell. If the far corner along an
    /// axis is locked, the footprint is shifted back so that it ends on that cell instead. With
    /// width 3 and x = 10, a locked cell at x = 12 moves x to 8, and the footprint covers 8 to 10.
    /// </summary>
    public GridPosition FindClosestPositionInUnlockedArea(ICityEntity entity)
    {
        var (x, y) = areas.FindClosestUnlockedTile(entity.Position);
        if (!IsUnlocked(x + entity.Width - 1, y))
            x -= entity.Width - 1;
        // Uses the x that the step above may have changed, so the order of the two steps affects
        // the result.
        if (!IsUnlocked(x, y + entity.Length - 1))
            y -= entity.Length - 1;
        // Shifting can put the origin itself on locked land. Then the last area that is large
        // enough for the whole footprint is used, and if there is none, the shifted position is
        // returned as it is.
        var refuge = IsUnlocked(x, y)
            ? null
            : areas.GetAllUnlockedAreas().LastOrDefault(area => area.Width >= entity.Width && area.Length >= entity.Length);
        return refuge?.Position ?? new GridPosition(x, y);
    }

    /// <summary>
    /// Tries the areas in their given order, and each area column by column: for a 2 by 2 area at
    /// (5, 5), the order is (5, 5), (5, 6), (6, 5), (6, 6).
    /// </summary>
    public GridPosition GetFreePlacePositionForEntity(ICityEntityConfig entityConfig)
    {
        foreach (var area in areas.GetAllUnlockedAreas())
        {
            for (var x = area.X; x < area.X + area.Width; x++)
            {
                for (var y = area.Y; y < area.Y + area.Length; y++)
                {
                    // The entity is not in the city yet, so there is none to ignore.
                    if (!IsOccupied(new GridRect(x, y, entityConfig.Width, entityConfig.Length), null))
                        return new GridPosition(x, y);
                }
            }
        }

        return GridPosition.UnsetPosition;
    }

    public int GetEntityAmount(ICityEntityConfig config) => entities.GetCityEntitiesForBaseName(config.BaseEntityName).Count;

    public bool HasBuildingCap(ICityEntityConfig config) => caps.HasMaximumAmountOfBuildings(config);

    /// <summary>
    /// The cap is only read if there is one. With a cap of 3, a count of 2 gives false and a count
    /// of 3 gives true.
    /// </summary>
    public bool IsMaximumAmountReachedForEntityConfig(ICityEntityConfig config, int currentEntityCount) =>
        HasBuildingCap(config) && currentEntityCount >= caps.GetCapForCityEntityConfig(config);

    protected override IReadOnlyList<ICityEntity> GetCityEntities() => entities.CityEntities;

    private bool IsUnlocked(int x, int y) => areas.IsGridPositionWithinUnlockedAreas(new GridPosition(x, y));

    /// <summary>
    /// Stops at the first overlap. The ignored entity keeps a building from colliding with itself;
    /// with null, every entity counts.
    /// </summary>
    private bool IsOccupied(GridRect footprint, ICityEntity? ignored)
    {
        var all = GetCityEntities();
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i] != ignored && all[i].GridRect.Overlaps(footprint))
                return true;
        }

        return false;
    }
}
