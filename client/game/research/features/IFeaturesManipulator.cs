using Tessary.Client.Core.Api.Records;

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
