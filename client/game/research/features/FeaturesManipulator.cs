using Tessary.Api.Records;

namespace Tessary.Client.Game.Research.Features;

/// <summary>Changes which features are unlocked and which feature flags are enabled. Most changes fire a signal.</summary>
public interface IFeaturesManipulator
{
    void SetFeatures(FeaturesVO? features);

    /// <summary>Also locks all features, so call this method before <see cref="SetFeatures"/>.</summary>
    void SetFeatureFlags(List<FeatureFlagVO>? flags);

    void SetFeature(FeatureId feature);

    void SetFeaturesUnlockedByTech(List<FeatureTechnologyVO>? technologies);
}

public sealed class FeaturesManipulator(
    IFeatureModelSetters model, FeatureFlagsLoadedSignal.Trigger flagsLoaded, FeaturesUpdatedSignal.Trigger featuresUpdated)
    : IFeaturesManipulator
{
    public void SetFeatures(FeaturesVO? features)
    {
        model.SetFeatures(features);
        featuresUpdated.Fire();
    }

    public void SetFeatureFlags(List<FeatureFlagVO>? flags)
    {
        model.SetFeatureFlags(flags);
        flagsLoaded.Fire();
    }

    public void SetFeature(FeatureId feature)
    {
        model.SetFeature(feature);
        featuresUpdated.Fire();
    }

    public void SetFeaturesUnlockedByTech(List<FeatureTechnologyVO>? technologies) =>
        model.SetFeaturesUnlockedByTech(technologies);
}
