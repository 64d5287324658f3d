using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassQuestViewDataProvider
{
    /// <summary>Sorts the list itself: first what can be collected, then what was accepted.</summary>
    List<IQuest> GetSortedQuests(List<IQuest> quests);

    /// <summary>
    /// Which card moves to which slot, by the slot it comes from, so that the slots end up with the latest quests. -1 stands for
    /// a slot without a quest. No slot gives its card away twice.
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
                // A card that already lies in the right slot stays there. Several slots may ask for the same id, -1.
                if (idsAssignedToSlots[source] == wanted && IdAt(source) != wanted && movements.TryAdd(source, target))
                    break;
            }
        }

        return movements;

        int IdAt(int slot) => slot < latestQuestIds.Count ? latestQuestIds[slot] : -1;
    }
}
