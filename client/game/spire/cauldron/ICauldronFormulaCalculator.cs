namespace Tessary.Client.Game.Spire.Cauldron;

[Unbuilt]
public interface ICauldronFormulaCalculator
{
    /// <summary>Of the ingredients that cost no premium currency.</summary>
    int CalculateWitchPointCost(CauldronRecipe recipe, bool withEffects);
}
