namespace Tessary.Client.Game.City.Treasures;

public interface ITreasureHuntDataProvider
{
    int GetTreasureQuantity(TreasureHuntType type);
}

public interface ITreasureHuntModelSetter
{
    /// <summary>
    /// Sets the treasures, one for each entry in the list, except for neighbourly help. Types that are not listed stay unchanged.
    /// </summary>
    void OverwriteTreasures(IReadOnlyList<TreasureHuntType> treasures);

    void RemoveTreasure(TreasureHuntType type);

    /// <summary>
    /// Places the treasures of this type in the city again, for example after the player has opened a treasure but not collected
    /// it.
    /// </summary>
    void LayOutAgain(TreasureHuntType type);

    /// <summary>Removes all treasures of this type, also from the city map.</summary>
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
