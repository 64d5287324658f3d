using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class CraftDataUpdatedSignal : Signal<CraftDataUpdatedSignal>;

/// <summary>Disenchant mode was switched on or off. The argument is true if the mode is on.</summary>
public sealed class DisenchantModeUpdatedSignal : Signal<DisenchantModeUpdatedSignal, bool>;

public sealed class CraftedItemsCollectedSignal : Signal<CraftedItemsCollectedSignal, List<RewardVO>>;

public sealed class CraftingChestRewardsCollectedSignal : Signal<CraftingChestRewardsCollectedSignal, List<RewardVO>>;
