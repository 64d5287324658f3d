namespace Tessary.Client.Game.City.Map;

/// <summary>What can be asked of any city, the player's own or a visited one.</summary>
public interface IAbstractCityMapDataProvider
{
    /// <summary>Unset for a city without a main hall.</summary>
    GridPosition GetMainHallCenterPosition();

    List<ICityEntity> GetEntitiesOfType(CityEntityType type);

    bool HasEntityWithBaseName(string? baseName);

    /// <summary>Everything but the streets.</summary>
    HashSet<ICityEntity> GetAllBuildings();
}
