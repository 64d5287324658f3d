namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Some effects of ancient wonders give way to new ones while a feature flag is on.</summary>
public interface ISubstitutedAwEffectsDataProvider
{
    bool IsSubstitutedByNewEffect(int effectConfigId);
    bool IsSubstituteAndDisabled(int effectConfigId);
}
