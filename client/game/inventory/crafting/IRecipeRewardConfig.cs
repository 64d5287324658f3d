using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>What a recipe makes, and what it adds to the progress chest.</summary>
public interface IRecipeRewardConfig
{
    int RecipeId { get; }

    IReward? CraftedItem { get; }

    IReward? PaybackReward { get; }
}
