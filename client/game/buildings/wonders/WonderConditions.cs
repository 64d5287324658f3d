using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>The condition that tells whether a wonder can be researched.</summary>
public sealed class WonderConditions : BuildingConditions
{
    protected override void AddConditions() =>
        Built("AncientWonders/is-researchable")
            .WithTypes(CityEntityType.ANCIENT_WONDER).WithGuard<ResearchableGuard>().WithGuard<ConnectedGuard>();
}
