namespace Tessary.Client.Game.City.Treasures;

public interface ITreasureHuntDataProvider
{
    /// <summary>How many wait in the city. Those of neighbours never do: they are opened at once.</summary>
    int GetTreasureQuantity(TreasureHuntType type);
}

public interface ITreasureHuntModelSetter
{
    /// <summary>Kinds that the list lacks keep what they have.</summary>
    void OverwriteTreasures(IReadOnlyList<TreasureHuntType> treasures);

    void RemoveTreasure(TreasureHuntType type);

    /// <summary>For what the player has looked at and left.</summary>
    void LayOutAgain(TreasureHuntType type);

    /// <summary>Those in the city go too.</summary>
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
