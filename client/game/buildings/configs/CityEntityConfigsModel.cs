/*
 * Turns the server's building records into configurations and answers look-ups by id, level,
 * category, type, or base name and level. SetCityEntityConfigs has to come first, because
 * InitializeWithFeatureFlags works on the records stored there: it empties the dictionaries and
 * passes each enabled record through the factory to Register, which fills them again. The look-ups
 * only read these dictionaries and answer a miss with null or an empty collection. Invalidate
 * drops the records as well as the dictionaries, so new records must be set before the next
 * initialization.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>The configurations of all buildings, in the order of the server's data.</summary>
public interface ICityEntityConfigsGetter
{
    bool AreConfigsLoaded();

    IReadOnlyCollection<ICityEntityConfig> GetAllConfigs();

    ICityEntityConfig? GetConfigById(string? entityId);

    /// <summary>Returns a new list, which the caller may change.</summary>
    List<ICityEntityConfig> GetConfigsForCategory(CityEntityCategory category);

    IReadOnlyList<ICityEntityConfig> GetConfigsForType(CityEntityType type);

    IReadOnlyList<ICityEntityConfig> GetConfigsByLevel(int level);

    IReadOnlyDictionary<int, ICityEntityConfig> GetConfigLevelsByName(string? configBaseEntityName);

    /// <summary>
    /// Returns the products that a building shows before it can make them. The keys are the levels at which it can make them.
    /// </summary>
    IReadOnlyDictionary<int, List<IEntityProduct>> GetTeaserProducts(string? baseName);
}

public interface ICityEntityConfigsModelSetters
{
    /// <summary>
    /// Only stores the records. <see cref="InitializeWithFeatureFlags"/> then creates configurations from the records whose
    /// features are enabled.
    /// </summary>
    void SetCityEntityConfigs(List<CityEntityVO> configs);

    void InitializeWithFeatureFlags(Func<FeatureFlag, bool> featureFlagEnabledChecker);
}

public sealed class CityEntityConfigsModel : InvalidatableModel, ICityEntityConfigsGetter, ICityEntityConfigsModelSetters
{
    private readonly Dictionary<string, ICityEntityConfig> configsById = [];
    private readonly Dictionary<int, List<ICityEntityConfig>> configsByLevel = [];
    private readonly Dictionary<CityEntityCategory, List<ICityEntityConfig>> configsByCategory = [];
    private readonly Dictionary<CityEntityType, List<ICityEntityConfig>> configsByType = [];
    private readonly Dictionary<string, Dictionary<int, ICityEntityConfig>> configsByBaseEntityNameAndLevel = [];
    /// <summary>
    /// Kept after initialization, so that InitializeWithFeatureFlags can run again on the same
    /// records with other flags.
    /// </summary>
    private List<CityEntityVO>? allStaticServerEntities;
    private bool areCityEntityConfigsLoaded;

    public void SetCityEntityConfigs(List<CityEntityVO> configs) => allStaticServerEntities = configs;

    public void InitializeWithFeatureFlags(Func<FeatureFlag, bool> featureFlagEnabledChecker)
    {
        // Without this, Register would keep the configurations of an earlier run, because it does
        // not replace an id that is already present.
        ClearConfigs();
        foreach (var record in allStaticServerEntities ?? [])
        {
            // The flag is checked first, so the factory never gets a record of a disabled feature.
            // A record for which the factory returns null is left out.
            if (featureFlagEnabledChecker(FeatureFlag.GetFeatureFlagForString(record.feature)) &&
                CityEntityConfigFactory.Instance.CreateConfig(record) is { } config)
                Register(config);
        }

        // Set only after the loop, so an exception on the way leaves the model not loaded. With no
        // stored records, the model counts as loaded but is empty.
        areCityEntityConfigsLoaded = true;
    }

    public bool AreConfigsLoaded() => areCityEntityConfigsLoaded;

    /// <summary>
    /// A live view of the dictionary, not a copy: after another initialization it shows the new
    /// configurations.
    /// </summary>
    public IReadOnlyCollection<ICityEntityConfig> GetAllConfigs() => configsById.Values;

    public ICityEntityConfig? GetConfigById(string? entityId) => configsById.GetValueOrDefault(entityId ?? "");

    public List<ICityEntityConfig> GetConfigsForCategory(CityEntityCategory category) =>
        [.. configsByCategory.GetValueOrDefault(category) ?? []];

    /// <summary>
    /// A hit returns the model's own list, so callers must not cast and change it. ClearConfigs
    /// drops the lists without emptying them, so a list fetched earlier keeps the old
    /// configurations.
    /// </summary>
    public IReadOnlyList<ICityEntityConfig> GetConfigsForType(CityEntityType type) => configsByType.GetValueOrDefault(type) ?? [];

    public IReadOnlyList<ICityEntityConfig> GetConfigsByLevel(int level) => configsByLevel.GetValueOrDefault(level) ?? [];

    public IReadOnlyDictionary<int, ICityEntityConfig> GetConfigLevelsByName(string? configBaseEntityName) =>
        configsByBaseEntityNameAndLevel.GetValueOrDefault(configBaseEntityName ?? "") ?? [];

    /// <summary>
    /// The keys come from the configuration's level, not from TeasedAtLevel. If a building has
    /// levels 1 to 3 and only level 3 has a product with TeasedAtLevel 3, the result has the single
    /// key 3.
    /// </summary>
    public IReadOnlyDictionary<int, List<IEntityProduct>> GetTeaserProducts(string? baseName) =>
        GetConfigLevelsByName(baseName)
            .ToDictionary(
                level =>
                    level.Key, level => level.Value.Production.Products.Where(product => product.TeasedAtLevel >= 1).ToList())
            .Where(level => level.Value.Count > 0).ToDictionary();

    public override void Invalidate()
    {
        allStaticServerEntities = null;
        ClearConfigs();
    }

    /// <summary>
    /// A newly created value is stored in the map before it is returned, so what the caller adds to
    /// it is kept.
    /// </summary>
    private static TValue Entry<TKey, TValue>(Dictionary<TKey, TValue> map, TKey key) where TKey : notnull where TValue : new() =>
        map.TryGetValue(key, out var value) ? value : map[key] = new TValue();

    // If two configurations have the same id, or the same name and level, the first one counts.
    private void Register(ICityEntityConfig config)
    {
        // This test guards all the other dictionaries: a repeated id gets into none of them. A new
        // id with a name and level already taken is still found by id, level, type and category,
        // just not by name.
        if (config.Id is null || !configsById.TryAdd(config.Id, config))
            return;
        Entry(configsByLevel, config.Level).Add(config);
        Entry(configsByType, config.Type).Add(config);
        if (config.Category is { } category)
            Entry(configsByCategory, category).Add(config);
        if (config.BaseEntityName is { } name)
            Entry(configsByBaseEntityNameAndLevel, name).TryAdd(config.Level, config);
    }

    private void ClearConfigs()
    {
        configsById.Clear();
        configsByLevel.Clear();
        configsByCategory.Clear();
        configsByType.Clear();
        configsByBaseEntityNameAndLevel.Clear();
        areCityEntityConfigsLoaded = false;
    }
}
