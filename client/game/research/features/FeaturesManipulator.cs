using Tessary.Api.Records;

namespace Tessary.Client.Game.Research.Features;

/// <summary>Changes the features and announces it.</summary>
public interface IFeaturesManipulator
{
    void SetFeatures(FeaturesVO? features);

    /// <summary>Also forgets the unlocked features, so flags come first.</summary>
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
