namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronIngredientsModelGetter
{
    /// <summary>Whether a list has arrived, be it empty.</summary>
    bool HasIngredientsAvailable();

    /// <summary>Empty until a list has arrived.</summary>
    List<CauldronIngredient> GetAvailableIngredients();

    /// <summary>Null, and reported, if there is no such ingredient.</summary>
    CauldronIngredient? GetIngredient(string ingredientId);
}
