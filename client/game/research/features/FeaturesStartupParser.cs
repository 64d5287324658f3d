/*
 * Copies the feature data of the startup response into the model through the manipulator.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Research.Features;

public sealed class FeaturesStartupParser(IFeaturesManipulator features) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        // Has to come first, because it would lock the features that the next call unlocks.
        features.SetFeatureFlags(startup.featureFlags);
        features.SetFeatures(startup.features);
        features.SetFeaturesUnlockedByTech(startup.featureTechnologies);
    }
}
