using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>The item that a recipe makes, and the progress that the recipe adds to the crafting chest.</summary>
public interface IRecipeRewardConfig
{
    int RecipeId { get; }

    IReward? CraftedItem { get; }

    IReward? PaybackReward { get; }
}

public sealed class RecipeRewardConfig : IRecipeRewardConfig
{
    private const int EXPECTED_REWARD_NUMBER = 2;

    public RecipeRewardConfig(int recipeId, List<IReward> rewards)
    {
        RecipeId = recipeId;
        if (rewards.Count != EXPECTED_REWARD_NUMBER)
        {
            ErrorTracking.RecordException(
                "UnexpectedRewardNumberInRecipeRewards",
                $"Unexpected number of recipe rewards for {recipeId}: {rewards.Count}");
        }

        PaybackReward = rewards.FindLast(IsCraftPaybackReward);
        CraftedItem = rewards.FindLast(reward => !IsCraftPaybackReward(reward));
    }

    public int RecipeId { get; }

    public IReward? CraftedItem { get; }

    public IReward? PaybackReward { get; }

    public static bool IsCraftPaybackReward(IReward? reward) =>
        reward is ReceiveResourceReward { Resource.Type: var type } && type == ResourceType.CRAFT_PAYBACK;
}
