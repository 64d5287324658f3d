/*
 * Has the factory turn a quest milestone component into a group and adds that group to the model;
 * if the factory returns null, nothing is added.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class QuestMilestoneStaticDataHandler(IQuestMilestoneGroupFactory factory, IQuestMilestoneSetter model)
    : StaticDataHandler<QuestMilestoneComponentVO>
{
    protected override void Handle(QuestMilestoneComponentVO component)
    {
        if (factory.CreateFromVo(component) is { } group)
            model.AddQuestMilestoneGroup(group);
    }
}
