namespace Tessary.World.Features;

/// <summary>A chest that the members of a fellowship fill together with one resource.</summary>
internal sealed record AdventureChest(string Id, string Resource, int Amount)
{
    private const int PriceOfItem = 8;

    /// <summary>How many diamonds a player pays for one missing unit of the resource; 0 if it cannot be bought.</summary>
    public int PriceOfOne => AdventurePlace.Items.Contains(Resource) ? PriceOfItem
        : Features.Resources.RatioOf(Resource) < 0.5 ? 0
        : Prices.OfMissing(new Amounts { [Resource] = 1 });

    public ChestCostsVO Costs => new()
    {
        chestId = Id,
        costs = Features.Resources.Record(new Amounts { [Resource] = Amount }),
        premiumCostPerOne = PriceOfOne,
    };
}
