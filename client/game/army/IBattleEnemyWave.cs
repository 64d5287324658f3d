namespace Tessary.Client.Game.Army;

public interface IBattleEnemyWave
{
    ISquad[] Army { get; }

    /// <summary>In units of weight.</summary>
    int SquadSize { get; }

    int WaveIndex { get; }
}
