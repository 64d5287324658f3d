using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>
/// Requests all events from the server when a milestone quest is removed, because finishing the quest may start events.
/// </summary>
public sealed class MilestoneController(
    IMilestoneDataProvider milestones, QuestsRemovedSignal questsRemoved, MilestoneQuestRemovedSignal.Trigger milestoneRemoved,
    UpdateAllSeasonalEventsCommand updateEvents) : QuorController
{
    protected override void SubscribeToBus() => Subscribe(questsRemoved, OnQuestModelRemoved);

    private void OnQuestModelRemoved(List<IQuest> removed)
    {
        if (!milestones.ContainsMilestoneQuest(removed))
            return;
        updateEvents.Execute();
        milestoneRemoved.Fire();
    }
}
