namespace Tessary.Client.Game.Quests.Givers;

public interface IQuestGiverModelManipulator
{
    /// <summary>Adds or replaces these; others stay.</summary>
    void UpdateQuestGivers(IEnumerable<IQuestGiver> givers);
}
