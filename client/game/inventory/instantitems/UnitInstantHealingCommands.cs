using Tessary.Client.Game.Army.Battles;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>Offers items that heal that squad of the last battle.</summary>
public sealed class OpenUnitInstantHealingWindowCommand : Command<BattleResultSlotData>;
