/*
 * Write side for the ingredient list; null means that none has arrived.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronIngredientsModelSetter
{
    void SetAvailableIngredients(List<CauldronIngredient>? ingredients);
}
