/*
 * Turns a milestone component from the static data into a group and adds it to the milestone
 * model.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Quests.Milestones;

public sealed class QuestMilestoneStaticDataHandler(IQuestMilestoneGroupFactory factory, IQuestMilestoneSetter model)
    : StaticDataHandler<QuestMilestoneComponentVO>
{
    protected override void Handle(QuestMilestoneComponentVO component)
    {
        // A null from the factory means no group, so nothing is added.
        if (factory.CreateFromVo(component) is { } group)
            model.AddQuestMilestoneGroup(group);
    }
}
