using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>What other features ask about crafting. Recipe ids must be those of slots.</summary>
public interface ICraftingDataProvider
{
    bool IsDisenchanting { get; }

    /// <summary>In seconds.</summary>
    int RecipeRefreshCountdown { get; }

    /// <summary>In diamonds.</summary>
    int RecipeRefreshCosts { get; }

    ActiveRecipe? ActiveRecipe { get; }

    bool HasCraftingData { get; }

    /// <summary>Needs the feature and a connected academy that is not being built.</summary>
    bool IsCraftingUnlocked();

    bool IsMagicAcademyResearched();

    bool HasSpellFragmentBonus();

    bool ShouldShowDisenchantConfirmationWindow(IInventoryItem item);

    List<ICraftingSlot> GetCraftingSlots();

    IReward? GetRecipeReward(int recipeId);

    /// <summary>With the player's bonus.</summary>
    IReward? GetRecipePaybackReward(int recipeId);

    List<IRewardChance> GetPaybackRewardChances();

    ResourceCollection GetRecipeCosts(int recipeId);

    /// <summary>What disenchanting one piece yields, with the academy's bonus.</summary>
    int GetSpellFragmentValue(IInventoryItem item);

    /// <summary>Also when it has finished.</summary>
    bool IsCraftingInProgress();

    bool HasRecipeRequirements(int recipeId);

    bool CanMissingRequirementsBePurchased(int recipeId);

    int GetPremiumCost(int recipeId);

    /// <summary>What the recipes that can be started cost, diamonds first.</summary>
    HashSet<ResourceType> GetRecipeCostTypes();

    ICraftingSlot? GetRecipeSlot(int recipeId);

    /// <summary>0 without an academy.</summary>
    float GetSpellFragmentBonusFactor();

    /// <summary>None at the highest level.</summary>
    float? GetNextLevelSpellFragmentBonus();

    int GetRequiredPayback();

    int GetPaybackProgress();

    bool IsCollectible();

    /// <summary>What the player holds of them, without those that are always shown.</summary>
    ResourceCollection GetResourcesIncludingInventoryRecipeCosts(HashSet<ResourceType> recipeCostTypes);

    /// <summary>In seconds.</summary>
    int GetCraftingTime(int recipeId);
}
