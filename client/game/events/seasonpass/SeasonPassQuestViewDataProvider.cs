using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassQuestViewDataProvider
{
    /// <summary>Sorts the given list: first completed quests, then accepted ones, then all others.</summary>
    List<IQuest> GetSortedQuests(List<IQuest> quests);

    /// <summary>
    /// Finds the cards that have to move so that each slot shows its latest quest. The keys are the slots that the cards leave,
    /// the values are the slots to which they move. Among the quest ids, -1 stands for a slot without a quest.
    /// </summary>
    Dictionary<int, int> GetCardMovements(IReadOnlyList<int> latestQuestIds, IReadOnlyList<int> idsAssignedToSlots);
}

public sealed class SeasonPassQuestViewDataProvider : ISeasonPassQuestViewDataProvider
{
    public List<IQuest> GetSortedQuests(List<IQuest> quests)
    {
        quests.Sort((a, b) => (!a.IsAccomplished, !a.IsAccepted, a.Slot).CompareTo((!b.IsAccomplished, !b.IsAccepted, b.Slot)));
        return quests;
    }

    public Dictionary<int, int> GetCardMovements(IReadOnlyList<int> latestQuestIds, IReadOnlyList<int> idsAssignedToSlots)
    {
        var movements = new Dictionary<int, int>();
        for (var target = 0; target < idsAssignedToSlots.Count; target++)
        {
            var wanted = IdAt(target);
            if (idsAssignedToSlots[target] == wanted)
                continue;
            for (var source = 0; source < idsAssignedToSlots.Count; source++)
            {
                // Cards that already lie in the right slot stay. No card moves twice, even if several slots want the id -1.
                if (idsAssignedToSlots[source] == wanted && IdAt(source) != wanted && movements.TryAdd(source, target))
                    break;
            }
        }

        return movements;

        int IdAt(int slot) => slot < latestQuestIds.Count ? latestQuestIds[slot] : -1;
    }
}
