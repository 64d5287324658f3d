/*
 * Fixes the generic premium button to IUnitConfig, which its callback receives.
 */
namespace Tessary.Client.Game.Army.Battles;

public sealed class FillSquadPremiumButton : AbstractArmySlotPremiumButton<IUnitConfig>;
