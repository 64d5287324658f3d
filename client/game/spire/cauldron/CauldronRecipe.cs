namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What the player has put into the cauldron, in order.</summary>
public sealed class CauldronRecipe(int ingredientsLimit)
{
    private readonly List<CauldronIngredient> ingredients = [];
    private readonly Dictionary<CauldronIngredient, int> ingredientsByAmount = [];

    public int PremiumIngredientsCount { get; set; }

    public int IngredientsCount => ingredients.Count;

    public int NonPremiumIngredientsCount => IngredientsCount - PremiumIngredientsCount;

    public bool IsEmpty => IngredientsCount == 0;

    public bool IsFull => IngredientsCount >= ingredientsLimit;

    /// <summary>Does nothing once it is full.</summary>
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

    public int GetAmountOf(CauldronIngredient ingredient) => ingredientsByAmount.GetValueOrDefault(ingredient);

    /// <summary>A new list.</summary>
    public List<CauldronIngredient> GetListOfIngredients() => [.. ingredients];
}
