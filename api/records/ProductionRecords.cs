/*
 * Describes what buildings produce and the queues they work through. The production types share
 * the products list of AbstractProductionTypeVO, and the subclass tells how production runs.
 * QueuedProductionVO names its queue by queueId, while ProductionQueueVO holds the slots under its
 * own id.
 */
#nullable disable

namespace Tessary.Api.Records;

public class AbstractProductionTypeVO : AbstractVO { public List<CityEntityProductVO> products; }

public sealed class AutomaticProductionVO : AbstractProductionTypeVO { public int earlyPickupTime; }

public sealed class ManualProductionVO : AbstractProductionTypeVO;

public sealed class QueuedProductionVO : AbstractProductionTypeVO { public string queueId, queueTitle, productionTitle; }

/// <summary>
/// Declares the same earlyPickupTime as AutomaticProductionVO, but the common base lacks it, so a
/// reader has to handle both types.
/// </summary>
public sealed class SwitchableProductionVO : AbstractProductionTypeVO { public int earlyPickupTime; }

public sealed class CityEntityProductVO : AbstractVO
{
    public string name;
    public int production_time;
    public string asset_name;
    public int production_option, productionAmount;
    public double premiumCostFactor;
    public CityResourceVO revenue, requiredResources;
    /// <summary>
    /// Stands to production_time as originalRevenue stands to revenue; compare each pair to see
    /// what was changed.
    /// </summary>
    public int originalProductionTime;
    public CityResourceVO originalRevenue;
    public int teasedAtLevel;
    public bool isManipulated;
}

public sealed class CityEntityResourceVO : AbstractVO { public int entityId; public CityResourceVO cityResource; }

public sealed class GoodsDepositProductionVO : AbstractVO { public string good_id, building_id, building_name, type; }

public sealed class ProductionQueueSlotVO : AbstractVO
{
    public int order, producingEntityId, productId, amount, remainingTime, timestamp;
}

public sealed class ProductionQueueVO : AbstractVO
{
    public string providingEntityBaseName;
    /// <summary>
    /// With maxSlots at 5 and unlockedSlots at 2, there are 3 slots left to unlock.
    /// </summary>
    public int maxSlots, unlockedSlots;
    public string id;
    public List<ProductionQueueSlotVO> slots;
}
