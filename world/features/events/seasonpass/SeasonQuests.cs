namespace Tessary.World.Features;

/// <summary>The quests of a season: four a day, and each week a row of them with more in the queue.</summary>
internal static class SeasonQuests
{
    public const int Daily = 4, WeeklyAtOnce = 4, Weekly = 10, Exchanges = 3;

    public const string Keys = "season_daily_keys", Experience = "season_xp", Charges = "season_quest_reroll_charge";

    private const int DailyExperience = 75, WeeklyExperience = 150, FirstWeekly = 31, DailyJoust = 14, WeeklyJoust = 47;

    public static readonly QuestPlan[] All =
    [
        Of(1, 1, Goal.Harvest(Role.Residence, 10)),
        Of(2, 1, Goal.Harvest(Role.Workshop, 5)),
        Of(3, 1, Goal.Order(Role.Workshop, 5)),
        Of(4, 1, Goal.Spend(Resources.Knowledge, 5)),
        Of(5, 1, Goal.Order(Role.Barracks, 10)),
        Of(6, 1, Goal.Build(null, 1)),
        Of(7, 1, Goal.Gather(Resources.Supplies, 200)),
        Of(8, 1, Goal.Gather(Resources.Money, 2000)),
        Of(9, 2, Goal.Harvest(Role.Manufactory, 3)),
        Of(10, 2, Goal.Help(3)),
        Of(11, 2, Goal.Win(1)),
        Of(12, 3, Goal.Trade(20)),
        Of(13, 3, Goal.Order(Role.Academy, 1)),
        Of(DailyJoust, 4, Goal.Joust(1)),
        Of(FirstWeekly, 1, Goal.Harvest(Role.Residence, 60)),
        Of(32, 1, Goal.Harvest(Role.Workshop, 30)),
        Of(33, 1, Goal.Order(Role.Workshop, 25)),
        Of(34, 1, Goal.Spend(Resources.Knowledge, 30)),
        Of(35, 1, Goal.Learn(1)),
        Of(36, 1, Goal.Order(Role.Barracks, 60)),
        Of(37, 1, Goal.Build(null, 4)),
        Of(38, 1, Goal.Build(Role.Culture, 2)),
        Of(39, 1, Goal.Gather(Resources.Supplies, 1500)),
        Of(40, 1, Goal.Gather(Resources.Money, 15_000)),
        Of(41, 2, Goal.Harvest(Role.Manufactory, 20)),
        Of(42, 2, Goal.Help(12)),
        Of(43, 2, Goal.Win(5)),
        Of(44, 3, Goal.Trade(120)),
        Of(45, 3, Goal.Order(Role.Academy, 4)),
        Of(46, 3, Goal.Craft(1)),
        Of(WeeklyJoust, 4, Goal.Joust(8)),
        Of(48, 4, Goal.Harvest(Role.Residence, 90)),
    ];

    public static bool IsDaily(QuestUnderway quest) => Quests.IsOfSeason(quest) && Quests.PlanOf(quest).Id < FirstWeekly;

    public static bool IsWeekly(QuestUnderway quest) => Quests.IsOfSeason(quest) && !IsDaily(quest);

    public static string TypeOf(QuestUnderway quest) => IsDaily(quest) ? "season_pass_daily" : "season_pass_weekly";

    public static List<Reward> RewardsOf(QuestUnderway quest) => IsDaily(quest)
        ? [Reward.Of(Experience, DailyExperience), Reward.Of(Keys, 1)]
        : [Reward.Of(Experience, WeeklyExperience)];

    public static void DealDaily(Turn turn)
    {
        var city = turn.City;
        city.Quests.RemoveAll(IsDaily);
        foreach (var plan in Draw(turn, weekly: false).Take(Daily))
            Begin(city, plan, city.Quests.Count);
    }

    public static void DealWeekly(Turn turn)
    {
        var city = turn.City;
        city.Quests.RemoveAll(IsWeekly);
        var plans = Draw(turn, weekly: true).ToList();
        city.SeasonPlay.Queue = [.. Enumerable.Range(0, Weekly).Select(turn => plans[turn % plans.Count].Id)];
        FillRow(city);
    }

    public static void Finish(City city, QuestUnderway quest)
    {
        if (IsDaily(quest))
            return;
        city.SeasonPlay.WeeklyCollected++;
        FillRow(city);
    }

    /// <summary>Puts another quest in its place.</summary>
    public static void Exchange(Turn turn, int id)
    {
        var city = turn.City;
        var quest = Quests.Get(city, id);
        if (!IsWeekly(quest) || Quests.IsDone(turn, quest))
            throw new RefusalException("Not exchanged", "Only a weekly quest that is not finished yet can be exchanged.");
        Treasury.Pay(city, Charges, 1);
        var present = city.Quests.Where(IsWeekly).Select(each => Quests.PlanOf(each).Id).ToList();
        var place = city.Quests.IndexOf(quest);
        city.Quests.Remove(quest);
        Begin(city, Draw(turn, weekly: true).First(plan => !present.Contains(plan.Id)), place);
    }

    private static QuestPlan Of(int id, int chapter, Goal goal) => new(id, chapter, "herald", "Season quest") { Text = "", Goals = [goal] };

    private static IEnumerable<QuestPlan> Draw(Turn turn, bool weekly)
    {
        // Neither without fellows nor in its pause can anyone win in a tournament.
        var canJoust = turn.Player.Fellowship != 0 && turn.Calendar.Running(Recurring.Tournament) is not null;
        return All
            .Where(plan => plan.Id >= FirstWeekly == weekly && plan.IsPossible && plan.Chapter <= Research.ChapterOf(turn.City))
            .Where(plan => canJoust || plan.Id is not (DailyJoust or WeeklyJoust))
            .OrderBy(_ => turn.Chance.Next());
    }

    private static void FillRow(City city)
    {
        var queue = city.SeasonPlay.Queue;
        while (queue.Count > 0 && city.Quests.Count(IsWeekly) < WeeklyAtOnce)
        {
            Begin(city, Array.Find(All, plan => plan.Id == queue[0])!, city.Quests.Count);
            queue.RemoveAt(0);
        }
    }

    private static void Begin(City city, QuestPlan plan, int place)
    {
        var quest = Quests.Begin(city, Quests.IdInSeason(++city.SeasonPlay.QuestsDealt, plan), plan);
        city.Quests.Remove(quest);
        city.Quests.Insert(place, quest);
    }
}
