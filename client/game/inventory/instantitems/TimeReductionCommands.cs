/*
 * Declares the messages through which other code opens the time-reduction window and through which
 * the window's parameters use an item. TimeReductionConfiguration binds the time-reduction ones to
 * TimeReductionController. The type arguments are what the bound method receives, in that order.
 */
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Trade.Merchants;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class OpenTimeReductionWindowForConstructionCommand : Command<ICityEntity>;

/// <summary>
/// Opens nothing if the building has no current product.
/// </summary>
public sealed class OpenTimeReductionWindowForProductionCommand : Command<ICityEntity>;

/// <summary>
/// Opens nothing if the building has no production queue.
/// </summary>
public sealed class OpenTimeReductionWindowForQueuedProductionCommand : Command<ICityEntity>;

/// <summary>The <c>int</c> is the recipe's id.</summary>
public sealed class OpenTimeReductionWindowForCraftingCommand : Command<int>;

/// <inheritdoc cref="OpenTimeReductionWindowForCraftingCommand"/>
public sealed class UseTimeReductionItemForCraftingCommand : Command<int, ITimeReductionItem>;

/// <summary>
/// Disables interaction with the building while the request is pending.
/// </summary>
public sealed class UseTimeReductionItemForCityEntityCommand : Command<ICityEntity, ITimeReductionItem>;

public sealed class OpenTimeReductionWindowForScoutingCommand : Command<IScoutData>;

public sealed class OpenTimeReductionWindowForTournamentCommand : Command<ITournamentProvince>;

/// <summary>
/// Marks the given record as outdated, so pass the one the scouting model holds; otherwise the
/// window's button does not lock.
/// </summary>
public sealed class UseTimeReductionItemForScoutingCommand : Command<IScoutData, ITimeReductionItem>;

public sealed class UseTimeReductionItemForTournamentCommand : Command<ITournamentProvince, ITimeReductionItem>;

/// <summary>The <c>int</c> is the remaining time in seconds.</summary>
public sealed class UseTimeReductionItemForSpireGateCommand : Command<ITimeReductionItem, int>;

/// <summary>
/// The merchant's remaining time decides whether the player has to wait behind a loading blocker.
/// </summary>
public sealed class UseTimeReductionItemForMerchantCommand : Command<Merchant, ITimeReductionItem>;

/// <summary>Opens a window in which the player heals the given squad after a battle.</summary>
public sealed class OpenUnitInstantHealingWindowCommand : Command<BattleResultSlotData>;
