/*
 * Stores the effect definitions from the server and finds them by id, action, type, building or
 * proxy. `SetEffectConfigs` passes each record to `Add`, which enters one shared object into
 * several indexes, while the index by action is filled on demand. Sources are multipliers that are
 * pushed into the definitions already loaded, so definitions must be set before their sources.
 * `Invalidate` empties everything but the sources, and new definitions then stay unscaled until
 * sources are set again.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>
/// The read-only side of the model. Returned lists can be the model's own, so callers should not
/// hold them across a reload.
/// </summary>
public interface IEffectConfigModelDataProvider
{
    /// <summary>Returns null and reports an error if the id is unknown.</summary>
    IEffectConfig? GetEffectConfigById(int configId);

    /// <summary>The effects that the building grants; null if there are none.</summary>
    IReadOnlyList<IEffectConfig>? GetEffectConfigsByConfigBaseName(string buildingBaseName);

    /// <summary>
    /// The first matching effect in loading order; null, without an error report, if the building
    /// has none.
    /// </summary>
    IEffectConfig? GetEffectConfigByConfigBaseName(string buildingBaseName, EffectActionName actionName);

    /// <summary>Returns null if no effect has this type.</summary>
    IReadOnlyList<IEffectConfig>? GetEffectConfigsByType(string type);

    /// <inheritdoc cref="GetEffectConfigsByName"/>
    IEffectConfig? GetEffectConfigByName(EffectActionName actionName);

    /// <summary>Reports an error if no effect has this action.</summary>
    IReadOnlyList<IEffectConfig> GetEffectConfigsByName(EffectActionName actionName);

    /// <summary>Returns the temporary effect of an expiring building. Null for any other building.</summary>
    IEffectConfig? GetExpiringEffect(ICityEntityConfig cityEntityConfig);

    /// <summary>A proxy effect stands for a different effect in each building. Returns the one for this building.</summary>
    IEffectConfig? ResolveProxyEffectConfig(int proxyConfigId, string buildingBaseName);

    /// <summary>
    /// True if at least one building has its own version of this effect. Null gives false.
    /// </summary>
    bool IsProxyEffectConfig(int? configId);
    bool HasProxyEffectConfig(string buildingBaseName);
    /// <summary>
    /// Returns the shared proxy effect itself, whereas `ResolveProxyEffectConfig` returns the
    /// building's own version.
    /// </summary>
    IEffectConfig? GetProxyEffectConfig(string buildingBaseName);
}

/// <summary>
/// The writing side of the model. Call `SetEffectConfigs` before either source method, because
/// sources reach only the definitions present at that moment.
/// </summary>
public interface IEffectConfigModelSetters
{
    /// <summary>
    /// Adds to the definitions already held; null adds nothing. Only `Invalidate` removes
    /// definitions.
    /// </summary>
    void SetEffectConfigs(List<EffectConfigVO>? records);

    /// <summary>Updates the given sources and keeps all others.</summary>
    void SetEffectSources(List<EffectSource> sources);

    /// <summary>Removes all known sources, and then adds the given ones.</summary>
    void AddEffectSources(List<EffectSource> sources);
}

public sealed class EffectConfigModel : InvalidatableModel, IEffectConfigModelSetters, IEffectConfigModelDataProvider
{
    /// <summary>
    /// Holds the concrete type, because `UpdateValueBySource` is not part of `IEffectConfig`. Its
    /// order is the loading order, which decides what "first" means in the lookups by action.
    /// </summary>
    private readonly List<EffectConfig> configsList = [];
    private readonly Dictionary<int, IEffectConfig> configsById = [];
    /// <summary>
    /// A cache that `GetEffectConfigsByName` fills, not `Add`. It also keeps empty results.
    /// </summary>
    private readonly Dictionary<EffectActionName, IReadOnlyList<IEffectConfig>> configsByAction = [];
    private readonly Dictionary<string, List<IEffectConfig>> configsByType = [], configsByOrigin = [];
    /// <summary>
    /// Maps a proxy id to building base names, and each of those to the id of the building's own
    /// effect. If effect 12 has proxy id 5 and building "B", the entry is 5, "B", 12, and resolving
    /// 5 for "B" returns effect 12.
    /// </summary>
    private readonly Dictionary<int, Dictionary<string, int>> proxyEffectsMap = [];

    // `Invalidate` does not clear the sources, because the next login replaces them.
    private readonly Dictionary<string, EffectSource> sourcesMap = [];

    public void SetEffectConfigs(List<EffectConfigVO>? records)
    {
        // The cached lists are snapshots, so a name that was looked up earlier would otherwise
        // miss the new definitions.
        configsByAction.Clear();
        foreach (var record in records ?? [])
            Add(new EffectConfig(record));
    }

    public void SetEffectSources(List<EffectSource> sources)
    {
        foreach (var source in sources)
            sourcesMap[source.Name] = source;
        // Goes through all definitions, not only those of the given sources, so one loaded since
        // the last call also picks up a source that was already known. A source value of 1.5 turns
        // a level value of 2 into a factor of 3.
        foreach (var config in configsList)
        {
            // A definition without a known source keeps the factor it had. If it never had one,
            // its values are not scaled.
            if (sourcesMap.GetOptional(config.Source) is { } source)
                config.UpdateValueBySource(source.Value);
        }
    }

    public void AddEffectSources(List<EffectSource> sources)
    {
        // Must come before the new sources are stored, or they would be lost as well.
        sourcesMap.Clear();
        SetEffectSources(sources);
    }

    public IEffectConfig? GetEffectConfigById(int configId) =>
        configsById.GetValueOrDefault(configId) ?? Miss("EffectConfigNotFound", $"Can't find effect config for id {configId}");

    public IReadOnlyList<IEffectConfig>? GetEffectConfigsByConfigBaseName(string buildingBaseName) =>
        configsByOrigin.GetOptional(buildingBaseName);

    public IEffectConfig? GetEffectConfigByConfigBaseName(string buildingBaseName, EffectActionName actionName) =>
        configsByOrigin.GetOptional(buildingBaseName)?.Find(config => config.EffectName == actionName);

    public IReadOnlyList<IEffectConfig>? GetEffectConfigsByType(string type) => configsByType.GetOptional(type);

    /// <summary>
    /// Takes the first definition in loading order, or null for an empty list.
    /// </summary>
    public IEffectConfig? GetEffectConfigByName(EffectActionName actionName) =>
        GetEffectConfigsByName(actionName) is [var first, ..] ? first : null;

    public IReadOnlyList<IEffectConfig> GetEffectConfigsByName(EffectActionName actionName)
    {
        if (configsByAction.TryGetValue(actionName, out var configs))
            return configs;

        // The result is stored before it is checked, so a missing action is searched for and
        // reported only once until the cache is cleared.
        configs = configsByAction[actionName] = configsList.FindAll(config => config.EffectName == actionName);
        if (configs.Count == 0)
            Miss("EffectConfigNotFound", $"Effect config for effect name {actionName} is missing.");
        return configs;
    }

    /// <summary>
    /// "Temporary" means a duration above 0. If a building has several such effects, the first one
    /// loaded is returned.
    /// </summary>
    public IEffectConfig? GetExpiringEffect(ICityEntityConfig cityEntityConfig) =>
        cityEntityConfig.Type == CityEntityType.EXPIRING
            ? configsByOrigin.GetOptional(cityEntityConfig.BaseEntityName)?.Find(config => config.CanExpire)
            : null;

    public IEffectConfig? ResolveProxyEffectConfig(int proxyConfigId, string buildingBaseName)
    {
        // Two failures are kept apart: the id may not be a proxy at all, or it may be a proxy
        // without a version for this building. Each is reported under its own key and gives null.
        if (!proxyEffectsMap.TryGetValue(proxyConfigId, out var byBuilding))
            return Miss(
                "NotAProxyEffect", $"Effect {proxyConfigId} is not a proxy effect or no resolving effects have been defined.");

        return byBuilding.TryGetValue(buildingBaseName, out var id)
            ? GetEffectConfigById(id)
            : Miss(
                "ProxyEffectDoesNotAffectBuilding", $"Proxy effect {proxyConfigId} does not affect building {buildingBaseName}");
    }

    public bool IsProxyEffectConfig(int? configId) => configId is { } id && proxyEffectsMap.ContainsKey(id);

    /// <summary>
    /// Runs the full lookup, so a proxy id that has no definition of its own is reported as an
    /// error and gives false.
    /// </summary>
    public bool HasProxyEffectConfig(string buildingBaseName) => GetProxyEffectConfig(buildingBaseName) is not null;

    /// <summary>
    /// Searches by building, the inner key, so it has to go through the proxies one by one. It
    /// stops at the first that lists the building.
    /// </summary>
    public IEffectConfig? GetProxyEffectConfig(string buildingBaseName) => proxyEffectsMap
        .Where(proxy => proxy.Value.ContainsKey(buildingBaseName)).Select(proxy => GetEffectConfigById(proxy.Key))
        .FirstOrDefault();

    /// <summary>
    /// Every index must be cleared together, since they share the same objects and a forgotten one
    /// would keep returning old definitions.
    /// </summary>
    public override void Invalidate()
    {
        configsList.Clear();
        configsById.Clear();
        configsByAction.Clear();
        configsByType.Clear();
        configsByOrigin.Clear();
        proxyEffectsMap.Clear();
    }

    /// <summary>
    /// Always returns null. The return type lets a lookup report and give up within a single
    /// expression.
    /// </summary>
    private static IEffectConfig? Miss(string key, string message)
    {
        ErrorTracking.RecordException(key, message);
        return null;
    }

    private void Add(EffectConfig config)
    {
        configsList.Add(config);
        // A repeated id replaces the earlier entry here, while the lists keep both objects.
        configsById[config.Id] = config;
        // Both parts are needed: an effect with a proxy id but no building is stored as an
        // ordinary effect.
        if (config is { ProxyEffectId: { } proxy, ProxyBuildingId: { Length: > 0 } building })
            proxyEffectsMap.GetOrCreate(proxy)[building] = config.Id;
        if (config.Type is { } type)
            configsByType.GetOrCreate(type).Add(config);
        // An effect is listed under each building that grants it. The lists share one object, so a
        // new source factor shows up in all of them.
        foreach (var origin in config.Origins)
            configsByOrigin.GetOrCreate(origin).Add(config);
    }
}
