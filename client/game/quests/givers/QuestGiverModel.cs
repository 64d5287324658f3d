namespace Tessary.Client.Game.Quests.Givers;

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
