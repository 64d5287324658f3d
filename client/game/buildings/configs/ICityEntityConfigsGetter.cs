namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>
/// The configurations as the table has them, in its order. A look-up that misses answers with an empty collection.
/// </summary>
public interface ICityEntityConfigsGetter
{
    bool AreConfigsLoaded();

    IReadOnlyCollection<ICityEntityConfig> GetAllConfigs();

    ICityEntityConfig? GetConfigById(string? entityId);

    /// <summary>A new list.</summary>
    List<ICityEntityConfig> GetConfigsForCategory(CityEntityCategory category);

    IReadOnlyList<ICityEntityConfig> GetConfigsForType(CityEntityType type);

    IReadOnlyList<ICityEntityConfig> GetConfigsByLevel(int level);

    IReadOnlyDictionary<int, ICityEntityConfig> GetConfigLevelsByName(string? configBaseEntityName);

    /// <summary>The teased products of a building, by the level that brings them.</summary>
    IReadOnlyDictionary<int, List<IEntityProduct>> GetTeaserProducts(string? baseName);
}
