namespace Tessary.World.Features;

/// <summary>The rules of the academy's workbench, on which players craft items.</summary>
internal static class Crafting
{
    public const string Payback = "craft_payback", RefreshTicket = "crafting_slots_refresh";

    public const int RefreshPrice = 25, ChestCost = 100;

    private const int Slots = 5, RefreshSeconds = 24 * 3600;

    /// <summary>
    /// Players get spell fragments for items that they give up. The number of fragments is multiplied by the factor of the
    /// academy's level.
    /// </summary>
    public static readonly double[] FragmentFactors = [1, 1.1, 1.25, 1.4, 1.6];

    public static bool IsOpen(City city) => city.Has(GameParts.Crafting);

    public static int AcademyLevel(City city) =>
        city.Find(Role.Academy) is { IsConnected: true, Finished: { } academy } ? academy.Level : 0;

    /// <summary>How many extra points a crafted recipe adds to the progress chest; 0 up to academy level 2.</summary>
    public static int PaybackBonus(City city) => Math.Max(0, AcademyLevel(city) - 2);

    public static void CatchUp(Turn turn)
    {
        if (turn.IsAsking && IsOpen(turn.City) && turn.City.Workbench.RefreshDue <= turn.Now)
            Renew(turn.City, turn.Chance);
    }

    /// <summary>Offers new recipes. A recipe that is being crafted keeps its place.</summary>
    public static void Renew(City city, Random chance)
    {
        var bench = city.Workbench;
        var others = Recipe.All.Select(recipe => recipe.Id).Where(id => id != bench.Active).ToArray();
        chance.Shuffle(others);
        var place = Math.Max(0, bench.Offer.IndexOf(bench.Active));
        bench.Offer = [.. others.Take(bench.Active == 0 ? Slots : Slots - 1)];
        if (bench.Active != 0)
            bench.Offer.Insert(place, bench.Active);
        bench.Collected = [];
        bench.RefreshDue = city.Now + RefreshSeconds;
    }

    public static void Start(City city, int recipeId, bool withDiamonds)
    {
        var bench = city.Workbench;
        if (!IsOpen(city) || AcademyLevel(city) == 0)
            throw new RefusalException("No academy", "Crafting needs a finished Magic Academy with a street.");
        if (bench.Active != 0)
            throw new RefusalException("Workbench in use", "Finish what is being crafted first.");
        if (!bench.Offer.Contains(recipeId) || bench.Collected.Contains(recipeId))
            throw new RefusalException("Not on offer", "Your academy does not offer that recipe now.", RefusalException.JustEnded);
        var recipe = Recipe.Get(recipeId);
        foreach (var (item, amount) in recipe.Costs.Where(cost => IsItem(cost.Key)))
            Inventory.TakeAny(city, item.ToUpperInvariant(), amount);
        Treasury.Pay(city, new Amounts(recipe.Costs.Where(cost => !IsItem(cost.Key))), withDiamonds);
        bench.Active = recipeId;
        bench.ActiveDue = city.Now + recipe.Hours * 3600;
    }

    /// <summary>
    /// Stops crafting, and returns the ingredients. This also works if the recipe is finished, because the client shows its end
    /// a little later than the server.
    /// </summary>
    public static void Cancel(City city)
    {
        var recipe = Current(city);
        foreach (var (id, amount) in recipe.Costs)
        {
            if (IsItem(id))
                Inventory.Add(city, Inventory.Items, id.ToUpperInvariant(), amount);
            else
                Treasury.Receive(city, id, amount);
        }

        city.Workbench.Active = 0;
    }

    /// <summary>Finishes the recipe for diamonds. Costs nothing if it has been finished meanwhile.</summary>
    public static void Hurry(City city)
    {
        _ = Current(city);
        if (Remaining(city) == 0)
            return;
        Treasury.Pay(city, Resources.Premium, Prices.OfHurrying(Remaining(city)));
        city.Workbench.ActiveDue = city.Now;
    }

    public static void Reduce(City city, int seconds)
    {
        _ = Current(city);
        city.Workbench.ActiveDue -= seconds;
    }

    /// <summary>Takes the finished recipe from the workbench.</summary>
    public static Recipe Collect(City city)
    {
        var bench = city.Workbench;
        if (bench.Active == 0 || Remaining(city) > 0)
            throw new RefusalException("Not ready", "There is nothing to collect yet.");
        var recipe = Recipe.Get(bench.Active);
        bench.Collected.Add(recipe.Id);
        bench.Active = 0;
        return recipe;
    }

    public static int Remaining(City city) => Timeline.HasCome(city.Workbench.ActiveDue, city.Now)
        ? 0
        : (int)(city.Workbench.ActiveDue - city.Now);

    private static Recipe Current(City city) => city.Workbench.Active != 0
        ? Recipe.Get(city.Workbench.Active)
        : throw new RefusalException("Nothing to do", "Nothing is being crafted.");

    private static bool IsItem(string id) => InstantItem.Find(id.ToUpperInvariant()) is not null;
}
