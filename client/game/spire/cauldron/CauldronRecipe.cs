/*
 * Tracks what the player has put into the cauldron, up to a limit fixed at construction. The list
 * keeps the order, the dictionary counts each ingredient, and a separate counter covers the
 * premium ones. Adding, removing the last and resetting must change all three together.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The ingredients in the cauldron, in the order in which the player added them.</summary>
public sealed class CauldronRecipe(int ingredientsLimit)
{
    private readonly List<CauldronIngredient> ingredients = [];
    /// <summary>
    /// Keys compare by ingredient id, so two instances with the same id share one count. Entries
    /// are at least 1.
    /// </summary>
    private readonly Dictionary<CauldronIngredient, int> ingredientsByAmount = [];

    public int PremiumIngredientsCount { get; set; }

    public int IngredientsCount => ingredients.Count;

    public int NonPremiumIngredientsCount => IngredientsCount - PremiumIngredientsCount;

    public bool IsEmpty => IngredientsCount == 0;

    /// <summary>
    /// With a limit of 0 the recipe is full from the start, since 0 &gt;= 0.
    /// </summary>
    public bool IsFull => IngredientsCount >= ingredientsLimit;

    /// <summary>Does nothing if the recipe is full.</summary>
    public void AddIngredient(CauldronIngredient ingredient)
    {
        if (IsFull)
            return;
        ingredients.Add(ingredient);
        ingredientsByAmount[ingredient] = GetAmountOf(ingredient) + 1;
        if (ingredient.IsPremium)
            PremiumIngredientsCount++;
    }

    public void RemoveLastIngredient()
    {
        if (GetLastIngredient() is not { } last)
            return;
        ingredients.RemoveAt(ingredients.Count - 1);
        // Drops the entry at zero. After adding A, B, A the counts are A 2 and B 1; one removal
        // leaves A 1, and a second removes B's entry.
        if (--ingredientsByAmount[last] == 0)
            ingredientsByAmount.Remove(last);
        if (last.IsPremium)
            PremiumIngredientsCount--;
    }

    public CauldronIngredient? GetLastIngredient() => ingredients.LastOrDefault();

    public void Reset()
    {
        ingredients.Clear();
        ingredientsByAmount.Clear();
        PremiumIngredientsCount = 0;
    }

    /// <summary>
    /// Returns 0 for an ingredient that is not in the recipe.
    /// </summary>
    public int GetAmountOf(CauldronIngredient ingredient) => ingredientsByAmount.GetValueOrDefault(ingredient);

    /// <summary>Returns a copy of the list.</summary>
    public List<CauldronIngredient> GetListOfIngredients() => [.. ingredients];
}
