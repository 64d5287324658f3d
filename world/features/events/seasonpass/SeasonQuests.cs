namespace Tessary.World.Features;

/// <summary>The quests of a season: four each day and ten each week. Only four of the weekly quests are open at a time.</summary>
internal abstract class SeasonQuests : QuestKind
{
    public const int Daily = 4, WeeklyAtOnce = 4, Weekly = 10, Exchanges = 3;

    public const string Keys = "season_daily_keys", Experience = "season_xp", Charges = "season_quest_reroll_charge";

    private const int DailyExperience = 75, WeeklyExperience = 150;

    private static readonly QuestPlan[] OfDays =
    [
        Of(1, 1, Goal.Harvest(Role.Residence, 10)),
        Of(2, 1, Goal.Harvest(Role.Workshop, 5)),
        Of(3, 1, Goal.Fetch(Role.Workshop, 5)),
        Of(4, 1, Goal.Spend(Resources.Knowledge, 5)),
        Of(5, 1, Goal.Fetch(Role.Barracks, 10)),
        Of(6, 1, Goal.Build(1)),
        Of(7, 1, Goal.Gather(Resources.Supplies, 200)),
        Of(8, 1, Goal.Gather(Resources.Money, 2000)),
        Of(9, 2, Goal.Harvest(Role.Manufactory, 3)),
        Of(10, 2, Goal.Help(3)),
        Of(11, 2, Goal.Win(1)),
        Of(12, 3, Goal.Trade(20)),
        Of(13, 3, Goal.Fetch(Role.Academy, 1)),
        Of(14, 4, Goal.Joust(1)),
    ];

    private static readonly QuestPlan[] OfWeeks =
    [
        Of(31, 1, Goal.Harvest(Role.Residence, 60)),
        Of(32, 1, Goal.Harvest(Role.Workshop, 30)),
        Of(33, 1, Goal.Fetch(Role.Workshop, 25)),
        Of(34, 1, Goal.Spend(Resources.Knowledge, 30)),
        Of(35, 1, Goal.Learn(1)),
        Of(36, 1, Goal.Fetch(Role.Barracks, 60)),
        Of(37, 1, Goal.Build(4)),
        Of(38, 1, Goal.Beautify(2)),
        Of(39, 1, Goal.Gather(Resources.Supplies, 1500)),
        Of(40, 1, Goal.Gather(Resources.Money, 15_000)),
        Of(41, 2, Goal.Harvest(Role.Manufactory, 20)),
        Of(42, 2, Goal.Help(12)),
        Of(43, 2, Goal.Win(5)),
        Of(44, 3, Goal.Trade(120)),
        Of(45, 3, Goal.Fetch(Role.Academy, 4)),
        Of(46, 3, Goal.Craft(1)),
        Of(47, 4, Goal.Joust(8)),
        Of(48, 4, Goal.Harvest(Role.Residence, 90)),
    ];

    public static void DealDaily(Turn turn)
    {
        var city = turn.City;
        city.Quests.RemoveAll(quest => quest.Kind is DailyQuests);
        foreach (var plan in Draw(turn, OfDays).Take(Daily))
            Quests.Begin<DailyQuests>(city, plan);
    }

    public static void DealWeekly(Turn turn)
    {
        var city = turn.City;
        city.Quests.RemoveAll(quest => quest.Kind is WeeklyQuests);
        var plans = Draw(turn, OfWeeks).ToList();
        city.SeasonPlay.Queue = [.. Enumerable.Range(0, Weekly).Select(turn => plans[turn % plans.Count].Id)];
        FillRow(turn);
    }

    /// <summary>
    /// Opens the next quests of the week. Draws others in place of those that this version of the game no longer has, that the
    /// player cannot finish any more, or that an exchange has opened already.
    /// </summary>
    public static void FillRow(Turn turn)
    {
        var city = turn.City;
        var play = city.SeasonPlay;
        while (city.Quests.Count(quest => quest.Kind is WeeklyQuests) < Math.Min(WeeklyAtOnce, Weekly - play.WeeklyCollected))
        {
            var next = Array.Find(
                OfWeeks,
                plan => plan.Id == play.Queue.FirstOrDefault() && plan.Goals[0].IsWithinReach(turn) && !IsOpen(city, plan));
            play.Queue = [.. play.Queue.Skip(1)];
            Quests.Begin<WeeklyQuests>(city, next ?? DrawOther(turn));
        }
    }

    /// <summary>Replaces a weekly quest by another.</summary>
    public static void Exchange(Turn turn, int id)
    {
        var city = turn.City;
        var quest = Quests.Get(city, id);
        if (quest.Kind is not WeeklyQuests || Quests.IsDone(turn, quest))
            throw new RefusalException("Not exchanged", "Only a weekly quest that is not finished yet can be exchanged.");
        Treasury.Pay(city, Charges, 1);
        var other = Quests.Begin<WeeklyQuests>(city, DrawOther(turn));
        var place = city.Quests.IndexOf(quest);
        city.Quests.Remove(quest);
        city.Quests.Remove(other);
        city.Quests.Insert(place, other);
    }

    public override string? SubTypeOf(Turn turn) => SeasonPass.Running(turn)?.SubType;

    public override string HeadlineOf(QuestPlan plan) => "The season";

    private static QuestPlan Of(int id, int chapter, Goal goal) =>
        new(id, chapter, "herald", "Season quest") { Text = "", Goals = [goal] };

    private static IEnumerable<QuestPlan> Draw(Turn turn, QuestPlan[] plans) => plans
        .Where(plan => plan.IsPossible && plan.Chapter <= Research.ChapterOf(turn.City) && plan.Goals[0].IsWithinReach(turn))
        .OrderBy(_ => turn.Chance.Next());

    // Prefers a quest that does not come later in the week anyway. In the first chapter, there may be none.
    private static QuestPlan DrawOther(Turn turn) => Draw(turn, OfWeeks)
        .OrderBy(plan => turn.City.SeasonPlay.Queue.Contains(plan.Id))
        .First(plan => !IsOpen(turn.City, plan));

    private static bool IsOpen(City city, QuestPlan plan) =>
        city.Quests.Exists(quest => quest.Kind is WeeklyQuests && quest.PlanId == plan.Id);

    [SavedAs("DailyQuests")]
    public sealed class DailyQuests : SeasonQuests
    {
        public override QuestPlan[] Plans => OfDays;

        public override string Type => "season_pass_daily";

        public override List<Reward> RewardsOf(QuestUnderway quest) =>
            [Reward.Of(Experience, DailyExperience), Reward.Of(Keys, 1)];
    }

    [SavedAs("WeeklyQuests")]
    public sealed class WeeklyQuests : SeasonQuests
    {
        public override QuestPlan[] Plans => OfWeeks;

        public override string Type => "season_pass_weekly";

        public override List<Reward> RewardsOf(QuestUnderway quest) => [Reward.Of(Experience, WeeklyExperience)];

        public override List<Reward> Finish(Turn turn, QuestUnderway quest)
        {
            turn.City.SeasonPlay.WeeklyCollected++;
            return RewardsOf(quest);
        }
    }
}
