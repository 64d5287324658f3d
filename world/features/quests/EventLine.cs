namespace Tessary.World.Features;

/// <summary>The quests of an event, which tell a story. The event's static file must contain <see cref="Components"/>.</summary>
[SavedAs("EventLine")]
internal sealed class EventLine : QuestKind
{
    private const string Currency = "event_currency_1", Line = "event";

    private const int QuestsADay = 2;

    private static readonly (int Quests, Reward Reward)[] Milestones =
    [
        (2, Reward.Of(Resources.Knowledge, 5)), (6, Reward.Kit("tome_trade")), (10, Reward.Of(Resources.Premium, 50)),
        (14, Reward.Kit("tome_beauty")),
    ];

    public static readonly QuestPlan[] All =
    [
        new(1, 1, "herald", "Raise the Flags")
        {
            Text = "There is to be a festival! I have the flags. I need the poles, the rope and somebody who pays for them.",
            Goals = [Goal.Give(Resources.Money, 800)],
        },
        new(2, 1, "bard", "A Stage to Stand On")
        {
            Text = "I can sing on a barrel. I have sung on a barrel. I would rather not sing on a barrel again.",
            Goals = [Goal.Harvest(Role.Workshop, 3)],
        },
        new(3, 1, "worker", "Stalls for Everybody")
        {
            Text = "Thirty stalls by tomorrow, he says, as if stalls grew. Let us keep the workshops going.",
            Goals = [Goal.Fetch(Role.Workshop, 5)],
        },
        new(4, 1, "mentor", "The Program")
        {
            Text = "Somebody has to know what happens when. Lend me some clever heads for an evening.",
            Goals = [Goal.Spend(Resources.Knowledge, 4)],
        },
        new(5, 1, "bard", "Garlands")
        {
            Text = "The square looks like a square. It should look like a party.",
            Goals = [Goal.Beautify(1)],
        },
        new(6, 1, "herald", "The Guests Arrive")
        {
            Text = "They come by the cartload, and every one of them is hungry. Bring out all that we have!",
            Goals = [Goal.Harvest(Role.Residence, 15), Goal.Harvest(Role.Workshop, 5)],
        },
        new(7, 1, "general", "Law and Order")
        {
            Text = "Two hundred guests, one dance floor and a pie contest. I want guards, and I want them rested.",
            Goals = [Goal.Fetch(Role.Barracks, 12), Goal.Harvest(Role.Residence, 25)],
            IsChoice = true,
        },
        new(8, 1, "walter", "The Great Machine")
        {
            Text = "For the finale I have built something. It hums! It may need a few more parts, and so may the roof.",
            Goals = [Goal.Fetch(Role.Workshop, 8)],
        },
        new(9, 1, "worker", "About That Roof")
        {
            Text = "It was a good roof. I do not want to talk about it. Help me finish two works, and we say no more.",
            Goals = [Goal.Build(2)],
        },
        new(10, 1, "mentor", "Speeches")
        {
            Text = "I have prepared a speech of three hours. Everybody has asked me to do some research instead. How thoughtful!",
            Goals = [Goal.Spend(Resources.Knowledge, 8)],
        },
        new(11, 1, "bard", "The Pie Contest")
        {
            Text = "Forty pies, three judges and no winner. They want a second round, and I want a wider belt.",
            Goals = [Goal.Harvest(Role.Workshop, 10)],
        },
        new(12, 1, "general", "Lost and Found")
        {
            Text = "One boot, two wigs and a goat. Somebody has to go from door to door and ask.",
            Goals = [Goal.Harvest(Role.Residence, 30)],
        },
        new(13, 1, "walter", "Fireworks")
        {
            Text = "This time nothing burns that ought not to. I need good powder, clever heads and, to be safe, a pond.",
            Goals = [Goal.Fetch(Role.Workshop, 10)],
        },
        new(14, 1, "herald", "The Last Dance")
        {
            Text = "One more song, one more round, and one more collection for the band. They have earned it.",
            Goals = [Goal.Give(Resources.Money, 8000)],
        },
    ];

    private static readonly (int Quests, string Giver, string Headline, string Text)[] Tale =
    [
        (
            0, "humans_storyteller", "Once, at a Festival",
            "Nobody remembers who held the first one. Everybody remembers who ate the last pie."),
        (
            3, "humans_storyteller", "The Stranger",
            "On the second evening a stranger came, in a crooked hat, with a crate that ticked."),
        (
            7, "humans_storyteller", "The Crate",
            "They say you should never open a crate that ticks. They never say what to do when it knocks."),
        (
            12, "humans_storyteller", "And Then",
            "Inside was a lantern, and inside the lantern was the morning. So they danced until it was out."),
    ];

    public override QuestPlan[] Plans => All;

    public override string Type => Line;

    public static IEnumerable<AbstractStaticDataComponentVO> Components(Occasion occasion) =>
    [
        new QuestMilestoneComponentVO
        {
            id = occasion.SubType,
            types = [Line],
            milestones = [.. Milestones.Select(each => new QuestMilestoneVO
            {
                counter = each.Quests, reward = each.Reward.Record<RewardVO>((People?)null),
            })],
        },
        new KeyDialogComponentVO
        {
            type = occasion.Type,
            subtype = occasion.SubType,
            data = [.. Tale.Select(page => new KeyDialogDataVO
            {
                key = $"{page.Quests}",
                entries = [new KeyDialogEntryVO { questGiverId = page.Giver, headline = page.Headline, description = page.Text }],
            })],
        },
    ];

    /// <summary>Gives the player the next quest of the running event, and ends the quests of an event that is over.</summary>
    public static void Offer(Turn turn)
    {
        var city = turn.City;
        var running = Running(turn);
        if (city.EventProgress.Occasion != (running?.Id ?? 0))
        {
            End(turn);
            city.EventProgress = new EventProgress { Occasion = running?.Id ?? 0 };
        }

        if (running is null)
            return;
        var progress = city.EventProgress;
        var today = running.DayAt(turn.Now);
        if (progress.Finished < All.Length && !city.Quests.Exists(quest => quest.Kind is EventLine))
            Quests.Begin<EventLine>(city, All[progress.Finished]).OpensAt = running.StartOf(progress.Finished / QuestsADay);
        if (progress.Gifts <= today && !city.Quests.Exists(quest => quest.Kind is Gifts))
            Quests.Begin<Gifts>(city, Gifts.Today);
    }

    public override string? SubTypeOf(Turn turn) => Running(turn)?.SubType;

    public override string HeadlineOf(QuestPlan plan) => "The festival";

    public override List<Reward> RewardsOf(QuestUnderway quest) => [Reward.Of(Currency, 55 + 5 * quest.PlanId)];

    public override List<Reward> Finish(Turn turn, QuestUnderway quest)
    {
        var rewards = RewardsOf(quest);
        Treasury.Receive(turn.City, Currency, RoyalPass.BonusOn(turn.City, rewards[0].Amount));
        turn.City.EventProgress.Finished++;
        return rewards;
    }

    public static Occasion? Running(Turn turn) => turn.City.Occasions.Keys.Select(turn.Calendar.Find)
        .FirstOrDefault(occasion => occasion.Kind == Recurring.CurrencyEvent && occasion.End > turn.Now);

    public static QuestMilestoneProgressVO DescribeMilestones(Turn turn)
    {
        var progress = turn.City.EventProgress;
        return new QuestMilestoneProgressVO
        {
            progress = progress.Finished,
            states = Running(turn) is null ? [] : [.. Milestones.Select((milestone, index) =>
                index < progress.Collected ? "collected"
                : milestone.Quests <= progress.Finished ? "collectable"
                : index == 0 || Milestones[index - 1].Quests <= progress.Finished ? "progress"
                : "locked")],
        };
    }

    public static List<RewardVO> CollectMilestone(Turn turn)
    {
        var progress = turn.City.EventProgress;
        if (Running(turn) is null || progress.Collected == Milestones.Length
            || Milestones[progress.Collected].Quests > progress.Finished)
            throw new RefusalException("Not reached yet", "Finish more quests of the event first.");
        return turn.Give(Milestones[progress.Collected++].Reward);
    }

    /// <summary>
    /// Takes the event's quests away, and refunds an unfinished one. Milestones that were reached but not collected are paid
    /// later.
    /// </summary>
    private static void End(Turn turn)
    {
        var city = turn.City;
        var progress = city.EventProgress;
        var finished = progress.Finished
            + city.Quests.Count(quest => quest.Kind is EventLine && Quests.IsDone(turn, quest));
        foreach (var quest in city.Quests.Where(quest => quest.Kind is EventLine && !Quests.IsDone(turn, quest)))
            QuestChests.Refund(city, quest);
        city.Quests.RemoveAll(quest => quest.Kind is EventLine or Gifts);
        var left = Milestones.Skip(progress.Collected).TakeWhile(milestone => milestone.Quests <= finished).ToList();
        if (left.Count > 0)
            turn.Owe(Prize.EventEnd, left.Select(milestone => milestone.Reward));
    }

    /// <summary>A gift of event currency, once for every day on which the player visits the game.</summary>
    [SavedAs("Gifts")]
    public sealed class Gifts : QuestKind
    {
        public static readonly QuestPlan Today = new(1, 1, "herald", "A Token a Day")
        {
            Text = "For every day on which you look in.",
            Goals = [],
        };

        public override QuestPlan[] Plans { get; } = [Today];

        public override string Type => "daily_login";

        public override string? SubTypeOf(Turn turn) => Running(turn)?.SubType;

        public override string HeadlineOf(QuestPlan plan) => "The festival";

        public override List<Reward> RewardsOf(QuestUnderway quest) => [Reward.Of(Currency, 25)];

        public override List<Reward> Finish(Turn turn, QuestUnderway quest)
        {
            turn.City.EventProgress.Gifts = Running(turn)!.DayAt(turn.Now) + 1;
            return RewardsOf(quest);
        }
    }
}
