namespace Tessary.World.Features;

/// <summary>The amounts of all resources that a city owns, by resource id. An amount is never negative.</summary>
internal sealed class Stock
{
    public Amounts Amounts { get; init; } = [];

    public int this[string resource] => Amounts.GetValueOrDefault(resource);

    public void Add(string resource, long amount) =>
        Amounts[resource] = (int)Math.Clamp(this[resource] + amount, 0, int.MaxValue);

    public Amounts MissingFor(Amounts costs) =>
        costs.Where(cost => cost.Value > this[cost.Key]).ToDictionary(cost => cost.Key, cost => cost.Value - this[cost.Key]);
}
