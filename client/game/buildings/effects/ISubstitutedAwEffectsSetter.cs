using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Effects;

public interface ISubstitutedAwEffectsSetter
{
    /// <summary>Of several entries for one effect the first counts.</summary>
    void AddSubstitutedAncientWonderEffect(int oldEffectId, int newEffectId, FeatureFlag featureFlag);
}
