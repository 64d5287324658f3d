using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>What the academy crafts now, or has finished.</summary>
public sealed record ActiveRecipe(int RecipeId, RemainingTime RemainingTime)
{
    /// <summary>Null for a record without a recipe.</summary>
    public static ActiveRecipe? Of(ActiveRecipeVO? vo) => vo is null or { recipeId: 0 }
        ? null
        : new ActiveRecipe(vo.recipeId, RemainingTime.CreateRemainingTimeFor(vo.remainingTime));
}
