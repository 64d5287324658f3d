namespace Tessary.World.Features;

/// <summary>
/// What the last levels of buildings cost. Homes, workshops and the main hall are built with mana instead of supplies, and
/// buildings for troops with orcs. Sentient goods, and at the very last ascended ones, take the place of ordinary goods.
/// </summary>
internal static class LatePrices
{
    private const int FirstLevel = 12, FirstWithSentientGoods = 14, LastLevel = 15;

    /// <summary>What some buildings cost at level 1 before they became cheaper; see <see cref="Before"/>.</summary>
    private static readonly Dictionary<string, (int Money, int Supplies)> Former = new()
    {
        ["College"] = (180_000, 20_000),
        ["GrandMarket"] = (400_000, 50_000),
        ["Terrace"] = (300_000, 40_000),
    };

    /// <param name="costs">What the level would cost without mana, orcs, and sentient and ascended goods.</param>
    public static Amounts Of(Design design, int level, Amounts costs)
    {
        var isForTroops = design.Role is Role.Barracks or Role.Armory;
        var isForPeople = design.Role is Role.Residence or Role.Workshop or Role.TownHall;
        if (level < FirstLevel || !(isForTroops || isForPeople || design.Role == Role.Manufactory))
            return costs;

        var late = new Amounts();
        foreach (var (id, amount) in costs)
        {
            if (id == Resources.Supplies && design.Role != Role.Manufactory)
                late[isForTroops ? Resources.Orcs : Resources.Mana] = 20 * design.Width * (level - FirstLevel + 1);
            else
                late[Array.Exists(Good.All, good => good.Id == id) ? RefinedFrom(id) : id] = amount;
        }

        return late;

        // Buildings for troops can reach the last level before there are ascended goods. When a manufactory reaches it, its own
        // good may be the only one that the city can make in ascended form, so the manufactory costs that one.
        string RefinedFrom(string good) =>
            level < FirstWithSentientGoods ? good
            : level < LastLevel || isForTroops ? $"sentient{good}"
            : $"ascended{design.Good?.Id ?? good}";
    }

    /// <summary>
    /// What a building or level cost before there were late prices. Cities did not save the prices of their constructions then.
    /// </summary>
    public static Amounts Before(Blueprint blueprint) => Blueprints.CostsOf(
        Former.TryGetValue(blueprint.Design.Key, out var first)
            ? blueprint.Design with { Money = first.Money, Supplies = first.Supplies }
            : blueprint.Design,
        blueprint.Level);
}
