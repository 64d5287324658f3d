/*
 * Writes feature flags, features and unlocks by technology from API records, each through its own
 * call.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Features;

public interface IFeaturesManipulator
{
    void SetFeatureFlags(List<FeatureFlagVO> flags);

    void SetFeatures(FeaturesVO features);

    void SetFeaturesUnlockedByTech(List<FeatureTechnologyVO> technologies);
}
