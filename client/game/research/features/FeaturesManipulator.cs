using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Research.Features;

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
