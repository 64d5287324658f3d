namespace Tessary.World.Features;

/// <summary>Gives players their next quests, and counts the progress. Errands are small quests outside the story.</summary>
internal static class Quests
{
    /// <summary>How many seconds the player waits for another errand after declining one.</summary>
    public const int PauseAfterDeclining = 900;

    private const int StoryAtOnce = 2, ErrandsAtOnce = 2, QuestsBeforeErrands = 2;

    /// <summary>
    /// The ids of quests are above this number. Lower ids belong to the <see cref="GreatGoal"/>s, which the client knows by id.
    /// </summary>
    private const int FirstId = 100_000;

    /// <summary>Gives the player new quests in place of finished ones.</summary>
    public static void Offer(Turn turn)
    {
        var city = turn.City;
        if (city.IsTutorialPending)
            return;
        city.Quests.RemoveAll(quest => !quest.IsKnown);
        foreach (var quest in city.Quests)
            FollowPlan(quest);
        while (city.Quests.Count(quest => quest.Kind is Story) < StoryAtOnce
            && Story.All.FirstOrDefault(plan => IsNext(city, plan)) is { } next)
            Begin<Story>(city, next).Chapter = next.Chapter;
        var getsErrands = city.QuestsFinished >= QuestsBeforeErrands || city.FirstChapter > 1;
        while (getsErrands && city.Quests.Count(quest => quest.Kind is Errands) < ErrandsAtOnce)
            BeginErrand(turn);
    }

    public static void Count(City city, Deed deed)
    {
        // Skips quests that no longer exist in this version of the game. `Offer` removes them, but may not have been called yet.
        foreach (var quest in city.Quests.Where(quest => quest.IsKnown && quest.OpensAt <= city.Now))
        {
            FollowPlan(quest);
            foreach (var (index, goal) in quest.Goals.Index())
            {
                // Calling off an order takes its progress back. But a goal that was reached stays reached.
                var progress = goal.Count(deed);
                if (progress > 0 || quest.Counts[index] < goal.Amount)
                    quest.Counts[index] =
                        Math.Clamp(quest.Counts[index] + progress, 0, quest.Kind.MostOf(quest.Plan, goal));
            }
        }
    }

    public static QuestUnderway Get(City city, int id) => city.Quests.Find(quest => quest.Id == id)
        ?? throw new RefusalException("No such quest", "Your people do not know that quest any more.");

    public static QuestUnderway Begin<TKind>(City city, QuestPlan plan)
        where TKind : QuestKind
    {
        city.Quests.Add(new QuestUnderway
        {
            Id = FirstId + ++city.QuestsBegun,
            Of = SavedAsAttribute.NameOf(typeof(TKind)),
            PlanId = plan.Id,
            Chapter = Research.ChapterOf(city),
            Counts = [.. plan.Goals.Select(_ => 0)],
        });
        return city.Quests[^1];
    }

    public static int ProgressOf(Turn turn, QuestUnderway quest, int index)
    {
        var goal = quest.Goals[index];
        return Math.Min(quest.Kind.MostOf(quest.Plan, goal), goal.CurrentProgress?.Invoke(turn) ?? quest.Counts[index]);
    }

    public static bool IsDone(Turn turn, QuestUnderway quest)
    {
        var goals = quest.Goals;
        var reached = goals.Index().Count(goal => ProgressOf(turn, quest, goal.Index) >= goal.Item.Amount);
        return reached >= (quest.Plan.IsChoice ? 1 : goals.Length);
    }

    /// <summary>The rewards of errands and of the story's quests. Coins and supplies grow with the quest's chapter.</summary>
    public static List<Reward> WagesFor(QuestUnderway quest)
    {
        var size = quest.Chapter * (quest.Chapter + 1);
        return Reward.AddUp(
            [Reward.Of(Resources.Money, 400 * size), Reward.Of(Resources.Supplies, 40 * size), .. quest.Plan.Extra]);
    }

    public static List<QuestRewardVO> Finish(Turn turn, QuestUnderway quest)
    {
        var city = turn.City;
        if (quest.OpensAt > city.Now || !IsDone(turn, quest))
            throw NotFinished();
        city.Quests.Remove(quest);
        var rewards = quest.Kind.Finish(turn, quest);
        if (quest.Plan.Secret is { } secret)
            turn.Give(secret);
        return turn.GiveWhatFits<QuestRewardVO>(rewards);
    }

    /// <summary>
    /// Replaces an errand by the next one, which opens after a pause. Without the pause, players could go through the errands
    /// until there is one that is already as good as done.
    /// </summary>
    public static void Decline(Turn turn, QuestUnderway quest)
    {
        if (!quest.Kind.CanBeDeclined)
            throw new RefusalException("Not yours to decline", "A quest of the story cannot be declined.");
        if (quest.OpensAt > turn.Now)
            throw new RefusalException("Not open yet", "This quest opens a little later.");
        turn.City.Quests.Remove(quest);
        QuestChests.Refund(turn.City, quest);
        BeginErrand(turn).OpensAt = turn.Now + PauseAfterDeclining;
    }

    public static RefusalException NotFinished() => new("Not finished", "This quest still asks for something.");

    private static QuestUnderway BeginErrand(Turn turn)
    {
        var city = turn.City;
        var errands = Errands.All.Where(plan => plan.IsPossible && plan.Chapter <= Research.ChapterOf(city)).ToList();
        QuestPlan next;
        do
            next = errands[++city.LastErrand % errands.Count];
        while (!Array.TrueForAll(next.Goals, goal => goal.IsWithinReach(turn)));
        return Begin<Errands>(city, next);
    }

    /// <summary>
    /// Makes sure that there is one counter for each goal. An update of the game may have changed the number of goals.
    /// </summary>
    private static void FollowPlan(QuestUnderway quest)
    {
        var goals = quest.Goals.Length;
        if (quest.Counts.Count != goals)
            quest.Counts = [.. quest.Counts.Concat(new int[goals]).Take(goals)];
    }

    private static bool IsNext(City city, QuestPlan plan) =>
        plan.IsPossible && plan.Chapter >= city.FirstChapter && !city.StoryTold.Contains(plan.Id)
        && !city.Quests.Exists(quest => quest.Kind is Story && quest.PlanId == plan.Id);
}
