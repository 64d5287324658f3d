using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire;

/// <summary>The condition for the page about the spire in the fellowship's window.</summary>
public sealed class SpireConditions : BuildingConditions
{
    protected override void AddConditions() =>
        Add("Spire/Can-access-spire").WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.SPIRE);
}
