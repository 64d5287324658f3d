using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>The storage for what the building yields is full.</summary>
public sealed class IsCapReachedGuard(IResourceModel resources) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.GetRevenueResource() is { } revenue && resources.IsCapReached(revenue.Type);
}
