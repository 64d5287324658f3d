namespace Tessary.World.Features;

/// <summary>A long-term goal: to finish a certain number of quests. The client knows these goals by their ids.</summary>
internal sealed record GreatGoal(int Id, int Quests, string Title, string Text, string Thanks, params Reward[] Rewards)
{
    private static readonly GreatGoal[] All =
    [
        new(
            45010, 12, "A Town Worth the Name",
            "Someday they will name a street after you. Let us first build one that is worth it.",
            "There! Nobody says village any more.",
            Reward.Of(Resources.Premium, 100), Reward.Kit("tome_beauty")),
        new(
            45011, 18, "A City of Legend",
            "People have begun to exaggerate about this place. Let us make sure they need not.",
            "I have run out of tall tales. Yours are all true.",
            Reward.Of(Resources.Premium, 300), Reward.Kit("tome_trade", 3), Reward.Building("Culture4")),
    ];

    public static int Count => All.Length;

    /// <summary>The city's next goal. Null during the tutorial, and when all goals are reached.</summary>
    public static GreatGoal? Of(City city) => city.IsTutorialPending ? null : All.ElementAtOrDefault(city.GreatGoalsReached);

    public bool IsReached(City city) => city.QuestsFinished >= Quests;

    public List<QuestRewardVO> Finish(Turn turn)
    {
        if (!IsReached(turn.City))
            throw Features.Quests.NotFinished();
        turn.City.GreatGoalsReached++;
        return turn.Give<QuestRewardVO>(Rewards);
    }
}
