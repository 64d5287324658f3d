namespace Tessary.Client.Game.Army;

public sealed record BattleEnemyWave(ISquad[] Army, int SquadSize, int WaveIndex) : IBattleEnemyWave
{
    public override string ToString() =>
        $"WaveIndex: {WaveIndex}, SquadSize: {SquadSize}, Army: {string.Join<ISquad>(", ", Army)}";
}
