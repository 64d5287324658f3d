/*
 * Declares the request and response types for the player's items, crafting, disenchanting and
 * spells. A request's type argument decides what the caller gets back: a response class with a
 * payload, or VoidResponse for actions such as using an item or casting a spell. For those
 * actions, changed items or crafting state can come only through separately declared responses
 * such as the item, active recipe and progress updates, so callers should handle these as well as
 * the direct answer.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// InventoryService: the player's items.
public sealed record RequestInventoryServiceGetItems : ServerRequest<VoidResponse>;
/// <summary>
/// Unlike the other two requests that spend an itemId here, this one has a typed payload, the
/// CityMapEntityVO. Its three ints can be swapped without a compile error.
/// </summary>
public sealed record RequestInventoryServicePlaceBuilding(int itemId, int x, int y)
    : ServerRequest<ResponseInventoryServicePlaceBuilding>;
public sealed class ResponseInventoryServicePlaceBuilding : ServerResponse<CityMapEntityVO>;
public sealed record RequestInventoryServiceUseItem(int itemId) : ServerRequest<VoidResponse>;
public sealed record RequestInventoryServiceUseItemOn(int itemId, TargetVO targetVO) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseInventoryServiceUpdateItems : ServerResponse<List<InventoryItemVO>>;

// CraftService: crafting.
public sealed record RequestCraftServiceCancelCrafting : ServerRequest<VoidResponse>;
public sealed record RequestCraftServiceCollectChestRewards : ServerRequest<ResponseCraftServiceCollectChestRewards>;
public sealed class ResponseCraftServiceCollectChestRewards : ServerResponse<List<RewardVO>>;
public sealed record RequestCraftServiceCollectCraftedItem : ServerRequest<ResponseCraftServiceCollectCraftedItem>;
public sealed class ResponseCraftServiceCollectCraftedItem : ServerResponse<RewardVO>;
/// <summary>
/// Differs from RequestCraftServiceCollectCraftedItem by one letter, but its payload is a list of
/// rewards where the other has a single RewardVO. Handling code for one does not fit the other.
/// </summary>
public sealed record RequestCraftServiceCollectCraftedItems : ServerRequest<ResponseCraftServiceCollectCraftedItems>;
public sealed class ResponseCraftServiceCollectCraftedItems : ServerResponse<List<RewardVO>>;
public sealed record RequestCraftServiceGetCraftingData : ServerRequest<ResponseCraftServiceGetCraftingData>;
public sealed class ResponseCraftServiceGetCraftingData : ServerResponse<CraftVO>;
public sealed record RequestCraftServiceInstantFinish : ServerRequest<VoidResponse>;
public sealed record RequestCraftServiceInstantRefreshSlots : ServerRequest<ResponseCraftServiceInstantRefreshSlots>;
/// <summary>
/// Has the same payload type as ResponseCraftServiceGetCraftingData, so one routine that takes a
/// CraftVO can serve both.
/// </summary>
public sealed class ResponseCraftServiceInstantRefreshSlots : ServerResponse<CraftVO>;
public sealed record RequestCraftServiceStartCrafting(int recipeId) : ServerRequest<VoidResponse>;
/// <summary>
/// Carries the same single recipeId as RequestCraftServiceStartCrafting. Nothing in the data marks
/// the premium variant; only the record type does, so choosing the wrong type goes unnoticed by the
/// compiler.
/// </summary>
public sealed record RequestCraftServiceStartPremiumCrafting(int recipeId) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseCraftServiceUpdateActiveRecipe : ServerResponse<ActiveRecipeVO>;
public sealed class ResponseCraftServiceUpdateProgress : ServerResponse<ProgressVO>;

// DisenchantService: disenchanting items and spells.
public sealed record RequestDisenchantServiceDisenchantItems(int itemId, int amount) : ServerRequest<VoidResponse>;
/// <summary>
/// Spells are identified by a string, whereas RequestDisenchantServiceDisenchantItems identifies
/// items by an int, so the two kinds of id cannot be mixed up.
/// </summary>
public sealed record RequestDisenchantServiceDisenchantSpells(string spellId, int amount) : ServerRequest<VoidResponse>;

// SpellService: casting spells.
public sealed record RequestSpellServiceCastSpell(string spellId) : ServerRequest<VoidResponse>;
public sealed record RequestSpellServiceCastSpellOnBuilding(string spellId, int buildingId) : ServerRequest<VoidResponse>;
