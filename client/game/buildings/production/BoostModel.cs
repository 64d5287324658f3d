using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

public interface IBoostModelGetter
{
    IActiveBoost? GetActiveBoost(ResourceType? resourceType);
}

public interface IBoostModelSetters
{
    /// <summary>Replaces all boosts. If several records are for the same resource, the last one is used.</summary>
    void SetActiveBoosts(List<ActiveBoostVO>? boosts);
}

public sealed class BoostModel : InvalidatableModel, IBoostModelSetters, IBoostModelGetter
{
    private readonly Dictionary<ResourceType, IActiveBoost> activeBoosts = [];

    public IActiveBoost? GetActiveBoost(ResourceType? resourceType) => activeBoosts.GetOptional(resourceType);

    public void SetActiveBoosts(List<ActiveBoostVO>? boosts)
    {
        activeBoosts.Clear();
        foreach (var boost in boosts ?? [])
        {
            if (ResourceType.GetResourceTypeForString(boost.resource) is { } type)
                activeBoosts[type] = new ActiveBoost(boost);
        }
    }

    public override void Invalidate() => activeBoosts.Clear();
}
