/*
 * Fixes the generic premium button to BattleResultSlotData, which its callback receives.
 */
namespace Tessary.Client.Game.Army.Battles;

public sealed class HealSquadPremiumButton : AbstractArmySlotPremiumButton<BattleResultSlotData>;
