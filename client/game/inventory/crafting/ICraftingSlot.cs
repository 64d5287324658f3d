using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>A recipe that the academy offers.</summary>
public interface ICraftingSlot : IPremiumPurchasable
{
    CraftingSlotState State { get; set; }

    /// <summary>Unique among the slots.</summary>
    int RecipeId { get; }

    /// <summary>In seconds.</summary>
    int CraftingTime { get; }

    Rarity Rarity { get; }

    IRecipeRewardConfig RewardConfig { get; }

    /// <summary>May name instant items.</summary>
    ResourceCollection RecipeCosts { get; }
}
