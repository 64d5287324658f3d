/*
 * Declares the non-modal tooltip for pet effects, which takes a PetEffectTooltipParam.
 */
using Tessary.Client.Game.Buildings.Evolving;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<PetEffectTooltipParam> PetEffectTooltip =
        Dialog<PetEffectTooltipParam>.CreateNonModal("PetEffectTooltip");
}
