/*
 * Adds the pet tooltip to the shared DialogConstants, hence the namespace outside this folder.
 */
using Tessary.Client.Game.Trade.Pets;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<PetEffectTooltipParam> PetEffectTooltip =
        Dialog<PetEffectTooltipParam>.CreateNonModal("PetEffectTooltip");
}
