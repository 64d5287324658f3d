using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Research.Features;

public interface IFeatureModelSetters
{
    /// <summary>No feature is unlocked afterwards, and no flag enabled but <see cref="FeatureFlag.NO_FLAG"/>.</summary>
    void Reset();

    void SetFeatureFlags(List<FeatureFlagVO>? flags);

    void SetFeatures(FeaturesVO? features);

    void SetFeature(FeatureId feature);

    void SetFeaturesUnlockedByTech(List<FeatureTechnologyVO>? technologies);
}
