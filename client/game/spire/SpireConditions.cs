using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire;

/// <summary>The condition for entering the spire.</summary>
public sealed class SpireConditions : BuildingConditions
{
    protected override void AddConditions() =>
        Add("Spire/Can-access-spire").WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.SPIRE).WithGuard<SpireIsOpen>();
}

public sealed class SpireIsOpen(ISpireDataProvider spire) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => spire.IsOpen();
}
