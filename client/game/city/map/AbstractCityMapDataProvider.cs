using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Map;

/// <summary>Provides the entities of a city, either the player's own or a visited one.</summary>
public interface IAbstractCityMapDataProvider
{
    /// <summary>Unset for a city without a main hall.</summary>
    GridPosition GetMainHallCenterPosition();

    List<ICityEntity> GetEntitiesOfType(CityEntityType type);

    bool HasEntityWithBaseName(string? baseName);

    /// <summary>Returns all entities except streets.</summary>
    HashSet<ICityEntity> GetAllBuildings();
}

public abstract class AbstractCityMapDataProvider : IAbstractCityMapDataProvider
{
    public GridPosition GetMainHallCenterPosition() =>
        GetFirstEntityOfType(CityEntityType.TOWN_HALL)?.GetCenterPosition() ?? GridPosition.UnsetPosition;

    public List<ICityEntity> GetEntitiesOfType(CityEntityType type) =>
        [.. GetCityEntities().Where(entity => entity.Type == type)];

    public ICityEntity? GetFirstEntityOfType(CityEntityType type) =>
        GetCityEntities().FirstOrDefault(entity => entity.Type == type);

    public ICityEntity? GetEntityByBaseName(string? baseName) =>
        GetCityEntities().FirstOrDefault(entity => entity.CityEntityConfig.BaseEntityName == baseName);

    public bool HasEntityWithBaseName(string? baseName) => GetEntityByBaseName(baseName) is not null;

    public HashSet<ICityEntity> GetAllBuildings() => [.. GetCityEntities().Where(entity => !entity.IsStreet())];

    protected abstract IReadOnlyList<ICityEntity> GetCityEntities();
}
