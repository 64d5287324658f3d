/*
 * Fixes the generic premium button of an army slot to unit configurations.
 */
using Tessary.Client.Game.Model.Army;

namespace Tessary.Client.Game.WorldMap.Armies;

public sealed class FillSquadPremiumButton : AbstractArmySlotPremiumButton<IUnitConfig>;
