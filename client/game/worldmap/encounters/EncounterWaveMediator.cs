/*
 * Displays the squads and squad size of a wave, while the caller sets the wave number and toggles
 * the wave-only nodes separately.
 */
using System.Globalization;
using Tessary.Client.Game.Army;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Shows one wave of enemies.</summary>
public sealed class EncounterWaveMediator : Component
{
    [Wired] private readonly Node[] waveOnlyNodes = [];
    [Wired] private readonly EncounterUnitSlotView[] enemySlots = [];
    [Wired] private readonly Text squadSizeText = null!, waveNumberText = null!;

    public void UpdateEnemyArmy(IBattleEnemyWave wave)
    {
        // A slot without a matching squad receives null and hides itself.
        foreach (var (index, slot) in enemySlots.Index())
            slot.InitializeWithSquad(wave.Army.ElementAtOrDefault(index));
        squadSizeText.Text = wave.SquadSize.AsFormattedAmount();
    }

    /// <summary>
    /// Shown as passed, so a caller that counts from zero must add one.
    /// </summary>
    public void SetWaveNumber(int number) => waveNumberText.Text = number.ToString(CultureInfo.CurrentCulture);

    public void SetWaveUIActive(bool isActive) => Array.ForEach(waveOnlyNodes, node => node.SetActive(isActive));
}
