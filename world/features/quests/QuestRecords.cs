namespace Tessary.World.Features;

/// <summary>Describes quests to the client.</summary>
internal static class QuestRecords
{
    // This flag lets the player decline a quest.
    private const int Abortable = 1 << 2;

    private const string AfterDeclining = "You have just declined a quest. Give me a little time, and mine will be ready!";

    /// <summary>
    /// The player's quests. Until the tutorial is done, the only quest is that of the tutorial. It makes the client start the
    /// tutorial.
    /// </summary>
    public static List<QuestVO> Of(Turn turn)
    {
        var city = turn.City;
        if (city.IsTutorialPending)
            return [Tutorial(city)];

        // Puts finished quests of the story first, because the client guides the player to the first story quest in the list.
        var quests = city.Quests.OrderBy(quest => quest.Kind is not Story ? 2 : Quests.IsDone(turn, quest) ? 0 : 1)
            .Select(quest => Describe(turn, quest));
        return GreatGoal.Of(city) is { } goal ? [.. quests, Describe(city, goal)] : [.. quests];
    }

    public static int ProgressOf(Turn turn, QuestUnderway quest) =>
        quest.Counts.Index().Sum(count => Quests.ProgressOf(turn, quest, count.Index));

    private static QuestVO Describe(Turn turn, QuestUnderway quest)
    {
        var city = turn.City;
        var kind = quest.Kind;
        var plan = quest.Plan;
        var rewards = Records(kind.RewardsOf(quest), city);
        if (plan.Secret is { } secret)
        {
            rewards.Add(secret.Record<QuestRewardVO>(city));
            rewards[^1].hidden = true;
        }

        return new QuestVO
        {
            id = quest.Id,
            type = kind.Type,
            subType = kind.SubTypeOf(turn),
            slot = kind is SeasonQuests ? city.Quests.IndexOf(quest) : 0,
            state = Quests.IsDone(turn, quest) ? "accomplished" : "accepted",
            race = city.Race,
            questGiverId = QuestGivers.IdOf(plan.Giver, city.People),
            title = plan.Title,
            headline = kind.HeadlineOf(plan),
            description = kind.CanBeDeclined && quest.OpensAt > turn.Now ? AfterDeclining : plan.Text,
            accomplishedDescription = plan.Thanks ?? QuestGivers.ThanksOf(plan.Giver),
            flags = kind.CanBeDeclined ? Abortable : 0,
            args = kind.MarkOf(plan),
            waitingTime = (int)Math.Max(0, quest.OpensAt - turn.Now),
            isProgressChanged = ProgressOf(turn, quest) != quest.Seen,
            rewards = rewards,
            successConditions =
            [
                .. quest.Goals.Select((goal, index) => new QuestSuccessConditionVO
                {
                    id = index + 1,
                    type = goal.PaidResource is null ? null : "pay_in",
                    typeData = goal switch
                    {
                        { PaidResource: not null } => QuestChests.IdOf(quest, index),
                        { Builds: { } design } => Blueprints.Get(city.People, design).Design.BaseName,
                        _ => null,
                    },
                    iconType = goal.Icon,
                    description = goal.Text(city),
                    hint = goal.Hint(city),
                    currentProgress = Quests.ProgressOf(turn, quest, index),
                    maxProgress = goal.Amount,
                    relation = plan.IsChoice ? "or" : null,
                }),
            ],
        };
    }

    private static QuestVO Describe(City city, GreatGoal goal) => new()
    {
        id = goal.Id,
        type = "milestone",
        state = goal.IsReached(city) ? "accomplished" : "accepted",
        race = city.Race,
        questGiverId = QuestGivers.IdOf("mentor", city.People),
        title = goal.Title,
        headline = "Your great goal",
        description = goal.Text,
        accomplishedDescription = goal.Thanks,
        rewards = Records(goal.Rewards, city),
        successConditions =
        [
            new QuestSuccessConditionVO
            {
                id = 1,
                iconType = "quest_sc_quest",
                description = "Finish quests",
                currentProgress = Math.Min(goal.Quests, city.QuestsFinished),
                maxProgress = goal.Quests,
            },
        ],
    };

    private static QuestVO Tutorial(City city) => new()
    {
        id = 1,
        type = "tutorial",
        state = "accepted",
        race = city.Race,
        questGiverId = QuestGivers.IdOf("mentor", city.People),
        title = "A Place to Begin",
        headline = "Welcome home",
        description = "It is not much yet: a hall, a hut and a few trails. Walk with me, and we shall make a town of it.",
        rewards = [],
        successConditions = [new QuestSuccessConditionVO { id = 1, description = "Follow your mentor", maxProgress = 1 }],
    };

    private static List<QuestRewardVO> Records(IEnumerable<Reward> rewards, City city) =>
        [.. rewards.Select(reward => reward.Record<QuestRewardVO>(city))];
}
