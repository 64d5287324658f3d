/*
 * Presents an incident record as an IQuest, so that code for quests can handle it. The texts come
 * from the record, while most of the state is fixed: the quest counts as accepted and is never
 * accomplished or closed. Its one requirement is to watch a video. The rewards come from a
 * function that runs at each request, so they are not stored here.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>A character in the city asks the player to watch a video, and gives a reward. This is shown like a quest.</summary>
public sealed class CityIncidentQuest(VideoAdCityIncidentVO vo, IQuestGiver? giver, Func<List<IReward>> getRewards) : IQuest
{
    /// <summary>
    /// Holds one group with one entry. GetRequirements and GetRequirementById depend on this, as
    /// they take the first element without checking that there is one.
    /// </summary>
    private readonly Dictionary<string, List<IQuestProgress>> conditionGroups = new()
    {
        [VideoAdQuestProgress.WatchAVideo] = [new VideoAdQuestProgress()],
    };

    public Race? TargetRace { get; } = Race.RaceForString(vo.race);

    /// <summary>
    /// Every incident has this same id, so it cannot tell two of them apart.
    /// </summary>
    public int Id => -1;

    public string? Title => vo.title;

    public string? Headline => vo.headline;

    public string? Description => vo.description;

    public string? AccomplishedHeadline => vo.accomplishedHeadline;

    public string? AccomplishedText => vo.accomplishedDescription;

    /// <summary>
    /// Empty if the incident has no giver, so callers need no null check.
    /// </summary>
    public string QuestGiverId { get; } = giver?.Id ?? "";

    public string State => QuestStates.ACCEPTED;

    public string Type => QuestTypes.VIDEO_AD;

    public string SubType => "";

    public bool WasQuestPopupOpened { get; set; }

    public bool HasProgressChangeSinceLastSeen { get; set; }

    public bool HasProgress => false;

    public bool IsNew { get; set; } = true;

    public int Slot => -1;

    public bool IsFakeQuest => true;

    /// <summary>
    /// Lies in the past, which agrees with IsWaitingForUnlock being false.
    /// </summary>
    public DateTime WaitingTimeOver => DateTime.MinValue;

    public IReadOnlyDictionary<string, List<IQuestProgress>> ConditionGroups => conditionGroups;

    public bool HasPayCondition => false;

    public bool HasHighlight => false;

    public bool IsAbortable => false;

    public bool IsCollectiveQuest => false;

    public bool IsRepeatable => false;

    public bool IsTutorial => false;

    public bool IsClosed => false;

    public bool IsAccomplished => false;

    public bool IsAccepted => true;

    public bool IsWaitingForUnlock => false;

    public bool IsOpenedForFirstTime => false;

    public bool IsDailyLoginQuest => false;

    public int? CompletedCount => 0;

    public string CompletedCountText => "";

    public bool IsOverSpillQuest => false;

    /// <summary>
    /// Both limits are included: with a minimum of 3 and a maximum of 5, chapters 3 to 5 suit, but
    /// 2 and 6 do not.
    /// </summary>
    public bool SuitsChapter(int chapter) => vo.minChapter <= chapter && chapter <= vo.maxChapter;

    /// <summary>The rewards for the player's current chapter.</summary>
    public IReadOnlyList<IReward> GetRewards() => getRewards();

    /// <summary>
    /// Returns the quest's own list and not a copy, so a caller that changes it changes the quest.
    /// </summary>
    public List<IQuestProgress> GetRequirements() => conditionGroups.Values.First();

    /// <summary>
    /// Ignores the id, because there is only one requirement.
    /// </summary>
    public IQuestProgress GetRequirementById(int id) => GetRequirements()[0];

    /// <summary>The reward window, in which the quest giver thanks the player.</summary>
    public IRewardScreenInfo GenerateRewardScreenInfo(IReadOnlyList<IReward> rewards) => new CityIncidentRewardScreenInfo(
        QuestGiverId, giver?.Name ?? "", AccomplishedHeadline, AccomplishedText ?? "", rewards);
}
