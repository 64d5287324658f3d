using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>Tells whether an effect makes brewing cheaper, and describes a reduced price for display.</summary>
public sealed class WitchPointsDiscount(
    IEffectsModelDataProvider effects, IEffectSpriteResolver sprites, IResourceModelDataProvider resources)
{
    public bool IsActive => Effect is not null;

    private IEffect? Effect => effects.GetFirstEffect(EffectActionName.CAULDRON_INGREDIENTS_COSTS_REDUCTION);

    /// <summary>Returns null if the price is not reduced.</summary>
    public ResourceInfo? Describe(Resource cost, Color color) => cost.Type == ResourceType.WITCH_POINTS && Effect is { } effect
        ? new ResourceInfo(
            sprites.GetSpriteForEffectMetaData(effect.Config.EffectMetaData?.IconId),
            resources.GetResourceNameForResourceType(cost.Type), cost.Value.AsFormattedCostAmount(), color, amount: cost.Value)
        : null;
}
