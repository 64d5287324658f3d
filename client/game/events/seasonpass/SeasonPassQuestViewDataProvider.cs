using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassQuestViewDataProvider
{
    /// <summary>Sorts the given list: first completed quests, then accepted ones, then all others.</summary>
    List<IQuest> GetSortedQuests(List<IQuest> quests);

    /// <summary>Returns the moves of quest cards, from the old slot (key) to the new slot (value).</summary>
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
                // Finds a card that shows the wanted quest, has to leave its slot, and is not moving to another slot yet.
                if (idsAssignedToSlots[source] == wanted && IdAt(source) != wanted && movements.TryAdd(source, target))
                    break;
            }
        }

        return movements;

        int IdAt(int slot) => slot < latestQuestIds.Count ? latestQuestIds[slot] : -1;
    }
}
