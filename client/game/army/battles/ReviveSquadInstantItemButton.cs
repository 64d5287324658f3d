/*
 * Fixes the generic revive button to BattleResultSlotData, which its callback receives.
 */
namespace Tessary.Client.Game.Army.Battles;

public sealed class ReviveSquadInstantItemButton : AbstractArmySlotReviveButton<BattleResultSlotData>;
