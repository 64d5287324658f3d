using Tessary.Client.Game.WorldMap.Battles;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>Offers items that heal that squad of the last battle.</summary>
[Unbuilt]
public sealed class OpenUnitInstantHealingWindowCommand : Command<BattleResultSlotData>;
