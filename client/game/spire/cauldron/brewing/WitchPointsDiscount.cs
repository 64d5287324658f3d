using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>The effect that makes brewing cheaper, and how a reduced price is shown.</summary>
public sealed class WitchPointsDiscount(
    IEffectsModelDataProvider effects, IEffectSpriteResolver sprites, IResourceModelDataProvider resources)
{
    public bool IsActive => Effect is not null;

    private IEffect? Effect => effects.GetFirstEffect(EffectActionName.CAULDRON_INGREDIENTS_COSTS_REDUCTION);

    /// <summary>Null for a price that is not reduced.</summary>
    public ResourceInfo? Describe(Resource cost, Color color) => cost.Type == ResourceType.WITCH_POINTS && Effect is { } effect
        ? new ResourceInfo(
            sprites.GetSpriteForEffectMetaData(effect.Config.EffectMetaData?.IconId),
            resources.GetResourceNameForResourceType(cost.Type), cost.Value.AsFormattedCostAmount(), color, amount: cost.Value)
        : null;
}
