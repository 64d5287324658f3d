using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>The recipe that the academy is crafting, or that is finished and not collected yet.</summary>
public sealed record ActiveRecipe(int RecipeId, RemainingTime RemainingTime)
{
    /// <summary>Returns null if the record contains no recipe.</summary>
    public static ActiveRecipe? Of(ActiveRecipeVO? vo) => vo is null or { recipeId: 0 }
        ? null
        : new ActiveRecipe(vo.recipeId, RemainingTime.CreateRemainingTimeFor(vo.remainingTime));
}
