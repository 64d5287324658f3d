namespace Tessary.World.Features;

/// <summary>
/// Diplomas unlock potion effects, and witch points raise the levels of these effects. Players get witch points by donating
/// goods.
/// </summary>
internal static class Studying
{
    public const string Diplomas = "researchtree_diplomas";

    private const int DonationsTaken = 6;

    /// <summary>How many diplomas a city has: one for each chapter of which everything is researched.</summary>
    public static int DiplomasOf(City city) => Technologies.All.GroupBy(technology => technology.Chapter)
        .Count(chapter => chapter.All(technology => city.Researched.Contains(technology.Key)));

    public static IEnumerable<PotionKind> Unlocked(City city) => PotionKind.All.Take(city.Stock[Diplomas]);

    public static int LevelOf(City city, PotionKind kind) => city.Kettle.Levels.GetValueOrDefault(kind.Id, 1);

    public static void Invest(Turn turn, string? effect, int points)
    {
        var city = turn.City;
        var kettle = city.Kettle;
        OnlyWhileStudying(turn);
        if (Unlocked(city).FirstOrDefault(each => each.Id == effect) is not { } kind)
            throw new RefusalException("Unknown effect", "You have not unlocked that potion effect.");
        var level = LevelOf(city, kind);
        var invested = kettle.Invested.GetValueOrDefault(kind.Id) + points;
        if (level == PotionKind.HighestLevel
            || points < 1 || points > kind.PriceAfter(level) - kettle.Invested.GetValueOrDefault(kind.Id))
            throw new RefusalException("Not needed", "This effect does not take that many witch points.");
        Treasury.Pay(city, Brewing.WitchPoints, points);
        kettle.Invested[kind.Id] = invested;
        if (invested < kind.PriceAfter(level))
            return;
        kettle.Levels[kind.Id] = level + 1;
        kettle.Invested.Remove(kind.Id);
    }

    /// <summary>The goods that the witch accepts this week, and how often the player has donated each of them.</summary>
    public static IEnumerable<(string Resource, int Times)> Donations(Turn turn)
    {
        var kettle = turn.City.Kettle;
        var week = new CauldronWeek(turn).Number;
        return
            from offset in Enumerable.Range(0, DonationsTaken)
            let good = Good.All[(int)((week * 2 + offset) % Good.All.Length)].Id
            select (good, kettle.DonatedIn == week ? kettle.Donations.GetValueOrDefault(good) : 0);
    }

    /// <summary>
    /// Donates a resource once or several times. Each donation costs more than the last one, and brings more witch points.
    /// </summary>
    public static void Donate(Turn turn, string? resource, int times)
    {
        OnlyWhileStudying(turn);
        var taken = Donations(turn).ToDictionary(each => each.Resource, each => each.Times);
        if (resource is null || !taken.TryGetValue(resource, out var before) || times < 1)
            throw new RefusalException("No, thank you", "The witch has no use for that this week.");
        var city = turn.City;
        var kettle = city.Kettle;
        var all = taken.Values.Sum();
        var diplomas = city.Stock[Diplomas];
        for (var time = 0; time < times; time++)
        {
            Treasury.Pay(city, resource, CauldronFormulas.DonationCost(before + time, diplomas));
            Treasury.Receive(city, Brewing.WitchPoints, CauldronFormulas.DonationReward(all + time));
        }

        taken[resource] = before + times;
        kettle.Donations = taken;
        kettle.DonatedIn = new CauldronWeek(turn).Number;
    }

    private static void OnlyWhileStudying(Turn turn)
    {
        if (!turn.City.Has(GameParts.Cauldron) || !new CauldronWeek(turn).IsOpenToStudents)
            throw new RefusalException("Not now", "The witch is not teaching at the moment.", RefusalException.JustEnded);
    }
}
