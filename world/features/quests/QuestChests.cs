namespace Tessary.World.Features;

/// <summary>Lets players pay resources for quests. The client treats each goal that asks for resources as a chest.</summary>
internal static class QuestChests
{
    private const string Prefix = "quest_";

    public static string IdOf(QuestUnderway quest, int goal) => $"{Prefix}{quest.Id}_{goal}";

    public static List<ChestPayInProgressVO> Records(City city) =>
    [
        .. from quest in city.Quests
           from goal in quest.Goals.Index()
           where goal.Item.PaidResource is not null
           let id = IdOf(quest, goal.Index)
           select new ChestPayInProgressVO
           {
               chestId = id,
               currentValue = quest.Counts[goal.Index],
               maxValue = goal.Item.Amount,
               costs = new ChestCostsVO
               {
                   chestId = id,
                   costs = Resources.Record(new Amounts { [goal.Item.PaidResource!] = goal.Item.Amount }),
                   premiumCostPerOne = PriceOfOne(goal.Item),
               },
               rewards = [],
           },
    ];

    /// <param name="diamonds">How many diamonds the player agreed to pay for the missing resources.</param>
    public static void Pay(City city, string chest, int amount, int diamonds = 0)
    {
        var (quest, index) = city.Quests.SelectMany(quest => quest.Counts.Select((_, index) => (quest, index)))
            .FirstOrDefault(
                each => each.quest.Goals[each.index].PaidResource is not null && IdOf(each.quest, each.index) == chest);
        if (quest is null || quest.OpensAt > city.Now)
            throw new RefusalException("No such quest", "Your people do not know that quest any more.");
        var goal = quest.Goals[index];
        if (amount < 1 || amount > goal.Amount - quest.Counts[index])
            throw new RefusalException("That is too much", "This quest does not ask for so much any more.");
        var missing = Math.Max(0, amount - city.Stock[goal.PaidResource!]);
        if (diamonds != missing * PriceOfOne(goal) || (missing > 0 && diamonds == 0))
            throw new RefusalException("Not enough resources", "Your stores do not hold enough for that.");
        Treasury.Pay(city, goal.PaidResource!, amount - missing);
        Treasury.Pay(city, Resources.Premium, diamonds);
        quest.Counts[index] += amount;
    }

    /// <summary>Gives back what the player has paid for a quest that ends unfinished.</summary>
    public static void Refund(City city, QuestUnderway quest)
    {
        foreach (var (index, goal) in quest.Goals.Index())
        {
            if (goal.PaidResource is { } resource)
                Treasury.Receive(city, resource, quest.Counts[index]);
        }
    }

    // The price of one unit in diamonds; 0 for resources such as coins, which are not sold one by one.
    private static int PriceOfOne(Goal goal) =>
        Resources.RatioOf(goal.PaidResource!) < 0.5 ? 0 : Prices.OfMissing(new Amounts { [goal.PaidResource!] = 1 });
}
