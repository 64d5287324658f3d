namespace Tessary.Client.Game.Events.Chests;

public interface IChestConditionsModelDataProvider
{
    /// <summary>Empty for a chest without conditions.</summary>
    IReadOnlyList<ChestCondition> GetChestConditionsForChestId(string chestId);

    /// <summary>Finds the chests whose first condition has the given type, and returns all conditions of these chests.</summary>
    IReadOnlyList<ChestCondition> GetChestConditionsForType(ChestConditionType type);

    List<ChestMergeableCondition> GetMergeableConditionsFromOrder(string chestId);
}

public interface IChestConditionsModelDataManipulator
{
    /// <summary>Adds the conditions of new chests. Chests that already have conditions are not changed.</summary>
    void SetConditions(List<ChestCondition> conditions);
}

public sealed class ChestConditionsModel
    : InvalidatableModel, IChestConditionsModelDataProvider, IChestConditionsModelDataManipulator
{
    private readonly OrderedDictionary<string, List<ChestCondition>> conditionsByChestId = [];

    public void SetConditions(List<ChestCondition> conditions)
    {
        foreach (var chest in conditions.GroupBy(condition => condition.ChestId))
            conditionsByChestId.TryAdd(chest.Key, [.. chest]);
    }

    public IReadOnlyList<ChestCondition> GetChestConditionsForChestId(string chestId) =>
        conditionsByChestId.GetValueOrDefault(chestId) ?? [];

    public IReadOnlyList<ChestCondition> GetChestConditionsForType(ChestConditionType type) =>
        [.. conditionsByChestId.Values.Where(chest => chest[0].Type == type).SelectMany(chest => chest)];

    public List<ChestMergeableCondition> GetMergeableConditionsFromOrder(string chestId) =>
        [.. GetChestConditionsForChestId(chestId).OfType<ChestMergeableCondition>()];

    public override void Invalidate() => conditionsByChestId.Clear();
}
