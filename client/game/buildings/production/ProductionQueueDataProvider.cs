/*
 * Answers questions about production queues by joining the queue model with the building
 * configurations, the army, the spells, the research and the player's effects. A slot holds only
 * ids, so most slot lookups take the same path: from the slot to its producing building, from
 * there to the product, and from the product's revenue resource by name to a unit or spell.
 * Nothing is cached here, so each call reflects the current models.
 */
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Looks up the production queues of buildings. Each queue is a list of orders, for example for troops.</summary>
public interface IProductionQueueDataProvider
{
    /// <summary>
    /// Returns how fast the building trains units, including the player's effects. At a speed of 2, training takes half the time.
    /// </summary>
    int GetProductionSpeed(ICityEntityConfig config);

    /// <summary>
    /// This is a live view of the model's keys. Copy it before a loop that may add queues.
    /// </summary>
    IReadOnlyCollection<string> GetQueueIds();

    /// <summary>Null until the server has sent the queue.</summary>
    IProductionQueue? GetProductionQueue(string? queueId);

    IProductionQueue? GetProductionQueue(ICityEntity entity);

    /// <summary>Whether the entity has an order in its queue. If there is no queue, an error is recorded.</summary>
    bool IsProductionRunning(ICityEntity entity);

    /// <summary>Whether the queue accepts another order now.</summary>
    bool IsProductionQueueAvailable(ICityEntity entity);

    /// <summary>
    /// The product's own time, whatever the slot's amount or the training speed; 0 if the product
    /// is not found.
    /// </summary>
    int GetResourceProductionTimeForSlot(IProductionQueueSlot slot);
    int GetUnitProductionTimeForSlot(IProductionQueueSlot slot);
    int GetProductionTimeForUnit(IUnitConfig unit, ICityEntityConfig config, int amount);
    IUnitConfig? GetUnitForQueueSlot(IProductionQueueSlot slot);
    bool IsUnitProductionPossible(IUnitConfig unit);
    ISpell? GetSpellForQueueSlot(IProductionQueueSlot slot);
    bool IsSpellProductionPossible(ISpell spell);
    /// <summary>
    /// Null if the producing building is no longer in the city or has no such product.
    /// </summary>
    IEntityProduct? GetQueueSlotProduct(IProductionQueueSlot slot);

    List<IEntityProduct> GetProducts(ICityEntity entity);
}

public sealed class ProductionQueueDataProvider(
    IProductionQueueModelGetter model,
    ICityModelDataProvider city,
    IArmyModelGetters army,
    ISpellsModelDataProvider spells,
    IEffectsModelDataProvider effects,
    ICityResearchDataProvider research) : IProductionQueueDataProvider
{
    public int GetProductionSpeed(ICityEntityConfig config)
    {
        // A building type that the city does not have yet counts with speed 1. The effect adds to
        // the speed and the sum is rounded up, so a speed of 2 with an increase of 0.5 gives 3.
        var speed = city.GetEntityAmount(config) < 1 ? 1 : config.Production.ProductionTimeReduction;
        var increase =
            effects.GetFirstEffectAdditionalValue(EffectActionName.TRAINING_SPEED_INCREASE, speed, config.BaseEntityName);
        return (int)MathF.Ceiling(speed + increase);
    }

    public IReadOnlyCollection<string> GetQueueIds() => model.GetQueueIds();

    public IProductionQueue? GetProductionQueue(string? queueId) => model.GetQueue(queueId);

    /// <summary>
    /// The queue id comes from the configuration, so buildings with the same id share one queue.
    /// </summary>
    public IProductionQueue? GetProductionQueue(ICityEntity entity) => model.GetQueue(entity.CityEntityConfig.Production.QueueId);

    public bool IsProductionRunning(ICityEntity entity)
    {
        // In a shared queue, only orders of this very building count. An order whose time has run
        // out still counts until it is removed.
        if (GetProductionQueue(entity) is { } queue)
            return queue.IsProducingIn(entity.Id);

        ErrorTracking.RecordException("ProductionQueueWasNull", $"The production queue of city entity {entity.Id} was null.");
        return false;
    }

    /// <summary>
    /// The pattern also fails on null, so a queue that has not arrived yet accepts no orders.
    /// </summary>
    public bool IsProductionQueueAvailable(ICityEntity entity) =>
        GetProductionQueue(entity) is { IsFull: false, IsUpdating: false };

    public int GetResourceProductionTimeForSlot(IProductionQueueSlot slot) => GetQueueSlotProduct(slot)?.ProductionTime ?? 0;

    /// <summary>
    /// The unit is found through the producer's product, and the ! relies on this: a slot with a
    /// unit must have a producer.
    /// </summary>
    public int GetUnitProductionTimeForSlot(IProductionQueueSlot slot) =>
        GetUnitForQueueSlot(slot) is { } unit ? GetProductionTimeForUnit(unit, ProducerOf(slot)!, slot.Amount) : 0;

    /// <summary>
    /// Multiplies as long, because amount times training time can exceed an int. 10 units of 60
    /// seconds at speed 7 take 600 / 7 = 85 seconds, rounded down. Speed 0 gives 0 instead of a
    /// division by zero.
    /// </summary>
    public int GetProductionTimeForUnit(IUnitConfig unit, ICityEntityConfig config, int amount) =>
        GetProductionSpeed(config) is var speed and not 0 ? (int)((long)amount * unit.TrainingTime / speed) : 0;

    public IUnitConfig? GetUnitForQueueSlot(IProductionQueueSlot slot) => army.GetTopUnitConfigByBaseType(RevenueNameOf(slot));

    public bool IsUnitProductionPossible(IUnitConfig unit) => army.IsUnitAvailable(unit);

    public ISpell? GetSpellForQueueSlot(IProductionQueueSlot slot) => spells.GetSpellById(RevenueNameOf(slot));

    public bool IsSpellProductionPossible(ISpell spell) => research.IsSpellResearched(spell);

    /// <summary>
    /// Product ids are only looked up within one building's products, so the producer has to be
    /// found first.
    /// </summary>
    public IEntityProduct? GetQueueSlotProduct(IProductionQueueSlot slot) =>
        ProducerOf(slot)?.Production.GetProductById(slot.ProductId);

    /// <summary>
    /// Builds a new list, so a caller can sort or filter it without changing the configuration.
    /// </summary>
    public List<IEntityProduct> GetProducts(ICityEntity entity) => [.. entity.CityEntityConfig.Production.Products];

    private ICityEntityConfig? ProducerOf(IProductionQueueSlot slot) =>
        city.GetEntityById(slot.ProducingEntityId)?.CityEntityConfig;

    private string? RevenueNameOf(IProductionQueueSlot slot) => GetQueueSlotProduct(slot)?.RevenueResource?.Type.GetName();
}
