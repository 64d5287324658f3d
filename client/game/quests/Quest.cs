/*
 * Wraps one server record as a quest that the rest of the client can query. The constructor does
 * the one-time work: it splits the arguments, turns the waiting time into a point in time and
 * sorts the conditions into groups. Simple properties read straight from the record, while
 * progress, accomplishment and counts are worked out from the conditions on each read. Only the
 * opened, changed and new marks can be set from outside.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests;

public static class QuestStates
{
    public const string
        ACCEPTED = "accepted",
        REJECTED = "rejected",
        ACCOMPLISHED = "accomplished",
        ABORTED = "aborted",
        COLLECT_REWARD = "collectReward",
        CLOSED = "closed",
        WAITING = "waitingForEpisode";
}

/// <summary>The types of quests that the client treats differently. The server has more types.</summary>
public static class QuestTypes
{
    public const string
        Repeating = "repeating",
        TUTORIAL = "tutorial",
        Story = "story",
        NORMAL = "normal",
        DailyLogin = "daily_login",
        VIDEO_AD = "video_ad",
        FakeLastQuestMilestoneQuest = "fake_last_quest_milestone_quest";
}

public sealed class Quest : IQuest
{
    private const string QUEST_HIGHLIGHT_ARGUMENT = "highlight", NO_RESHOW_INFO_SCREEN_ARG = "no-reshow-info-screen",
        SHOW_INFO_SCREEN_ARG = "show-info-screen", Overspill = "overspill", NoRelation = "none";

    /// <summary>
    /// The two flags are bit positions, not masks: 2 tests the value 4 and 3 tests the value 8.
    /// </summary>
    private const int FLAG_ABORTABLE = 2, FLAG_COLLECTIVE_QUEST = 3, MaxShownCount = 99;

    private readonly QuestVO vo;
    private readonly string[] args;
    private readonly IReadOnlyList<IReward> rewards;

    public Quest(QuestVO vo, IReadOnlyList<IReward> rewards)
    {
        this.vo = vo;
        this.rewards = rewards;
        // Spaces go before the split, so "highlight, overspill" gives two clean entries. Later
        // lookups are exact and case-sensitive, and missing arguments give an empty array, so they
        // need no null check.
        args = string.IsNullOrEmpty(vo.args) ? [] : vo.args.Replace(" ", "").Split(',');
        // The record holds seconds counted from now. Building a quest again from the same record
        // later would move the unlock time forward.
        WaitingTimeOver = GameClock.UtcNow.AddSeconds(vo.waitingTime);
        HasProgressChangeSinceLastSeen = vo.isProgressChanged;

        // Keeps groups in the order in which they first appear, because the display order and
        // CompletedCount depend on it. Relations "", "a", "none" give the group "none" with the
        // first and third condition, then "a" with the second.
        var groups = new OrderedDictionary<string, List<IQuestProgress>>();
        foreach (var condition in vo.successConditions ?? [])
        {
            var relation = string.IsNullOrEmpty(condition.relation) ? NoRelation : condition.relation;
            if (!groups.TryGetValue(relation, out var group))
                groups.Add(relation, group = []);
            group.Add(new QuestProgress(condition));
        }

        ConditionGroups = groups;
    }

    public int Id => vo.id;

    public string? Title => vo.title;

    public string? Headline => vo.headline;

    public string? Description => vo.description;

    public string? AccomplishedHeadline => vo.accomplishedHeadline;

    public string? AccomplishedText => vo.accomplishedDescription;

    public string? QuestGiverId => vo.questGiverId;

    public string? State => vo.state;

    public string? Type => vo.type;

    public string? SubType => vo.subType;

    public bool WasQuestPopupOpened { get; set; }

    public bool HasProgressChangeSinceLastSeen { get; set; }

    public bool HasProgress => Requirements.Any(condition => condition.CurrentProgress > 0);

    public bool IsNew { get; set; }

    public int Slot => vo.slot;

    public bool IsFakeQuest => FakeQuestIds.IsFakeQuestId(Id);

    public DateTime WaitingTimeOver { get; }

    public IReadOnlyDictionary<string, List<IQuestProgress>> ConditionGroups { get; }

    public bool HasPayCondition => Requirements.Any(condition => condition.HasPayCondition);

    public bool HasHighlight => args.Contains(QUEST_HIGHLIGHT_ARGUMENT);

    public bool IsAbortable => HasFlag(FLAG_ABORTABLE);

    public bool IsCollectiveQuest => HasFlag(FLAG_COLLECTIVE_QUEST);

    public bool IsRepeatable => Type == QuestTypes.Repeating;

    public bool IsTutorial => Type == QuestTypes.TUTORIAL;

    public bool IsClosed => State == QuestStates.CLOSED;

    /// <summary>
    /// Without conditions the second test is true, so such a quest counts as accomplished in any
    /// state.
    /// </summary>
    public bool IsAccomplished => State == QuestStates.ACCOMPLISHED
        || Requirements.All(condition => condition.CurrentProgress >= condition.MaxProgress);

    public bool IsAccepted => State == QuestStates.ACCEPTED;

    public bool IsWaitingForUnlock => WaitingTimeOver > GameClock.UtcNow;

    /// <summary>
    /// Either argument extends this to types other than story and normal. Once the window has been
    /// opened, the answer is no for all types.
    /// </summary>
    public bool IsOpenedForFirstTime => !WasQuestPopupOpened
        && (args.Contains(NO_RESHOW_INFO_SCREEN_ARG) || args.Contains(SHOW_INFO_SCREEN_ARG)
            || Type is QuestTypes.Story or QuestTypes.NORMAL);

    public bool IsDailyLoginQuest => Type == QuestTypes.DailyLogin;

    /// <summary>
    /// Whole-number division: progress 7 of 3 counts as 2. A maximum of 0 gives 0 instead of a
    /// division by zero, and a quest without conditions gives null, which CompletedCountText turns
    /// into an empty text.
    /// </summary>
    public int? CompletedCount => Requirements.FirstOrDefault() is { } first
        ? first.MaxProgress == 0 ? 0 : first.CurrentProgress / first.MaxProgress
        : null;

    public string CompletedCountText => CompletedCount?.AsCappedValue(MaxShownCount) ?? "";

    public bool IsOverSpillQuest => args.Contains(Overspill);

    /// <summary>
    /// Runs group by group, so the order can differ from the order in the server's record.
    /// </summary>
    private IEnumerable<IQuestProgress> Requirements => ConditionGroups.Values.SelectMany(group => group);

    public IReadOnlyList<IReward> GetRewards() => rewards;

    public List<IQuestProgress> GetRequirements() => [.. Requirements];

    public IQuestProgress? GetRequirementById(int id) => Requirements.FirstOrDefault(condition => condition.Id == id);

    private bool HasFlag(int bit) => (vo.flags & (1 << bit)) != 0;
}
