using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>
/// Shows the bonus that the player gets each time they collect the building's products. Hidden unless the building makes the
/// resource of <see cref="GetResourceType"/>.
/// </summary>
public abstract class AbstractCollectionBonusInfoRow : BuildingInfoRow
{
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly ICityEntitiesModelDataProvider entities = null!;

    public override bool ShouldBeShown() =>
        !IsShowingUpgradeInfo() && GetCurrentProduct()?.RevenueResource is { } revenue && revenue.Type == GetResourceType()
        && base.ShouldBeShown();

    public override string GetLabel() => this._("BONUS|Collection Bonus");

    public abstract override ResourceType? GetResourceType();

    protected virtual IEntityProduct? GetCurrentProduct() => entities.GetEntityForId(CityEntityId)?.CurrentProduct;

    protected override int GetInternalValue(ICityEntityConfig config) => GetResourceType() is { } type
        ? (int)effects.GetFirstEffectAdditionalValue(
            EffectActionName.PER_PICKUP_BONUS, 0, config.BaseEntityName, config.Production.GetIdByResourceType(type))
        : 0;
}
