/*
 * Data holders for crafting. RecipeVO has no costs or rewards; RecipeCostsVO and RecipeRewardVO
 * carry them, tied by an int recipeId, whereas a CraftingSlotVO holds everything in one record.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class ActiveRecipeVO : AbstractVO { public int recipeId, remainingTime; }

public sealed class CraftVO : AbstractVO
{
    public List<CraftingSlotVO> craftingSlots;
    public int recipesRefreshTimer;
    /// <summary>
    /// Null when no recipe was sent, so check it before reading remainingTime; the timer above is a
    /// separate count.
    /// </summary>
    public ActiveRecipeVO activeRecipe;
    public ProgressVO progress;
}

public sealed class CraftingSettingsVO : AbstractVO { public int refreshCost, progressChestCost, shardsPerPremium; }

public sealed class CraftingSlotVO : AbstractVO
{
    public int recipeId;
    public string state;
    public int craftingTime, rarity;
    public List<RewardVO> rewards;
    public CityResourceVO costs;
}

public sealed class ProgressVO : AbstractVO { public int currentValue; public List<RewardChanceVO> rewards; }

public sealed class RecipeCostsVO : AbstractVO { public int recipeId; public CityResourceVO costs; }

public sealed class RecipeRewardVO : AbstractVO { public int recipeId; public List<RewardVO> rewards; }

public sealed class RecipeVO : AbstractVO { public int id, craftingTime, rarity; }
