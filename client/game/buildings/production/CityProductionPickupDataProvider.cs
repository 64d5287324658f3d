/*
 * Works out a pickup in three steps. BaseYield gives what the building itself has made and Extras
 * adds set bonuses, event medals and further products. GetCollectableResourceCollection then cuts
 * each amount to the room left in the storage, and last adds a wonder's bonus, which needs the
 * amount of coins after that cut. Nothing is kept between calls, so each result reflects the state
 * of the providers at that moment.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

public interface ICityProductionPickupDataProvider
{
    /// <summary>
    /// Estimates what the player gets for collecting the building now, with all bonuses and as far as the storage has room.
    /// </summary>
    ResourceCollection GetCollectableResourceCollection(ICityEntity entity);
}

public sealed class CityProductionPickupDataProvider(
    IBoostDataProvider boosts,
    ISetBuildingsDataProvider sets,
    IChallengeEventDataProvider challenge,
    IProductionDataProvider production,
    IEffectsModelDataProvider effects,
    IResourceModelDataProvider resources) : ICityProductionPickupDataProvider
{
    public ResourceCollection GetCollectableResourceCollection(ICityEntity entity)
    {
        var yield = new ResourceCollection(BaseYield(entity).Concat(Extras(entity)));
        var capped = new MutableResourceCollection();
        foreach (var resource in yield)
            capped.AddTo(resource.Type, resources.GetCappedAdditionalAmount(resource.Type, resource.Value));

        // The ancient wonder's bonus depends on the coins that fit into the storage. The bonus itself is not capped.
        var bonus = EffectActionName.AW_UNURIUM_PER_COIN_PICKUP;
        var baseName = entity.CityEntityConfig.BaseEntityName;
        if (capped.GetResource(ResourceType.MONEY) is { } coins && effects.HasEffect(bonus, baseName))
        {
            // Rounds up, so a bonus of 12.1 becomes 13, whereas a partial base yield is rounded
            // down.
            capped.AddTo(
                ResourceType.UNURIUM, (int)MathF.Ceiling(effects.GetFirstEffectAdditionalValue(bonus, coins.Value, baseName)));
        }

        return capped;
    }

    /// <summary>
    /// The order of the cases matters: a queued producer returns its finished orders before its
    /// current product is looked at.
    /// </summary>
    private IEnumerable<Resource> BaseYield(ICityEntity entity)
    {
        if (entity.IsQueuedProducer())
            return entity.QueueCollectableResources;
        // Without a product the base yield is empty, but Extras can still add to the result.
        if (entity.CurrentProduct is not { } product)
            return [];
        if (!entity.IsMinimumProductionTimeReached() || entity.GetRevenueResource() is not { } main)
            return product.Revenue.Select(revenue => new Resource(revenue.Type, Boosted(revenue, entity)));
        // The boost is applied before the share, so rounding down happens once: half of a boosted
        // 25 is 12.5, which gives 12. Only the main resource is returned here.
        var share = ProductionPickupHelper.GetProducedShare(entity, product);
        return [new Resource(main.Type, (int)MathF.Floor(share * Boosted(main, entity)))];
    }

    /// <summary>
    /// Set bonuses are all or nothing: if the base yield does not fit into the storage, none are
    /// added.
    /// </summary>
    private List<Resource> Extras(ICityEntity entity)
    {
        var config = entity.CityEntityConfig;
        List<Resource> extras = [];

        // Building sets that multiply the production are left out, because the base yield already includes their bonus.
        if (entity.IsMinimumProductionTimeReached() && sets.GetBuildingSet(config) is { } set
            && set.GetSetBuilding(config) is { BoostsMultipleProduction: false }
            && resources.HasEnoughStorageFor(new ResourceCollection(BaseYield(entity))))
            extras.AddRange(set.GetUnlockedSetBonuses(entity));
        if (challenge.ShouldShowEarningMedals() && challenge.GetProductionSlot(config, entity.CurrentProduct) is { } slot)
            extras.Add(new Resource(ResourceType.CHALLENGE_EVENT_MEDALS, slot.Medals));
        if (production.IsAutomaticMultiProduction(config.Production))
        {
            // The main product is not among these, so it is not counted twice.
            extras.AddRange(
                production.GetAdditionalMultiProductionProducts(config.Production).SelectMany(product => product.Revenue));
        }

        return extras;
    }

    /// <summary>
    /// The provider returns only the increase, so the base value is added here: 100 with an
    /// increase of 25 gives 125.
    /// </summary>
    private int Boosted(Resource revenue, ICityEntity entity) =>
        revenue.Value + boosts.GetProductionBoostAmountForEntity(revenue.Value, revenue.Type, entity.Id, out _);
}
