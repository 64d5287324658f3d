/*
 * Builds quest objects from server records, and one special quest that exists only on the client.
 * For server records, it first drops those of unsupported events, then converts the rewards and
 * passes both to the Quest constructor. The milestone quest gets its texts and quest giver here
 * and has a negative id. Missing configuration and rewards that can't be converted are recorded as
 * errors, and the rest of the work goes on.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Quests;

public interface IQuestFactory
{
    /// <summary>Creates quests from the records. Leaves out the quests of events that this client does not support.</summary>
    List<IQuest> ConvertQuestVOs(List<QuestVO>? questVos);

    /// <summary>
    /// Creates a quest whose window lets the player collect the last milestones of an event. Returns null for an unknown event.
    /// </summary>
    IQuest? CreateLastQuestMilestoneQuest(string subType);
}

public sealed class QuestFactory(
    IDefaultRewardVOConverter rewardConverter, ISeasonalEventsModelDataProvider seasonalEvents,
    ICurrencyEventConfigDataProvider eventConfigs, IQuestSpriteResolver sprites) : IQuestFactory
{
    /// <summary>
    /// A null list gives an empty one.
    /// </summary>
    public List<IQuest> ConvertQuestVOs(List<QuestVO>? questVos) =>
        [.. (questVos ?? []).Where(IsSupported).Select(vo => new Quest(vo, ConvertRewards(vo)))];

    public IQuest? CreateLastQuestMilestoneQuest(string subType)
    {
        if (eventConfigs.GetEventConfig(subType) is not { } config)
            return null;
        var giver = config.FakeQuestQuestGiver;
        // A missing quest giver doesn't stop the quest: the default giver steps in and the gap is
        // recorded.
        if (string.IsNullOrEmpty(giver))
        {
            giver = sprites.GetDefaultQuestGiverId();
            ErrorTracking.RecordException(
                "EventConfigIsMissingFakeQuestgiver", $"No fake questgiver defined for {config.Id}");
        }

        // It has no conditions, so IsAccomplished is true although its state is accepted. The
        // reward list is empty, so GetRewards returns nothing for it.
        return new Quest(
            new QuestVO
            {
                id = FakeQuestIds.LAST_QUEST_MILESTONE_QUEST_ID,
                type = QuestTypes.FakeLastQuestMilestoneQuest,
                subType = subType,
                questGiverId = giver,
                state = QuestStates.ACCEPTED,
                title = this._("QuestMilestone|Quest Milestones"),
                headline = this._("QuestMilestone|Congratulations!"),
                description = this._("QuestMilestones|You reached the last milestone. Pick up your rewards below!"),
            },
            []);
    }

    /// <summary>
    /// A subtype that matches no known event passes, which keeps ordinary quests. If several events
    /// match, only the first one's type decides.
    /// </summary>
    private bool IsSupported(QuestVO vo) =>
        seasonalEvents.GetSeasonalEventsForSubType(vo.subType) is not [var first, ..] || seasonalEvents.IsSupported(first.Type);

    /// <summary>
    /// Null and hidden rewards are skipped silently, failed conversions are recorded and skipped.
    /// Three rewards, one hidden and one that fails, leave a quest with one reward.
    /// </summary>
    private List<IReward> ConvertRewards(QuestVO quest)
    {
        var rewards = new List<IReward>();
        foreach (var vo in quest.rewards ?? [])
        {
            if (vo is null or { hidden: true })
                continue;
            if (rewardConverter.Convert(vo) is { } reward)
            {
                rewards.Add(reward);
                continue;
            }

            ErrorTracking.RecordException(
                "RewardVOConversionFailed", $"Could not convert RewardVO id {vo.id} questId {vo.quest_id} to IReward");
        }

        return rewards;
    }
}
