using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronIngredientsManipulator
{
    /// <summary>In any order; they are kept in their own.</summary>
    void SetAvailableIngredients(List<IngredientVO> ingredients);
}
