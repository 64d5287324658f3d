using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <param name="OnSubmit">Starts the brewing.</param>
public readonly record struct CauldronPotionReadyPopupParam(Action OnSubmit, ResourceCollection Costs, CauldronRecipe Recipe);
