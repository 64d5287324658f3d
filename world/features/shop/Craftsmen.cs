namespace Tessary.World.Features;

/// <summary>A sale during which one building costs less, and workshops produce faster or more.</summary>
internal static class Craftsmen
{
    public const string Offer = "value_manipulation_offer_craftsmen";

    // The building that costs less during the sale. It must not have upgrades, because the client would show their full price.
    private const string Cheaper = "Villa1";
    private const double Price = 0.75;
    private const int Day = 86_400;

    private static readonly (int Option, double Yield, double Time)[] Orders = [(1, 1, 0.5), (2, 1.5, 1), (3, 1.5, 0.5)];

    /// <summary>The building to which a click on the craftsmen's offer leads.</summary>
    public static string GoalFor(City city) => Blueprints.Get(city.People, Cheaper).Design.BaseName;

    public static Amounts CostsOf(City city, Blueprint blueprint) => blueprint.Design.Key == Cheaper && Visit(city) is not null
        ? blueprint.Costs.ToDictionary(cost => cost.Key, cost => (int)(cost.Value * Price))
        : blueprint.Costs;

    /// <summary>Returns the product with the craftsmen's improvements, or null if there are none.</summary>
    public static Product? Improve(City city, Building building, Product product)
    {
        if (building.Blueprint.Role != Role.Workshop || Visit(city) is null)
            return null;
        var order = Array.Find(Orders, each => each.Option == product.Option);
        return order == default
            ? null
            : product with { Amount = (int)(product.Amount * order.Yield), Seconds = (int)(product.Seconds * order.Time) };
    }

    public static List<ManipulationVO> Describe(City city)
    {
        if (Visit(city) is not { } visit)
            return [];
        var workshops = Blueprints.All.Where(each => each.People == city.People && each.Role == Role.Workshop)
            .Select(each => each.Design.BaseName).Distinct();
        return
        [
            Change(GoalFor(city), ("requirementsResources", $"requirements__resources__{Resources.Premium}", Price)),
            .. workshops.Select(workshop => Change(workshop,
            [
                .. Orders.Select(order => ("productsRevenue", PathOf(order.Option), order.Yield)),
                .. Orders.Select(order => ("productsProductionTime", PathOf(order.Option), order.Time)),
            ])),
        ];

        ManipulationVO Change(string target, params (string Processor, string Property, double Factor)[] changes) => new()
        {
            target = target,
            handler = "entityConfig",
            manipulations =
            [
                .. changes.Where(change => change.Factor != 1).Select(change => new ManipulatedPropertyVO
                {
                    processor = change.Processor, property = change.Property, action = "multiply", value = change.Factor,
                    validFrom = (int)visit.End - Day, validTo = (int)visit.End,
                }),
            ],
        };
    }

    // The path of a product in the client's configuration of a building. Paths count products from 0, while option numbers start
    // at 1.
    private static string PathOf(int option) => $"products__product__{option - 1}";

    private static Sale? Visit(City city) => city.Sales.Find(sale => sale.Kind == Offer && sale.End > city.Now);
}
