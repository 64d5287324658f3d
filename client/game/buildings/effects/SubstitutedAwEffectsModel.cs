/*
 * Chooses between old and new effects by feature flag. The setter files the flag under both ids,
 * in separate maps, and the queries ask for the flag's state at each call. After Invalidate both
 * queries return false until pairs are added again.
 */
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Tells whether an ancient wonder uses the old or the new version of an effect.</summary>
public interface ISubstitutedAwEffectsDataProvider
{
    bool IsSubstitutedByNewEffect(int effectConfigId);
    bool IsSubstituteAndDisabled(int effectConfigId);
}

public interface ISubstitutedAwEffectsSetter
{
    /// <summary>If an effect is added twice, the first feature flag counts.</summary>
    void AddSubstitutedAncientWonderEffect(int oldEffectId, int newEffectId, FeatureFlag featureFlag);
}

public sealed class SubstitutedAwEffectsModel(IFeatureModelDataProvider features)
    : InvalidatableModel, ISubstitutedAwEffectsSetter, ISubstitutedAwEffectsDataProvider
{
    private readonly Dictionary<int, FeatureFlag> flagsOfOldEffects = [], flagsOfNewEffects = [];

    public void AddSubstitutedAncientWonderEffect(int oldEffectId, int newEffectId, FeatureFlag featureFlag)
    {
        // Each map keeps its own first flag: 5 to 9 with flag A, then 5 to 10 with flag B, leaves
        // 5 under A but puts 10 under B.
        flagsOfOldEffects.TryAdd(oldEffectId, featureFlag);
        flagsOfNewEffects.TryAdd(newEffectId, featureFlag);
    }

    public bool IsSubstitutedByNewEffect(int effectConfigId) =>
        flagsOfOldEffects.TryGetValue(effectConfigId, out var flag) && features.IsFeatureFlagEnabled(flag);

    /// <summary>
    /// Not the opposite of the query above: an id that was never added gives false in both.
    /// </summary>
    public bool IsSubstituteAndDisabled(int effectConfigId) =>
        flagsOfNewEffects.TryGetValue(effectConfigId, out var flag) && !features.IsFeatureFlagEnabled(flag);

    public override void Invalidate()
    {
        flagsOfOldEffects.Clear();
        flagsOfNewEffects.Clear();
    }
}
