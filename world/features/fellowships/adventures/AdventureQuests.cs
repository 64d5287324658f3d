namespace Tessary.World.Features;

/// <summary>
/// The quests that bring the items for an adventure's chests. Each quest begins anew as soon as the player collects its reward.
/// So no quest asks for buildings: players could build and sell the same one over and over.
/// </summary>
[SavedAs("AdventureQuests")]
internal sealed class AdventureQuests : QuestKind
{
    /// <summary>
    /// How many times a quest can be done before the player collects its rewards. The client cannot show a higher count.
    /// </summary>
    private const int MostTimes = 99;

    public static readonly QuestPlan[] All =
    [
        Of(1, "trader", "Packed Lunches", "Nobody climbs a mountain on an empty stomach. Ask around in the houses.",
            Goal.Harvest(Role.Residence, 8), AdventurePlace.Satchels, 2),
        Of(2, "worker", "Good Straps", "A satchel is only as good as its straps, and the workshops have the best.",
            Goal.Harvest(Role.Workshop, 4), AdventurePlace.Satchels, 2),
        Of(
            3, "trader", "Barter on the Way", "Whoever trades with strangers comes home with a fuller bag.", Goal.Trade(20),
            AdventurePlace.Satchels, 3),
        Of(
            4, "worker", "Oil and Wicks",
            "It gets dark early down by the lake. Keep the workshops going, and we shall have light.",
            Goal.Fetch(Role.Workshop, 4), AdventurePlace.Lanterns, 2),
        Of(5, "mentor", "Reading by Night", "A map is best read twice, and the second time with a lantern.",
            Goal.Spend(Resources.Knowledge, 5), AdventurePlace.Lanterns, 2),
        Of(
            6, "witch", "A Light That Stays", "My lanterns burn without oil. They do hum a little.", Goal.Fetch(Role.Academy, 1),
            AdventurePlace.Lanterns, 3),
        Of(
            7, "general", "Call to Muster", "Three blasts mean bears. Somebody has to practice that.",
            Goal.Fetch(Role.Barracks, 10), AdventurePlace.Horns, 2),
        Of(
            8, "general", "Clear the Trail", "There is somebody in the way. There always is.", Goal.Win(1), AdventurePlace.Horns,
            3),
        Of(9, "bard", "An Echo in the Hills", "Every manufactory has a horn for the end of the day. They can spare an old one.",
            Goal.Harvest(Role.Manufactory, 3), AdventurePlace.Horns, 2),
        Of(10, "mentor", "Something for the Purse", "Ferrymen, toll keepers and trolls: they all want coins.",
            Goal.Gather(Resources.Money, 3000), AdventurePlace.Badges, 1),
        Of(
            11, "worker", "Provisions", "Rope, nails, blankets, and more rope.", Goal.Gather(Resources.Supplies, 300),
            AdventurePlace.Badges, 1),
        Of(
            12, "bard", "Good Neighbors", "Who helps at home will help on the road. That deserves a badge.", Goal.Help(3),
            AdventurePlace.Badges, 2),
        Of(
            13, "mentor", "A Proper Send-off", "Finish something here before you set out. You will sleep better.",
            Goal.Craft(1), AdventurePlace.Badges, 2),
    ];

    private static readonly HashSet<int> Overspilling = [1, 2, 4, 7, 10, 11];

    public override QuestPlan[] Plans => All;

    public override string Type => "repeating";

    /// <summary>Gives the player the quests of the running adventure, and removes the quests of an earlier one.</summary>
    public static void Offer(Turn turn)
    {
        var running = Adventures.Running(turn);
        var city = turn.City;
        if (city.AdventureOfQuests != (running?.Id ?? 0))
        {
            city.Quests.RemoveAll(quest => quest.Kind is AdventureQuests);
            city.AdventureOfQuests = running?.Id ?? 0;
        }

        if (running is null || city.Quests.Exists(quest => quest.Kind is AdventureQuests))
            return;
        foreach (var plan in All.Where(plan => plan.IsPossible))
            Quests.Begin<AdventureQuests>(city, plan);
    }

    /// <summary>Whether a quest goes on counting beyond its goal, so that it can be collected several times at once.</summary>
    public static bool IsOverspilling(QuestUnderway quest) =>
        quest.Kind is AdventureQuests && Overspilling.Contains(quest.PlanId);

    public override string SubTypeOf(Turn turn) => Adventures.Type;

    public override string HeadlineOf(QuestPlan plan) => plan.Title;

    public override string? MarkOf(QuestPlan plan) => Overspilling.Contains(plan.Id) ? "overspill" : null;

    public override int MostOf(QuestPlan plan, Goal goal) =>
        Overspilling.Contains(plan.Id) ? MostTimes * goal.Amount : goal.Amount;

    public override List<Reward> RewardsOf(QuestUnderway quest) => [.. quest.Plan.Extra];

    /// <summary>
    /// Gives the rewards for each time that the quest was done, and begins it anew with the progress that is left over.
    /// </summary>
    public override List<Reward> Finish(Turn turn, QuestUnderway quest)
    {
        var plan = quest.Plan;
        var amount = quest.Goals[0].Amount;
        var times = Math.Max(1, quest.Counts[0] / amount);
        var again = Quests.Begin<AdventureQuests>(turn.City, plan);
        again.Id = quest.Id;
        again.Counts[0] = Math.Max(0, quest.Counts[0] - times * amount);
        return [.. plan.Extra.Select(reward => reward with { Amount = times * reward.Amount })];
    }

    private static QuestPlan Of(int id, string giver, string title, string text, Goal goal, string item, int amount) =>
        new(id, 1, giver, title) { Text = text, Goals = [goal], Extra = [Reward.Of(item, amount)] };
}
