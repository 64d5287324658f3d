namespace Tessary.Client.Game.Army;

public interface IBattleEnemyWave
{
    ISquad[] Army { get; }

    /// <summary>The limit for the total <see cref="IUnitConfig.UnitWeight"/> of the units in one enemy squad.</summary>
    int SquadSize { get; }

    int WaveIndex { get; }
}

public sealed record BattleEnemyWave(ISquad[] Army, int SquadSize, int WaveIndex) : IBattleEnemyWave
{
    public override string ToString() =>
        $"WaveIndex: {WaveIndex}, SquadSize: {SquadSize}, Army: {string.Join<ISquad>(", ", Army)}";
}
