/*
 * Keeps the player's unlocked features, the state of the feature flags, and which technology
 * unlocks which feature. Setters fill these three stores and the data provider's methods only read
 * them. Setting the flags also empties the unlocked features, so flags must be set before
 * features.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Research.Features;

/// <summary>Tells which features are unlocked and which feature flags are enabled.</summary>
public interface IFeatureModelDataProvider
{
    bool AreFeatureFlagsLoaded();

    bool IsFeatureFlagEnabled(FeatureFlag flag);

    bool IsFeatureUnlocked(FeatureId feature);

    string? GetTechIdThatUnlocksFeature(FeatureId feature);

    List<FeatureId> GetFeaturesUnlockedByTech(string techId);

    bool IsTechIdUnlockingAFeature(string techId);
}

public interface IFeatureModelSetters
{
    /// <summary>Locks all features, and disables all flags except <see cref="FeatureFlag.NO_FLAG"/>.</summary>
    void Reset();

    /// <summary>
    /// Replaces all flags. A null list still counts as loaded.
    /// </summary>
    void SetFeatureFlags(List<FeatureFlagVO>? flags);

    void SetFeatures(FeaturesVO? features);

    void SetFeature(FeatureId feature);

    void SetFeaturesUnlockedByTech(List<FeatureTechnologyVO>? technologies);
}

public sealed class FeatureModel : InvalidatableModel, IFeatureModelDataProvider, IFeatureModelSetters
{
    private const int STATUS_ENABLED = 1;

    private readonly Dictionary<FeatureFlag, bool> enabledFeatureFlags = new() { [FeatureFlag.NO_FLAG] = true };
    private readonly HashSet<FeatureId> unlockedFeatures = [];
    /// <summary>
    /// Each feature has one technology, but a technology may unlock several features, so the search
    /// by technology goes through the values.
    /// </summary>
    private readonly OrderedDictionary<FeatureId, string> featureUnlockedByTechId = [];
    private bool areFeatureFlagsLoaded;

    public bool AreFeatureFlagsLoaded() => areFeatureFlagsLoaded;

    /// <summary>
    /// A flag that the server didn't mention is disabled.
    /// </summary>
    public bool IsFeatureFlagEnabled(FeatureFlag flag) => enabledFeatureFlags.GetValueOrDefault(flag);

    public bool IsFeatureUnlocked(FeatureId feature) => unlockedFeatures.Contains(feature);

    public string? GetTechIdThatUnlocksFeature(FeatureId feature) => featureUnlockedByTechId.GetValueOrDefault(feature);

    public List<FeatureId> GetFeaturesUnlockedByTech(string techId) =>
        [.. featureUnlockedByTechId.Where(unlock => unlock.Value == techId).Select(unlock => unlock.Key)];

    public bool IsTechIdUnlockingAFeature(string techId) => featureUnlockedByTechId.ContainsValue(techId);

    public void Reset()
    {
        enabledFeatureFlags.Clear();
        unlockedFeatures.Clear();
        enabledFeatureFlags[FeatureFlag.NO_FLAG] = true;
    }

    public void SetFeatureFlags(List<FeatureFlagVO>? flags)
    {
        // Drops flags from an earlier call that the new list lacks. This locks all features too.
        Reset();
        // Skips records without a name. They would change `NO_FLAG`, which must always be enabled.
        foreach (var flag in flags?.Where(flag => flag.feature is not null) ?? [])
            enabledFeatureFlags[FeatureFlag.GetFeatureFlagForString(flag.feature)] = flag.status == STATUS_ENABLED;
        areFeatureFlagsLoaded = true;
    }

    public void SetFeatures(FeaturesVO? features)
    {
        unlockedFeatures.Clear();
        // Null ids are dropped, and a missing record or list leaves no feature unlocked.
        unlockedFeatures.UnionWith(features?.unlocked?.Select(FeatureId.GetFeatureIdById).OfType<FeatureId>() ?? []);
    }

    /// <summary>
    /// Adds to the features already unlocked, unlike the method above, which replaces them.
    /// Repeating a feature has no effect.
    /// </summary>
    public void SetFeature(FeatureId feature) => unlockedFeatures.Add(feature);

    public void SetFeaturesUnlockedByTech(List<FeatureTechnologyVO>? technologies)
    {
        featureUnlockedByTechId.Clear();
        foreach (var technology in technologies ?? [])
        {
            // Records without a feature id are skipped. If two records name the same feature, the
            // later technology wins.
            if (FeatureId.GetFeatureIdById(technology.featureId) is { } feature)
                featureUnlockedByTechId[feature] = technology.techId;
        }
    }

    /// <summary>
    /// Unlike a reset, this also marks the flags as not loaded until they are set again.
    /// </summary>
    public override void Invalidate()
    {
        enabledFeatureFlags.Clear();
        unlockedFeatures.Clear();
        areFeatureFlagsLoaded = false;
    }
}
