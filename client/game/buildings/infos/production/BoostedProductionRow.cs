/*
 * Works out a production amount from the effects active on a building instead of from its product.
 * The placed building's current product supplies the option that narrows the search for effects.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Production;

/// <summary>A row for a product whose amount comes only from effects on the building.</summary>
public class BoostedProductionRow(
    IEffectsModelDataProvider effects, IEffectConfigModelDataProvider effectConfigs, ICityEntitiesModelDataProvider entities)
    : DefaultProductionRow
{
    private static readonly EffectActionName[] Boosts =
        [EffectActionName.BUILDING_PRODUCTION_BOOST, EffectActionName.ADDITIVE_BUILDING_PRODUCTION_BOOST];

    /// <summary>
    /// Null when no building is placed or nothing is in production.
    /// </summary>
    protected virtual int? OptionId => entities.GetEntityForId(CityEntityId)?.CurrentProduct?.OptionId;

    public override ResourceType? GetResourceType() =>
        CurrentLevelEntityConfig.Production.GetProductById(OptionId ?? 0)?.RevenueResource?.Type ?? base.GetResourceType();

    /// <summary>
    /// The active boost belongs to the current level, so another level swaps in its own share. With
    /// an active boost of 50, of which the building gives 20 now and 30 at the next level, the next
    /// value is 50 + 30 - 20 = 60. For the current config the two shares cancel out.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        GetProduct(config) is null ? 0 : BoostAmount() + OwnAmount(config) - OwnAmount(CurrentLevelEntityConfig);

    /// <summary>How much the building itself adds to its production at this level.</summary>
    private int OwnAmount(ICityEntityConfig config) => Boosts.Sum(boost =>
        effectConfigs.GetEffectConfigByConfigBaseName(config.BaseEntityName ?? "", boost)?.GetValueByLevel(config.Level) ?? 0);

    /// <summary>
    /// Takes the first amount that is not zero after the cast to int, and never adds them up. Each
    /// boost is tried with the option and then without it, before the next boost; if all are zero,
    /// the result is 0.
    /// </summary>
    private int BoostAmount() =>
        (from boost in Boosts
         from option in new[] { OptionId, null }
         select (int)effects.GetFirstEffectAdditionalValue(boost, 0, CurrentLevelEntityConfig.BaseEntityName, option))
        .FirstOrDefault(amount => amount != 0);
}
