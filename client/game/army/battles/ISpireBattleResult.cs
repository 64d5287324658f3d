namespace Tessary.Client.Game.Army.Battles;

/// <summary>The outcome of a battle's latest wave; a battle in a province has only one.</summary>
public interface ISpireBattleResult
{
    IBattleResult BattleResult { get; }

    int BattleId { get; }

    int TotalWaves { get; }

    /// <summary>Counted from 1.</summary>
    int CompletedWave { get; }

    bool IsLastWave => CompletedWave >= TotalWaves;

    /// <summary>Whether it is one of the player's squads.</summary>
    bool HasUnit(int unitId);

    void UpdateUnitNumbers(int unitId, int aliveUnits);
}
