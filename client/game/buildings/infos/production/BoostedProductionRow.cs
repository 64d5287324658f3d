using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Production;

/// <summary>A product that comes wholly from effects on the building, as a trader's does.</summary>
public class BoostedProductionRow(IEffectsModelDataProvider effects, ICityEntitiesModelDataProvider entities)
    : DefaultProductionRow
{
    private static readonly EffectActionName[] Boosts =
        [EffectActionName.BUILDING_PRODUCTION_BOOST, EffectActionName.ADDITIVE_BUILDING_PRODUCTION_BOOST];

    protected virtual int? OptionId => entities.GetEntityForId(CityEntityId)?.CurrentProduct?.OptionId;

    public override bool ShouldBeShown() => BoostAmount() != 0 && base.ShouldBeShown();

    public override ResourceType? GetResourceType() =>
        OptionId is { } option ? CurrentLevelEntityConfig.Production.GetProductById(option)?.RevenueResource?.Type : null;

    protected override int GetInternalValue(ICityEntityConfig config) => GetProduct(config) is null ? 0 : BoostAmount();

    private int BoostAmount() =>
        (from boost in Boosts
         from option in new[] { OptionId, null }
         select (int)effects.GetFirstEffectAdditionalValue(boost, 0, CurrentLevelEntityConfig.BaseEntityName, option))
        .FirstOrDefault(amount => amount != 0);
}
