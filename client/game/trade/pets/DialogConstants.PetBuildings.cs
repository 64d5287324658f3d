namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<object> PetEffectTooltip =
        Dialog<object>.CreateNonModal("PetEffectTooltip"); // PetEffectTooltipParam
}
