using Tessary.Client.Engine.Ui.Scrolling;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Lets the player switch between the waves of an enemy.</summary>
public sealed class WaveBattleEnemyMediator : Component
{
    [Wired] private readonly BattleEnemyView enemyView = null!;
    [Wired] private readonly Text waveName = null!;
    [Wired] private readonly PaginationView paginationView = null!;
    [Wired] private readonly Button leftArrow = null!, rightArrow = null!;

    private IBattleEnemyWave[] waves = [];
    private int currentWaveIndex;

    public void SetWaves(IBattleEnemyWave[] enemyWaves)
    {
        waves = enemyWaves;
        paginationView.SetPageCount(waves.Length);
        UpdateEnemy(currentWaveIndex);
    }

    /// <summary>Waves wrap around: the first wave comes after the last.</summary>
    public void UpdateEnemy(int index)
    {
        if (waves.Length == 0)
            return;
        currentWaveIndex = MathUtils.Mod(index, waves.Length);
        var wave = waves[currentWaveIndex];
        waveName.Text = this._("SPIRE|Wave %s", wave.WaveIndex);
        enemyView.SetEnemy(wave.Army, wave.SquadSize);
        paginationView.SetActivePage(currentWaveIndex);
    }

    protected override void OnStart()
    {
        leftArrow.Clicked += () => UpdateEnemy(currentWaveIndex - 1);
        rightArrow.Clicked += () => UpdateEnemy(currentWaveIndex + 1);
    }
}
