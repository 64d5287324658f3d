using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>What has changed among the quests of a section since its cards were last moved.</summary>
public sealed class SeasonPassQuestCardAnimatorState
{
    private int lastCollectedQuestId;

    public IReadOnlyList<int> CurrentQuestIds { get; private set; } = [];

    /// <summary>Those that the slots held before, with -1 for a slot without a quest.</summary>
    public IReadOnlyList<int> PreviousQuestIds { get; private set; } = [];

    public IReadOnlyList<IQuest> Quests { get; private set; } = [];

    /// <summary>The first of several; -1 if none is new.</summary>
    public int NewQuestId { get; private set; }

    /// <summary>The first of several; -1 if none is gone.</summary>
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

    /// <summary>Gives the quest that was collected last, once.</summary>
    public int FlushCollectedQuest()
    {
        var id = lastCollectedQuestId;
        lastCollectedQuestId = -1;
        return id;
    }

    public void CardAnimationStarted() => ShouldAnimate = false;
}
