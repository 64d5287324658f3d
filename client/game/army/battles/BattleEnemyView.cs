/*
 * Shows one enemy army and its squad size, filling the slots in the army's order; slots beyond its
 * end receive null, and squads beyond the last slot are not shown.
 */
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

public sealed class BattleEnemyView : Component
{
    [Wired] private readonly Text enemySquadSize = null!;
    [Wired] private readonly EncounterUnitSlotView[] enemySquads = [];

    public void SetEnemy(ISquad[] army, int squadSize)
    {
        enemySquadSize.Text = squadSize.AsFormattedAmount();
        foreach (var (index, slot) in enemySquads.Index())
            slot.InitializeWithSquad(army.ElementAtOrDefault(index));
    }
}
