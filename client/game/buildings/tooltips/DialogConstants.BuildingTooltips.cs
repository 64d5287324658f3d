/*
 * Creates the dialogs for building tooltips, each under a name string, so that tooltip classes
 * such as EffectConfigTooltip and ProductionTooltip can hand them to their base constructors.
 */
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog CityEntityItemTooltip = Dialog.CreateNonModal("CityEntityItemTooltip");
    public static readonly Dialog EffectConfigTooltip = Dialog.CreateNonModal("EffectConfigTooltip");
    /// <summary>
    /// Created under the same name as EffectConfigTooltip, but typed, so the compiler checks the
    /// parameter passed to it.
    /// </summary>
    public static readonly Dialog<BuildingBonusRowTooltipParam> BuildingBonusRowTooltip =
        Dialog<BuildingBonusRowTooltipParam>.CreateNonModal("EffectConfigTooltip");
    /// <summary>
    /// Unlike the other dialogs here, this one is created as modal.
    /// </summary>
    public static readonly Dialog<MultipleProductionSetBonusTooltipParam> MultipleProductionSetBonusTooltip =
        Dialog<MultipleProductionSetBonusTooltipParam>.CreateModal("MultipleProductionSetBonusTooltip");
    public static readonly Dialog PetBuildingTooltip = Dialog.CreateNonModal("PetBuildingTooltip");
    public static readonly Dialog<ProductionTooltipParam> ProductionTooltip =
        Dialog<ProductionTooltipParam>.CreateNonModal("ProductionTooltip");
}
