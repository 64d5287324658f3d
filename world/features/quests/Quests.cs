namespace Tessary.World.Features;

/// <summary>
/// A player always has the next quest of the story and, once at home, two errands. Behind them stands a great goal, for which every
/// finished quest counts.
/// </summary>
internal static class Quests
{
    private const int FirstErrand = 10_000, ErrandsAtOnce = 2, QuestsBeforeErrands = 2;

    /// <summary>Finds the quest's plan among the errands, which come round again under other ids.</summary>
    private const int ErrandIds = 100;

    /// <summary>Brings the quests that the player is due.</summary>
    public static void Offer(City city)
    {
        if (city.IsTutorialPending)
            return;
        if (city.Quests.TrueForAll(IsErrand) && Story.All.FirstOrDefault(plan => IsNext(city, plan)) is { } next)
            Begin(city, next.Id, next.Chapter, next);
        var errands = Errands.All.Where(plan => plan.IsPossible && plan.Chapter <= Research.ChapterOf(city)).ToList();
        while (city.QuestsFinished >= QuestsBeforeErrands && city.Quests.Count(IsErrand) < ErrandsAtOnce)
        {
            var errand = errands[++city.LastErrand % errands.Count];
            Begin(city, FirstErrand + ErrandIds * city.LastErrand + errand.Id, Research.ChapterOf(city), errand);
        }
    }

    public static void Count(City city, Deed deed)
    {
        foreach (var quest in city.Quests)
        {
            foreach (var (index, goal) in PlanOf(quest).Goals.Index())
                quest.Counts[index] = Math.Min(goal.Amount, quest.Counts[index] + goal.Count(deed));
        }
    }

    public static QuestUnderway Get(City city, int id) => city.Quests.Find(quest => quest.Id == id)
        ?? throw new RefusalException("No such quest", "Your people do not know that quest any more.");

    public static bool IsErrand(QuestUnderway quest) => quest.Id >= FirstErrand;

    public static QuestPlan PlanOf(QuestUnderway quest) => IsErrand(quest)
        ? Errands.All.First(plan => plan.Id == quest.Id % ErrandIds)
        : Story.All.First(plan => plan.Id == quest.Id);

    public static int ProgressOf(Turn turn, QuestUnderway quest, int goal) => PlanOf(quest).Goals[goal] is { Standing: { } standing } it
        ? Math.Min(it.Amount, standing(turn))
        : quest.Counts[goal];

    public static bool IsDone(Turn turn, QuestUnderway quest)
    {
        var plan = PlanOf(quest);
        var reached = plan.Goals.Index().Count(goal => ProgressOf(turn, quest, goal.Index) == goal.Item.Amount);
        return reached >= (plan.IsChoice ? 1 : plan.Goals.Length);
    }

    public static List<Reward> RewardsOf(QuestUnderway quest)
    {
        var size = quest.Chapter * (quest.Chapter + 1);
        return [Reward.Of(Resources.Money, 400 * size), Reward.Of(Resources.Supplies, 40 * size), .. PlanOf(quest).Extra];
    }

    public static List<QuestRewardVO> Finish(Turn turn, QuestUnderway quest)
    {
        var (city, plan) = (turn.City, PlanOf(quest));
        if (!IsDone(turn, quest))
            throw NotFinished();
        city.Quests.Remove(quest);
        if (!IsErrand(quest))
            city.StoryTold.Add(quest.Id);
        city.QuestsFinished++;
        if (plan.Secret is { } secret)
            turn.Give(secret);
        return turn.Give<QuestRewardVO>(RewardsOf(quest));
    }

    public static void Decline(City city, QuestUnderway quest)
    {
        if (!IsErrand(quest))
            throw new RefusalException("Not yours to decline", "A quest of the story cannot be declined.");
        city.Quests.Remove(quest);
    }

    public static RefusalException NotFinished() => new("Not finished", "This quest still asks for something.");

    private static bool IsNext(City city, QuestPlan plan) =>
        plan.IsPossible && plan.Chapter >= city.FirstChapter && !city.StoryTold.Contains(plan.Id);

    private static void Begin(City city, int id, int chapter, QuestPlan plan) =>
        city.Quests.Add(new QuestUnderway { Id = id, Chapter = chapter, Counts = [.. plan.Goals.Select(_ => 0)] });
}
