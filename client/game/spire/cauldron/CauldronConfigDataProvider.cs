/*
 * Joins the formula parameters and the ingredients behind one interface by forwarding each call to
 * their models. It caches nothing, and the parameters are null until they are loaded.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronConfigDataProvider(
    ICauldronBasicValuesConfigModelGetter values, ICauldronIngredientsModelGetter ingredients) : ICauldronConfigDataProvider
{
    public ICauldronBasicValues? CauldronBasicValues => values.CauldronBasicValues;

    public bool HasCauldronBasicValues() => CauldronBasicValues is not null;

    public List<CauldronIngredient> GetAllAvailableIngredients() => ingredients.GetAvailableIngredients();

    public CauldronIngredient? GetIngredient(string ingredientId) => ingredients.GetIngredient(ingredientId);
}
