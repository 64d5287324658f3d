/*
 * Gives read access to flags and unlocked features, and links features with technologies in both
 * directions: from feature to technology id and back.
 */
namespace Tessary.Client.Game.Research.Features;

/// <summary>Whatever the server has not mentioned is off.</summary>
public interface IFeatureModelDataProvider
{
    bool AreFeatureFlagsLoaded();

    bool IsFeatureFlagEnabled(FeatureFlag flag);

    bool IsFeatureUnlocked(FeatureId feature);

    string? GetTechIdThatUnlocksFeature(FeatureId feature);

    List<FeatureId> GetFeaturesUnlockedByTech(string techId);

    bool IsTechIdUnlockingAFeature(string techId);
}
