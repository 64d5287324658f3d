namespace Tessary.Client.Game.Quests.Givers;

public interface IQuestGiverModelDataProvider
{
    IQuestGiver? GetQuestGiver(string? id);
}

public interface IQuestGiverModelManipulator
{
    /// <summary>Adds the quest givers, or replaces those with the same id. All other quest givers are kept.</summary>
    void UpdateQuestGivers(IEnumerable<IQuestGiver> givers);
}

public sealed class QuestGiverModel : InvalidatableModel, IQuestGiverModelDataProvider, IQuestGiverModelManipulator
{
    private readonly Dictionary<string, IQuestGiver> questGivers = [];

    public IQuestGiver? GetQuestGiver(string? id) => questGivers.GetValueOrDefault(id ?? "");

    public void UpdateQuestGivers(IEnumerable<IQuestGiver> givers)
    {
        foreach (var giver in givers)
            questGivers[giver.Id] = giver;
    }

    public override void Invalidate() => questGivers.Clear();
}
