using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Empty, and without countdown, until the first crafting data arrive.</summary>
public interface ICraftingModel
{
    /// <summary>Whether the inventory turns items into spell fragments now.</summary>
    bool IsDisenchanting { get; }

    /// <summary>In seconds.</summary>
    int RecipeRefreshCountdown { get; }

    ActiveRecipe? ActiveRecipe { get; }

    /// <summary>A new list.</summary>
    List<ICraftingSlot> CraftingSlots { get; }

    int PaybackProgress { get; }

    List<IRewardChance> PaybackRewardChances { get; }

    bool HasCraftingData { get; }

    ICraftingSlot? GetCraftingSlot(int recipeId);
}
