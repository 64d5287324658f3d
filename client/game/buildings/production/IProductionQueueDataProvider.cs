using Tessary.Client.Game.Army;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>A slot whose building has left the city has no product, unit or spell, and takes no time.</summary>
public interface IProductionQueueDataProvider
{
    /// <summary>What training times are divided by, with the player's effects.</summary>
    int GetProductionSpeed(ICityEntityConfig config);

    IReadOnlyCollection<string> GetQueueIds();

    /// <summary>None until the server has sent it.</summary>
    IProductionQueue? GetProductionQueue(string? queueId);

    IProductionQueue? GetProductionQueue(ICityEntity entity);

    /// <summary>Asking about an entity without a queue is reported.</summary>
    bool IsProductionRunning(ICityEntity entity);

    /// <summary>Whether it takes another order now.</summary>
    bool IsProductionQueueAvailable(ICityEntity entity);

    int GetResourceProductionTimeForSlot(IProductionQueueSlot slot);
    int GetUnitProductionTimeForSlot(IProductionQueueSlot slot);
    int GetProductionTimeForUnit(IUnitConfig unit, ICityEntityConfig config, int amount);
    IUnitConfig? GetUnitForQueueSlot(IProductionQueueSlot slot);
    bool IsUnitProductionPossible(IUnitConfig unit);
    ISpell? GetSpellForQueueSlot(IProductionQueueSlot slot);
    bool IsSpellProductionPossible(ISpell spell);
    IEntityProduct? GetQueueSlotProduct(IProductionQueueSlot slot);

    /// <summary>A new list.</summary>
    List<IEntityProduct> GetProducts(ICityEntity entity);
}
