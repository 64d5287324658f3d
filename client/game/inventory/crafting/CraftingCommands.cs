namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class GetCraftingDataCommand : Command;

/// <summary>Turns one item of a stack into spell fragments.</summary>
public sealed class DisenchantItemCommand : Command<IInventoryItem>;

public sealed class CraftRecipeCommand : Command<int>;

/// <summary>Starts a recipe, and pays for all missing ingredients with diamonds.</summary>
public sealed class PremiumCraftRecipeCommand : Command<int>;

public sealed class InstantFinishCraftingCommand : Command;

public sealed class CancelCraftingCommand : Command;

public sealed class CollectCraftedItemCommand : Command;

public sealed class CollectChestCommand : Command;

public sealed class InstantRefreshSlotsCommand : Command;

public sealed class UpdateSlotStateCommand : Command<int, CraftingSlotState>;
