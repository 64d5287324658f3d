namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What the formulas and the windows reckon with: the basic values and this week's ingredients.</summary>
public interface ICauldronConfigDataProvider : ICauldronBasicValuesConfigModelGetter
{
    bool HasCauldronBasicValues();

    List<CauldronIngredient> GetAllAvailableIngredients();

    /// <inheritdoc cref="ICauldronIngredientsModelGetter.GetIngredient"/>
    CauldronIngredient? GetIngredient(string ingredientId);
}
