/*
 * Reads the production part of a building record and holds the products with their timing and
 * queue data. The policy, derived from the record first, decides how much is read: with NONE the
 * product list stays empty and there is no reference product. Otherwise the constructor wraps each
 * product record and hands the list to SetProducts, which also picks the reference product.
 * GetManipulatedClone goes through SetProducts too, so the two always match.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>What a building produces, and how.</summary>
public interface ICityEntityProduction
{
    IReadOnlyList<IEntityProduct> Products { get; }

    /// <summary>The typical product: the first that takes exactly an hour or a day, or else the first of all.</summary>
    IEntityProduct? ReferenceProduct { get; }

    /// <summary>
    /// The seconds after which the player can collect an unfinished production. 0 if only finished ones can be collected.
    /// </summary>
    int MinAutoCollectTime { get; }

    int CoinsReward { get; }

    /// <summary>Null if the building has no production queue.</summary>
    string? QueueId { get; }

    string? QueueTitle { get; }

    string? ProductionTitle { get; }

    int UnlockedSlots { get; }

    float ProductionTimeReduction { get; }

    bool HasPolicy(ProductionPolicy policy);

    IEntityProduct? GetProductById(int productId);

    /// <summary>The <see cref="IEntityProduct.OptionId"/> of the first product whose main resource has this type.</summary>
    int? GetIdByResourceType(ResourceType resourceType);

    ICityEntityProduction GetManipulatedClone(IReadOnlyList<IEntityProduct> products);
}

/// <inheritdoc cref="ICityEntityProduction"/>
public sealed class CityEntityProduction : ICityEntityProduction
{
    private const int HOUR = 3600, DAY = 86400;

    private readonly ProductionPolicy policy;

    public CityEntityProduction(CityEntityVO vo)
    {
        policy = ProductionPolicy.GetPolicy(vo.production);
        CoinsReward = vo.coins_reward;
        UnlockedSlots = vo.unlockedSlots;
        ProductionTimeReduction = (float)vo.productionTimeReduction;
        // Coins, slots and time reduction are set before this return and so exist without a
        // production. The code below reads vo.production without a null check and relies on any
        // other policy coming with a record.
        if (policy == ProductionPolicy.NONE)
            return;

        MinAutoCollectTime = vo.production switch
        {
            AutomaticProductionVO automatic => automatic.earlyPickupTime,
            SwitchableProductionVO switchable => switchable.earlyPickupTime,
            _ => 0,
        };
        if (vo.production is QueuedProductionVO queued)
        {
            QueueId = queued.queueId;
            QueueTitle = queued.queueTitle;
            ProductionTitle = queued.productionTitle;
        }

        var records = vo.production.products;
        var boost = (float)vo.expected_production_boost;
        // A product without a time of its own takes that of the first one: times of 300, 0 and 900
        // become 300, 300 and 900. With an empty list the lambda never runs, so records[0] is not
        // touched.
        SetProducts([.. records.Select(record => new EntityProduct(record, boost, records[0].production_time))]);
    }

    public IReadOnlyList<IEntityProduct> Products { get; private set; } = [];

    public IEntityProduct? ReferenceProduct { get; private set; }

    public int MinAutoCollectTime { get; }

    public int CoinsReward { get; }

    public string? QueueId { get; }

    public string? QueueTitle { get; }

    public string? ProductionTitle { get; }

    public int UnlockedSlots { get; }

    public float ProductionTimeReduction { get; }

    public bool HasPolicy(ProductionPolicy policy) => this.policy == policy;

    public IEntityProduct? GetProductById(int productId) => Products.FirstOrDefault(product => product.OptionId == productId);

    /// <summary>
    /// Compares only the first resource of each revenue, so a product that yields the type as its
    /// second resource is not found. Null means no match.
    /// </summary>
    public int? GetIdByResourceType(ResourceType resourceType) =>
        Products.FirstOrDefault(product => product.RevenueResource?.Type == resourceType)?.OptionId;

    public ICityEntityProduction GetManipulatedClone(IReadOnlyList<IEntityProduct> products)
    {
        // The copy is shallow and keeps policy, queue and times. The original is unaffected,
        // because SetProducts replaces the copy's list instead of changing the shared one.
        var clone = (CityEntityProduction)MemberwiseClone();
        clone.SetProducts(products);
        return clone;
    }

    private void SetProducts(IReadOnlyList<IEntityProduct> products)
    {
        Products = products;
        // List order decides, not length: times of 300, 86400 and 3600 give the day product, while
        // 300 and 900 give the 300 one through the fallback below.
        var round = products.FirstOrDefault(product => product.ProductionTime is HOUR or DAY);
        ReferenceProduct = policy == ProductionPolicy.NONE ? null : round ?? products.FirstOrDefault();
    }
}
