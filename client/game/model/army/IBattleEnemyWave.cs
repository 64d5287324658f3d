namespace Tessary.Client.Game.Model.Army;

public interface IBattleEnemyWave
{
    ISquad[] Army { get; }

    /// <summary>In units of weight.</summary>
    int SquadSize { get; }

    int WaveIndex { get; }
}
