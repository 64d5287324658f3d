/*
 * Takes the check that tells whether a given feature flag is enabled.
 */
using Tessary.Client.Game.Model.Features;

namespace Tessary.Client.Game.City.Entities;

public interface ICityEntityConfigsModelSetters
{
    void InitializeWithFeatureFlags(Func<FeatureFlag, bool> isEnabled);
}
