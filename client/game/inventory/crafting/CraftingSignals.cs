using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class CraftDataUpdatedSignal : Signal<CraftDataUpdatedSignal>;

/// <summary>Carries whether the inventory is in disenchant mode.</summary>
public sealed class DisenchantModeUpdatedSignal : Signal<DisenchantModeUpdatedSignal, bool>;

public sealed class CraftedItemsCollectedSignal : Signal<CraftedItemsCollectedSignal, List<RewardVO>>;

public sealed class CraftingChestRewardsCollectedSignal : Signal<CraftingChestRewardsCollectedSignal, List<RewardVO>>;
