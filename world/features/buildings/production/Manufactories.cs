namespace Tessary.World.Features;

/// <summary>
/// What manufactories make: a good in four sizes of orders and, at high levels, its sentient and ascended forms.
/// </summary>
internal static class Manufactories
{
    private const int Hour = 3600;

    // The most precious goods become sentient at a lower level, because their manufactories are unlocked later.
    private const int FirstSentientLevel = 12, FirstPreciousSentientLevel = 10, FirstAscendedLevel = 14;

    private static readonly (string Name, int Seconds, int Amount)[] Orders =
        [("Handful", Hour / 4, 2), ("Crate", 3 * Hour, 8), ("Cartload", 9 * Hour, 20), ("Shipment", 24 * Hour, 45)];

    public static Product[] ProductsOf(Good good, int level)
    {
        List<Product> products =
        [
            .. Orders.Select((order, index) => Made(
                index + 1, "", $"{order.Name} of {good.Name}", $"{good.Id}_{index}", order.Seconds, order.Amount,
                Resources.Supplies, 4 * good.Quality)),
        ];

        // The client expects an ascended good in the third place of the list, and a sentient good before it. Without an ascended
        // good, the sentient good has the third place. Players see the products in the order of their option numbers instead.
        var makesAscended = level >= FirstAscendedLevel;
        if (level >= (good.Quality < 3 ? FirstSentientLevel : FirstPreciousSentientLevel))
            products.Insert(makesAscended ? 1 : 2, Refined(Orders.Length + 1, "Sentient", 12 * Hour, 10, good.Id));
        if (makesAscended)
            products.Insert(2, Refined(Orders.Length + 2, "Ascended", 48 * Hour, 20, $"sentient{good.Id}"));
        return [.. products];

        Product Refined(int option, string kind, int seconds, int first, string ingredient) => Made(
            option, kind.ToLowerInvariant(), $"{kind} {good.Name}", kind.ToLowerInvariant() + good.Id, seconds, first, ingredient, 2);

        Product Made(int option, string kind, string name, string asset, int seconds, int first, string ingredient, int perPiece)
        {
            var amount = Blueprints.Grow(first, level, 1.2);
            var costs =
                new Amounts { [Resources.Money] = 40 * good.Quality * amount, [ingredient] = perPiece * amount };
            if (good.Quality > 1)
                costs[kind + Good.Of(good.Quality - 1, good.Chain).Id] = (amount + 1) / 2;
            return new Product(option, name, asset, seconds, kind + good.Id, amount, costs);
        }
    }
}
