namespace Tessary.Client.Game.City.Treasures;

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

    public void RemoveAllTreasures(TreasureHuntType type)
    {
        amounts.Remove(type);
        spawned.Fire(type);
    }

    public override void Invalidate() => amounts.Clear();
}
