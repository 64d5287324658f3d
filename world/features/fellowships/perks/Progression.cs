namespace Tessary.World.Features;

/// <summary>The levels and perks that a fellowship gets for its experience.</summary>
internal static class Progression
{
    public const int ExperiencePerHelp = 10;

    private const int ResetPrice = 100;

    public static int LevelOf(Fellowship fellowship) => 1 + fellowship.Perks.Values.Sum();

    public static GuildProgressionVO Describe(Turn turn, Fellowship fellowship) => new()
    {
        guildXP = fellowship.Experience,
        guildLevel = LevelOf(fellowship),
        resetPrice = PriceOfReset(turn),
        perks =
        [
            .. from perk in Perk.All
               where perk.Amounts.Length > 0
               let level = fellowship.Perks.GetValueOrDefault(perk.Id)
               select new PerkVO
               {
                   perkId = perk.Id,
                   level = level,
                   upgradePrice = perk.PriceAfter(level),
                   rewardAmount = perk.AmountAt(level),
                   rewardAmountNextLevel = perk.AmountAt(level + 1),
               },
        ],
    };

    public static void Upgrade(Turn turn, Fellowship fellowship, string id, int expectedLevel)
    {
        if (Array.Find(Perk.All, perk => perk.Id == id) is not { Amounts.Length: > 0 } chosen)
            throw new RefusalException("Unknown perk", "Your fellowship cannot have this perk yet.");
        var level = fellowship.Perks.GetValueOrDefault(id);
        if (expectedLevel != level + 1 || level >= chosen.Amounts.Length)
            throw new RefusalException("Already upgraded", "Somebody was faster, or there is no higher level.");
        var price = chosen.PriceAfter(level);
        if (fellowship.Experience < price)
            throw new RefusalException("Not enough experience", "Your fellowship has to gather more experience first.");
        Membership.CatchUpMembers(turn, fellowship);
        fellowship.Experience -= price;
        fellowship.Perks[id] = level + 1;
    }

    public static void Reset(Turn turn, Fellowship fellowship)
    {
        if (fellowship.Perks.Count == 0)
            throw new RefusalException("Nothing to reset", "Your fellowship has no perks yet.");
        Treasury.Pay(turn.City, Resources.Premium, PriceOfReset(turn));
        Membership.CatchUpMembers(turn, fellowship);
        foreach (var (id, level) in fellowship.Perks)
        {
            var perk = Array.Find(Perk.All, each => each.Id == id)!;
            fellowship.Experience += Enumerable.Range(0, level).Sum(perk.PriceAfter);
        }

        fellowship.Perks.Clear();
    }

    private static int PriceOfReset(Turn turn) => DateTimeOffset.FromUnixTimeSeconds(turn.Now).Day == 1 ? 0 : ResetPrice;
}
