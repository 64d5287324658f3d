/*
 * Turns server records into client objects, stores them in the models and announces the change.
 * The startup parser and the ingredients controller call it through its two interfaces. Cauldron
 * data and goblet results fire their own signal after storing; the other two setters fire none.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronIngredientsManipulator
{
    /// <summary>Takes the ingredients in any order, and sorts them.</summary>
    void SetAvailableIngredients(List<IngredientVO> ingredients);
}

public interface ICauldronManipulator
{
    void SetCauldronData(CauldronVO? cauldron);

    /// <summary>Stores the result of drinking a goblet of potion, or null if there is no result to show.</summary>
    void SetTrophyGobletUsageResult(LastUsedGobletResultVO? result);

    void SetReopenMagicAcademyAfterBrewing(bool shouldReopen);
}

public sealed class CauldronManipulator(
    ICauldronModelSetter model, ICauldronIngredientsModelSetter ingredientsModel, CauldronModelUpdatedSignal.Trigger updated,
    CauldronTrophyGobletUsageResultUpdatedSignal.Trigger gobletResultUpdated)
    : ICauldronManipulator, ICauldronIngredientsManipulator
{
    public void SetCauldronData(CauldronVO? cauldron)
    {
        // Null is wrapped too, so the model holds an object after this call. Storing comes before
        // firing, since listeners read the new state at once.
        model.SetCauldronData(new CauldronData(cauldron));
        updated.Fire();
    }

    public void SetTrophyGobletUsageResult(LastUsedGobletResultVO? result)
    {
        model.SetCurrentTrophyGobletUsageResult(TrophyGobletUsageResult.From(result));
        gobletResultUpdated.Fire();
    }

    public void SetReopenMagicAcademyAfterBrewing(bool shouldReopen) => model.SetReopenMagicAcademyAfterBrewing(shouldReopen);

    /// <summary>
    /// Sorts by the server's order value; equal values keep their order of arrival. The caller has
    /// to fire the ingredients signal, as CauldronIngredientsController does.
    /// </summary>
    public void SetAvailableIngredients(List<IngredientVO> ingredients) => ingredientsModel.SetAvailableIngredients(
        [.. ingredients.OrderBy(ingredient => ingredient.order).Select(ingredient => new CauldronIngredient(ingredient))]);
}
