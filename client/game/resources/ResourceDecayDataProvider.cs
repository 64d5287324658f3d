using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Resources;

public interface IResourceDecayDataProvider
{
    bool IsResourceDecaying(ResourceType type);

    /// <summary>How much of the resource decays each night, in percent. Only valid for resources that decay.</summary>
    float GetDecayRate(ResourceType type);
}

public sealed class ResourceDecayDataProvider(IResourceModelDataProvider resources, IEffectsModelDataProvider effects)
    : IResourceDecayDataProvider
{
    private const float REGULAR_DECAY_RATE = 10;

    public bool IsResourceDecaying(ResourceType type) => resources.IsResourceInResourceSet(type, ResourceSetId.DECAY);

    // The effect factor is negative if the decay is reduced, otherwise 0.
    public float GetDecayRate(ResourceType type) => Math.Max(
        REGULAR_DECAY_RATE + 100 * effects.GetEffectFactor(EffectActionName.RESOURCE_DECAY_REDUCTION, type.GetName(), 1), 0);
}
