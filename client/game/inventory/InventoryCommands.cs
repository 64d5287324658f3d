using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Inventory;

public sealed class LoadInventoryCommand : Command;

/// <summary>Places a building from the inventory on a cell of the city.</summary>
public sealed class PlaceCityEntityItemCommand : Command<ICityEntityItem, GridPosition>;

public sealed class UseInstantItemCommand : Command<IInstantItem>;

/// <summary>Uses an item on a building.</summary>
public sealed class UseInstantItemWithTargetCommand : Command<IInstantItem, ICityEntity>;

public sealed class CastSpellOnBuildingCommand : Command<ISpell, ICityEntity>;

/// <summary>Casts a spell that works on the whole city.</summary>
public sealed class CastSpellCommand : Command<ISpell>;
