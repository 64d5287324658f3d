namespace Tessary.World.Features;

/// <summary>
/// A player always has the next two quests of the story, so that there is something to do while one of them takes its time, and two
/// errands once at home. Behind them stands a great goal, for which every finished quest counts.
/// </summary>
internal static class Quests
{
    private const int StoryAtOnce = 2, ErrandsAtOnce = 2, QuestsBeforeErrands = 2;

    // Errands and the quests of seasons and events come round again, so they get an id for each time, which ends with that of their plan.
    private const int FirstErrand = 100_000, FirstOfAdventures = 3_000_000, FirstOfSeasons = 5_000_000, FirstOfEvents = 10_000_000, Plans = 100;

    /// <summary>Brings the quests that the player is due.</summary>
    public static void Offer(City city)
    {
        if (city.IsTutorialPending)
            return;
        city.Quests.RemoveAll(quest => Find(quest.Id) is null);
        foreach (var quest in city.Quests)
            FollowPlan(quest);
        while (city.Quests.Count(IsOfStory) < StoryAtOnce && Story.All.FirstOrDefault(plan => IsNext(city, plan)) is { } next)
            Begin(city, next.Id, next).Chapter = next.Chapter;
        var errands = Errands.All.Where(plan => plan.IsPossible && plan.Chapter <= Research.ChapterOf(city)).ToList();
        var isAtHome = city.QuestsFinished >= QuestsBeforeErrands || city.FirstChapter > 1;
        while (isAtHome && city.Quests.Count(IsErrand) < ErrandsAtOnce)
        {
            var errand = errands[++city.LastErrand % errands.Count];
            Begin(city, FirstErrand + Plans * city.LastErrand + errand.Id, errand);
        }
    }

    public static void Count(City city, Deed deed)
    {
        foreach (var quest in city.Quests.Where(quest => quest.OpensAt <= city.Now))
        {
            FollowPlan(quest);
            foreach (var (index, goal) in PlanOf(quest).Goals.Index())
                quest.Counts[index] = Math.Min(AdventureQuests.MostOf(quest, goal), quest.Counts[index] + goal.Count(deed));
        }
    }

    public static QuestUnderway Get(City city, int id) => city.Quests.Find(quest => quest.Id == id)
        ?? throw new RefusalException("No such quest", "Your people do not know that quest any more.");

    public static bool IsOfStory(QuestUnderway quest) => quest.Id < FirstErrand;

    public static bool IsOfEvent(QuestUnderway quest) => quest.Id >= FirstOfEvents;

    public static bool IsOfSeason(QuestUnderway quest) => quest.Id is >= FirstOfSeasons and < FirstOfEvents;

    public static bool IsErrand(QuestUnderway quest) => quest.Id is >= FirstErrand and < FirstOfAdventures;

    public static bool IsOfAdventure(QuestUnderway quest) => quest.Id is >= FirstOfAdventures and < FirstOfSeasons;

    public static int IdInAdventure(Occasion adventure, QuestPlan plan) => FirstOfAdventures + Plans * adventure.Number + plan.Id;

    /// <param name="time">Tells apart the times that the event has the quest.</param>
    public static int IdInEvent(Occasion occasion, QuestPlan plan, int time) =>
        FirstOfEvents + Plans * (1000 * occasion.Id + time) + plan.Id;

    /// <param name="number">Tells it apart from all others that the player was dealt.</param>
    public static int IdInSeason(int number, QuestPlan plan) => FirstOfSeasons + Plans * number + plan.Id;

    public static QuestPlan PlanOf(QuestUnderway quest) => Find(quest.Id)!;

    public static QuestUnderway Begin(City city, int id, QuestPlan plan)
    {
        city.Quests.Add(new QuestUnderway
        {
            Id = id,
            Chapter = Research.ChapterOf(city),
            Counts = [.. plan.Goals.Select(_ => 0)],
        });
        return city.Quests[^1];
    }

    public static int ProgressOf(Turn turn, QuestUnderway quest, int goal) => PlanOf(quest).Goals[goal] is { Standing: { } standing } it
        ? Math.Min(it.Amount, standing(turn))
        : quest.Counts[goal];

    public static bool IsDone(Turn turn, QuestUnderway quest)
    {
        var plan = PlanOf(quest);
        var reached = plan.Goals.Index().Count(goal => ProgressOf(turn, quest, goal.Index) >= goal.Item.Amount);
        return reached >= (plan.IsChoice ? 1 : plan.Goals.Length);
    }

    public static List<Reward> RewardsOf(QuestUnderway quest)
    {
        if (IsOfEvent(quest))
            return EventLine.RewardsOf(quest);
        if (IsOfSeason(quest))
            return SeasonQuests.RewardsOf(quest);
        if (IsOfAdventure(quest))
            return AdventureQuests.RewardsOf(quest);
        var size = quest.Chapter * (quest.Chapter + 1);
        return Reward.AddUp([Reward.Of(Resources.Money, 400 * size), Reward.Of(Resources.Supplies, 40 * size), .. PlanOf(quest).Extra]);
    }

    public static List<QuestRewardVO> Finish(Turn turn, QuestUnderway quest)
    {
        var (city, plan) = (turn.City, PlanOf(quest));
        if (quest.OpensAt > city.Now || !IsDone(turn, quest))
            throw NotFinished();
        city.Quests.Remove(quest);
        if (IsOfAdventure(quest))
            return turn.Give<QuestRewardVO>(AdventureQuests.Finish(city, quest));
        if (IsOfEvent(quest))
            EventLine.Finish(turn, quest);
        else if (IsOfSeason(quest))
            SeasonQuests.Finish(city, quest);
        else
            city.QuestsFinished++;
        if (IsOfStory(quest))
            city.StoryTold.Add(quest.Id);
        if (plan.Secret is { } secret)
            turn.Give(secret);
        return turn.GiveWhatFits<QuestRewardVO>(RewardsOf(quest));
    }

    public static void Decline(City city, QuestUnderway quest)
    {
        if (!IsErrand(quest))
            throw new RefusalException("Not yours to decline", "A quest of the story cannot be declined.");
        city.Quests.Remove(quest);
    }

    public static RefusalException NotFinished() => new("Not finished", "This quest still asks for something.");

    /// <summary>The plan may have been written anew since the quest began.</summary>
    private static void FollowPlan(QuestUnderway quest)
    {
        var goals = PlanOf(quest).Goals.Length;
        if (quest.Counts.Count != goals)
            quest.Counts = [.. quest.Counts.Concat(new int[goals]).Take(goals)];
    }

    private static bool IsNext(City city, QuestPlan plan) =>
        plan.IsPossible && plan.Chapter >= city.FirstChapter && !city.StoryTold.Contains(plan.Id)
        && !city.Quests.Exists(quest => quest.Id == plan.Id);

    private static QuestPlan? Find(int id) => id < FirstErrand
        ? Array.Find(Story.All, plan => plan.Id == id)
        : Array.Find(
            id < FirstOfAdventures ? Errands.All : id < FirstOfSeasons ? AdventureQuests.All : id < FirstOfEvents ? SeasonQuests.All : EventLine.All, plan => plan.Id == id % Plans);
}
