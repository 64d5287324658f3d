/*
 * Fixes the generic revive button of an army slot to battle result slots.
 */
using Tessary.Client.Game.WorldMap.Battles;

namespace Tessary.Client.Game.WorldMap.Armies;

public sealed class ReviveSquadInstantItemButton : AbstractArmySlotReviveButton<BattleResultSlotData>;
