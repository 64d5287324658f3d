using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>Tells how the quests of a section have changed since their cards were last animated.</summary>
public sealed class SeasonPassQuestCardAnimatorState
{
    private int lastCollectedQuestId;

    public IReadOnlyList<int> CurrentQuestIds { get; private set; } = [];

    /// <summary>
    /// The id of the quest that each card slot showed before the last update. -1 stands for a slot without a quest.
    /// </summary>
    public IReadOnlyList<int> PreviousQuestIds { get; private set; } = [];

    public IReadOnlyList<IQuest> Quests { get; private set; } = [];

    /// <summary>The id of the new quest, or -1 if there is none. If there are several new quests, the first one.</summary>
    public int NewQuestId { get; private set; }

    /// <summary>The id of the removed quest, or -1 if there is none. If several quests were removed, the first one.</summary>
    public int RemovedQuestId { get; private set; }

    public IQuest? AddedQuest { get; private set; }

    public bool ShouldAnimate { get; private set; }

    public void UpdateState(IReadOnlyList<IQuest> quests, IReadOnlyList<int> previousQuestIds)
    {
        PreviousQuestIds = previousQuestIds;
        Quests = quests;
        CurrentQuestIds = [.. quests.Select(quest => quest.Id)];
        var added = CurrentQuestIds.Except(previousQuestIds).FirstOrDefault(-1);
        var removed = previousQuestIds.Except(CurrentQuestIds).FirstOrDefault(id => id >= 0, -1);
        ShouldAnimate |= removed != RemovedQuestId || added != NewQuestId;
        NewQuestId = added;
        RemovedQuestId = removed;
        AddedQuest = quests.FirstOrDefault(quest => quest.Id == added);
    }

    public void OnQuestWasCollected(IQuest quest)
    {
        if (Quests.Any(known => known.Id == quest.Id))
            lastCollectedQuestId = quest.Id;
    }

    /// <summary>Returns the id of the quest that was collected last, and then resets it to -1.</summary>
    public int FlushCollectedQuest()
    {
        var id = lastCollectedQuestId;
        lastCollectedQuestId = -1;
        return id;
    }

    public void CardAnimationStarted() => ShouldAnimate = false;
}
