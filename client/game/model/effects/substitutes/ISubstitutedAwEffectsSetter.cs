using Tessary.Client.Game.Model.Features;

namespace Tessary.Client.Game.Model.Effects.Substitutes;

public interface ISubstitutedAwEffectsSetter
{
    /// <summary>Of several entries for one effect the first counts.</summary>
    void AddSubstitutedAncientWonderEffect(int oldEffectId, int newEffectId, FeatureFlag featureFlag);
}
