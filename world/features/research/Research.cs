/*
 * Moves a city through the research tree by changing its Invested, Researched, OpenGates and
 * PackagesBought. Next finds a technology whose parents are finished, and Open also wants its gate
 * open. Invest or FillWithDiamonds then brings it to its full knowledge, after which Pay takes the
 * resources and Grant records it as finished. Broken rules end in a RefusalException, mostly
 * before anything is changed.
 */
namespace Tessary.World.Features;

/// <summary>The rules of research. Players fill a technology with knowledge points, and then pay for it with resources.</summary>
internal static class Research
{
    /// <summary>
    /// By how much each technology with <see cref="Technology.GivesSquadSize"/> raises the size of squads.
    /// </summary>
    public const int SquadSizeStep = 12;

    public static IEnumerable<Technology> Done(City city) => Technologies.All.Where(each => city.Researched.Contains(each.Key));

    /// <summary>
    /// Needs at least one finished technology, as Max throws on an empty sequence of numbers.
    /// </summary>
    public static int ChapterOf(City city) => Done(city).Max(technology => technology.Chapter);

    /// <summary>
    /// A city starts from one step: with none of these technologies its squads hold 12, and with
    /// three of them 12 * (1 + 3) = 48.
    /// </summary>
    public static int SquadSizeOf(City city) => SquadSizeStep * (1 + Done(city).Count(technology => technology.GivesSquadSize));

    /// <summary>Returns the technology with this id. Refuses the request if the city cannot research it now.</summary>
    public static Technology Open(City city, string? id)
    {
        var technology = Next(city, id);
        return IsOpen(city, technology)
            ? technology
            : throw new RefusalException("The gate is closed", "Open this chapter's gate first.");
    }

    /// <summary>
    /// OpenGates holds chapter numbers, not keys. A finished technology counts as open too, because
    /// GrantUpTo adds to Researched without recording any gates.
    /// </summary>
    public static bool IsOpen(City city, Technology technology) =>
        technology.Gate == 0 || city.OpenGates.Contains(technology.Chapter) || city.Researched.Contains(technology.Key);

    public static void OpenGate(City city, string? id)
    {
        // Calls Next and not Open, which would refuse the very gate that is to be opened.
        var technology = Next(city, id);
        if (IsOpen(city, technology))
            throw new RefusalException("No gate", "There is no closed gate here.");
        if (Expansions.ClearedProvinces(city) < technology.Gate)
            throw new RefusalException("Not enough provinces", "Complete more provinces to open this gate.");
        city.OpenGates.Add(technology.Chapter);
        Treasury.Receive(city, technology.GateReward);
    }

    public static void Invest(City city, Technology technology, int points)
    {
        // The upper bound keeps Invested from passing Knowledge. Payment comes before the entry,
        // so if it throws, no points are recorded.
        if (points < 1 || points > Lacking(city, technology))
            throw new RefusalException("Not needed", "This technology does not take that many knowledge points.");
        Treasury.Pay(city, Resources.Knowledge, points);
        city.Invested[technology.Key] = city.Invested.GetValueOrDefault(technology.Key) + points;
    }

    /// <summary>Invests up to this number of knowledge points, but no more than the technology still needs.</summary>
    public static void InvestUpTo(City city, string? id, int points)
    {
        // Does nothing for an unknown or finished technology, or if no points are useful: with 10
        // offered and 4 lacking it invests 4, with 0 lacking none. Open can still refuse, for a
        // missing parent or a closed gate.
        if (Technologies.Find(city.People, id) is { } technology && !city.Researched.Contains(technology.Key)
            && Math.Min(points, Lacking(city, technology)) is > 0 and var useful)
            Invest(city, Open(city, id), useful);
    }

    public static void FillWithDiamonds(City city, Technology technology)
    {
        // The price must be worked out before Invested is overwritten, since Lacking is 0
        // afterwards.
        Treasury.Pay(city, Resources.Premium, Lacking(city, technology) * Prices.KnowledgePoint);
        city.Invested[technology.Key] = technology.Knowledge;
    }

    public static void Pay(City city, Technology technology, bool withDiamonds = false)
    {
        if (Lacking(city, technology) > 0)
            throw new RefusalException("Not researched", "This technology needs more knowledge points first.");
        Treasury.Pay(city, technology.Costs, withDiamonds);
        Grant(city, technology);
        city.Did(new Researched(technology.Key));
    }

    /// <summary>Researches everything up to the column of the given technology, for a new city.</summary>
    public static void GrantUpTo(City city, string key)
    {
        // The key must exist, or this throws. Whole columns are granted, including the
        // technologies that stand beside the given one.
        var last = Array.Find(Technologies.All, each => each.Key == key)!.Column;
        foreach (var technology in Technologies.All.Where(each => each.Column <= last))
            Grant(city, technology);
    }

    /// <summary>
    /// The price rises with each purchase of the same package: at a cost of 50 and an increase of
    /// 10, the third one costs 50 + 10 * 2 = 70. An unknown id throws, so BuyKnowledge checks it
    /// first.
    /// </summary>
    public static int PriceOfPackage(City city, int id) =>
        Prices.KnowledgePackages[id].Cost + Prices.KnowledgePackages[id].Increase * city.PackagesBought.GetValueOrDefault(id);

    public static void BuyKnowledge(City city, int packageId)
    {
        if (!Prices.KnowledgePackages.TryGetValue(packageId, out var package))
            throw new RefusalException("Not on offer", "Knowledge cannot be bought that way.");
        // Charged before the count goes up, so the city pays the price that it was shown.
        Treasury.Pay(city, package.Resource, PriceOfPackage(city, packageId));
        city.PackagesBought[packageId] = city.PackagesBought.GetValueOrDefault(packageId) + 1;
        city.Stock.Add(Resources.Knowledge, 1);
    }

    private static Technology Next(City city, string? id) =>
        Technologies.Find(city.People, id) is { } technology && !city.Researched.Contains(technology.Key)
        && Technologies.ParentsOf(technology).All(parent => city.Researched.Contains(parent.Key))
            ? technology
            : throw new RefusalException("Not available", "Your scholars cannot work on that now.");

    /// <summary>
    /// Filling Invested keeps Lacking at 0 for finished technologies, even those that GrantUpTo
    /// gives without any points.
    /// </summary>
    private static void Grant(City city, Technology technology)
    {
        city.Invested[technology.Key] = technology.Knowledge;
        city.Researched.Add(technology.Key);
    }

    private static int Lacking(City city, Technology technology) =>
        technology.Knowledge - city.Invested.GetValueOrDefault(technology.Key);
}
