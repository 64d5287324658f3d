/*
 * Tells whether a flag is on; flags count by identity, so get them from GetFeatureFlagForString.
 */
namespace Tessary.Client.Game.Model.Features;

public interface IFeatureModelDataProvider
{
    bool IsFeatureFlagEnabled(FeatureFlag flag);
}
