namespace Tessary.Client.Game.City.Treasures;

public interface ITreasureHuntModelSetter
{
    /// <summary>Kinds that the list lacks keep what they have.</summary>
    void OverwriteTreasures(IReadOnlyList<TreasureHuntType> treasures);

    void RemoveTreasure(TreasureHuntType type);

    /// <summary>Those in the city go too.</summary>
    void RemoveAllTreasures(TreasureHuntType type);
}
