/*
 * Turns a server record into a milestone group. Each reward is converted only on first access. The
 * milestones keep the record's order, which must be rising for the progress bar. Without types, no
 * quest counts towards the group.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Quests.Milestones;

public sealed class QuestMilestoneGroupFactory(IDefaultRewardVOConverter converter) : IQuestMilestoneGroupFactory
{
    public IQuestMilestoneGroup? CreateFromVo(QuestMilestoneComponentVO vo) =>
        vo is not { milestones: { } milestones, id.Length: > 0 } ? null : new QuestMilestoneGroup(
            vo.id,
            [.. milestones.Select(milestone => new QuestMilestone(milestone.counter, () => converter.Convert(milestone.reward)))],
            vo.types ?? []);
}
