namespace Tessary.Client.Game.City.Treasures;

public interface ITreasureHuntDataProvider
{
    /// <summary>How many treasures wait in the city. Always 0 for those of neighbourly help, which are opened at once.</summary>
    int GetTreasureQuantity(TreasureHuntType type);
}

public interface ITreasureHuntModelSetter
{
    /// <summary>Sets the amount of each type in the list. Other types keep theirs.</summary>
    void OverwriteTreasures(IReadOnlyList<TreasureHuntType> treasures);

    void RemoveTreasure(TreasureHuntType type);

    /// <summary>Places the treasures of that type in the city anew, after the player has looked at one and left it.</summary>
    void LayOutAgain(TreasureHuntType type);

    /// <summary>Removes all treasures of that type, and takes them off the city map.</summary>
    void RemoveAllTreasures(TreasureHuntType type);
}

public sealed class TreasureHuntModel(TreasureSpawnedSignal.Trigger spawned)
    : InvalidatableModel, ITreasureHuntDataProvider, ITreasureHuntModelSetter
{
    private readonly Dictionary<TreasureHuntType, int> amounts = [];

    public int GetTreasureQuantity(TreasureHuntType type) => amounts.GetValueOrDefault(type);

    public void OverwriteTreasures(IReadOnlyList<TreasureHuntType> treasures)
    {
        List<TreasureHuntType> kinds = [.. treasures.Distinct()];
        foreach (var kind in kinds.Where(kind => kind != TreasureHuntType.NEIGHBOURLY_HELP))
            amounts[kind] = treasures.Count(treasure => treasure == kind);
        kinds.ForEach(spawned.Fire);
    }

    public void RemoveTreasure(TreasureHuntType type) => amounts[type] = Math.Max(0, GetTreasureQuantity(type) - 1);

    public void LayOutAgain(TreasureHuntType type) => spawned.Fire(type);

    public void RemoveAllTreasures(TreasureHuntType type)
    {
        amounts.Remove(type);
        spawned.Fire(type);
    }

    public override void Invalidate() => amounts.Clear();
}
