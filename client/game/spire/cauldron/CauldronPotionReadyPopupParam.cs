using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <param name="OnSubmit">Brews.</param>
public readonly record struct CauldronPotionReadyPopupParam(Action OnSubmit, ResourceCollection Costs, CauldronRecipe Recipe);
