using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Inventory.Crafting;

public enum CraftingSlotState
{
    Available,
    Active,

    /// <summary>The item is finished, and the player can collect it.</summary>
    Ready,
    Collected,
}

/// <summary>A recipe that the academy offers.</summary>
public interface ICraftingSlot : IPremiumPurchasable
{
    CraftingSlotState State { get; set; }

    /// <summary>Unique among the offered recipes.</summary>
    int RecipeId { get; }

    /// <summary>In seconds.</summary>
    int CraftingTime { get; }

    Rarity Rarity { get; }

    IRecipeRewardConfig RewardConfig { get; }

    /// <summary>The price of the recipe. Besides resources, a recipe may cost instant items from the inventory.</summary>
    ResourceCollection RecipeCosts { get; }
}

/// <exception cref="ArgumentException">The server sent an unknown state.</exception>
public sealed class CraftingSlot(CraftingSlotVO vo, IDefaultRewardVOConverter rewards) : ICraftingSlot
{
    public CraftingSlotState State { get; set; } = Enum.Parse<CraftingSlotState>(vo.state, ignoreCase: true);

    public int RecipeId { get; } = vo.recipeId;

    public int CraftingTime { get; } = vo.craftingTime;

    public Rarity Rarity { get; } = (Rarity)vo.rarity;

    public IRecipeRewardConfig RewardConfig { get; } = new RecipeRewardConfig(vo.recipeId, rewards.ConvertRewards(vo.rewards));

    public ResourceCollection RecipeCosts { get; } = ResourceCollectionBuilder.From(vo.costs);

    public ResourceCollection GetResourceCosts() => RecipeCosts;

    public float GetPremiumCostFactor() => 1;

    public int GetMaxPremiumValue() => int.MaxValue;

    public bool HasMaxPremiumValue() => true;

    public float GetExpectedBoost() => 1;

    public override string ToString() => $"State: {State}, RecipeId: {RecipeId}";
}
