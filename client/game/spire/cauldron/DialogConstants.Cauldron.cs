/*
 * Declares the cauldron's dialogs, each tied to the name it is created with. The class is partial
 * and lives in the engine's dialog namespace, so callers reach these next to the general dialogs,
 * and the field names must be unique across the whole class. Modal ones are created with base
 * layer 4800; contents and tooltips are non-modal.
 */
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// Typed, so opening it takes the costs, the recipe and the action that starts the brewing.
    /// </summary>
    public static readonly Dialog<CauldronPotionReadyPopupParam> CauldronPotionReadyPopup =
        Dialog<CauldronPotionReadyPopupParam>.CreateModal("CauldronPotionReadyPopup", baseLayer: 4800);
    public static readonly Dialog CauldronPotionReadyPopupContent = Dialog.CreateNonModal("CauldronPotionReadyPopup_content");
    public static readonly Dialog CauldronTrophyGobletUsedPopup =
        Dialog.CreateModal("CauldronTrophyGobletUsedPopup", baseLayer: 4800);
    public static readonly Dialog CauldronTrophyGobletUseedPopupContent =
        Dialog.CreateNonModal("CauldronTrophyGobletUsedPopup_content");
    /// <summary>
    /// The shared frame; CauldronTabMediator passes one of the two contents below with it,
    /// depending on the phase.
    /// </summary>
    public static readonly Dialog CauldronWindow = Dialog.CreateModal("CauldronWindow", baseLayer: 4800);
    public static readonly Dialog CauldronWindowBrewingContent = Dialog.CreateNonModal("CauldronWindowBrewing_content");
    public static readonly Dialog CauldronWindowStudyingContent = Dialog.CreateNonModal("CauldronWindowStudying_content");
    public static readonly Dialog MagicAcademyCauldron_content = Dialog.CreateNonModal("MagicAcademyCauldron_content");
    public static readonly Dialog CauldronActiveEffectTooltip = Dialog.CreateNonModal("CauldronActiveEffectTooltip");
    public static readonly Dialog CauldronIngredientTooltip = Dialog.CreateNonModal("CauldronIngredientTooltip");
    public static readonly Dialog ResearchDiplomasTooltip = Dialog.CreateNonModal("ResearchDiplomasTooltip");
    public static readonly Dialog SpellFragmentRefundTooltip = Dialog.CreateNonModal("SpellFragmentRefundTooltip");
    public static readonly Dialog WitchPointsCostsTooltip = Dialog.CreateNonModal("WitchPointsCostsTooltip");
}
