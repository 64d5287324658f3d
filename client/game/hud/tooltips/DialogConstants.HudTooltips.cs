/*
 * Names the non-modal dialogs that the HUD's tooltips use. A tooltip class such as TextTooltip
 * hands its constant to its base class together with the type of its data. Dialog<T> states the
 * type of the parameter in the constant itself, while a plain Dialog states none. The fields are
 * static and readonly, so those who use a constant share one instance.
 */
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog CoinStorageTooltip = Dialog.CreateNonModal("CoinStorageTooltip");
    /// <summary>
    /// The string here and in the next two fields lacks the ending "Tooltip" of the field name. The
    /// string is what CreateNonModal receives, so renaming a field does not rename its dialog.
    /// </summary>
    public static readonly Dialog CombinedCultureBonusInfoTooltip = Dialog.CreateNonModal("CombinedCultureBonusInfo");
    public static readonly Dialog CultureBonusInfoTooltip = Dialog.CreateNonModal("CultureBonusInfo");
    public static readonly Dialog CultureInfoTooltip = Dialog.CreateNonModal("CultureInfo");
    public static readonly Dialog GoodsOverviewTooltip = Dialog.CreateNonModal("GoodsOverviewTooltip");
    public static readonly Dialog KnowledgePointInfoTooltip = Dialog.CreateNonModal("KnowledgePointInfoTooltip");
    public static readonly Dialog<string> LowPaddingTextTooltipBottom =
        Dialog<string>.CreateNonModal("LowPaddingTextTooltipBottom");
    public static readonly Dialog<string> LowPaddingTextTooltipTop = Dialog<string>.CreateNonModal("LowPaddingTextTooltipTop");
    public static readonly Dialog MagicAcademyQueueProductionSlotTooltip =
        Dialog.CreateNonModal("MagicAcademyQueueProductionSlotTooltip");
    /// <summary>
    /// The dialog's own name has "Info" in it, unlike the field.
    /// </summary>
    public static readonly Dialog PopulationTooltip = Dialog.CreateNonModal("PopulationInfoTooltip");
    public static readonly Dialog<ProsperityRequirementFactorTooltipParam> ProsperityRequirementFactorTooltip =
        Dialog<ProsperityRequirementFactorTooltipParam>.CreateNonModal("ProsperityRequirementFactorTooltip");
    public static readonly Dialog ProvisionHUDPickerTooltip = Dialog.CreateNonModal("ProvisionHUDPickerTooltip");
    public static readonly Dialog QueueProductionSlotTooltip = Dialog.CreateNonModal("QueueProductionSlotTooltip");
    public static readonly Dialog RelicOverviewTooltip = Dialog.CreateNonModal("RelicOverviewTooltip");
    /// <summary>
    /// Differs from RelicOverviewTooltip by a single letter, both in the field and in the string.
    /// </summary>
    public static readonly Dialog RelicsOverviewTooltip = Dialog.CreateNonModal("RelicsOverviewTooltip");
    public static readonly Dialog RelicTooltip = Dialog.CreateNonModal("RelicTooltip");
    public static readonly Dialog<RequirementContextTooltipParam> RequirementContextTooltip =
        Dialog<RequirementContextTooltipParam>.CreateNonModal("RequirementContextTooltip");
    public static readonly Dialog RequirementsInfoTooltip = Dialog.CreateNonModal("RequirementsInfoTooltip");
    public static readonly Dialog ResourceCollectionTooltip = Dialog.CreateNonModal("ResourceCollectionTooltip");
    public static readonly Dialog<IResourceInfo[]> ResourceInfoListTooltip =
        Dialog<IResourceInfo[]>.CreateNonModal("ResourceInfoListTooltip");
    /// <summary>
    /// Entries of this array may be null, unlike those of ResourceInfoListTooltip, so content that
    /// reads it has to allow for gaps.
    /// </summary>
    public static readonly Dialog<IResourceInfo?[]> ResourceInfoTooltip =
        Dialog<IResourceInfo?[]>.CreateNonModal("ResourceInfoTooltip");
    /// <summary>
    /// Declared without a parameter type, although the ResourceTooltip class pairs it with a
    /// Resource. The type of the data is therefore stated in that class and not here.
    /// </summary>
    public static readonly Dialog ResourceTooltip = Dialog.CreateNonModal("ResourceTooltip");
    public static readonly Dialog ResourceTooltipWithExtraDescription =
        Dialog.CreateNonModal("ResourceTooltipWithExtraDescription");
    public static readonly Dialog<ISpell> SpellTooltip = Dialog<ISpell>.CreateNonModal("SpellTooltip");
    public static readonly Dialog SupplyStorageTooltip = Dialog.CreateNonModal("SupplyStorageTooltip");
    /// <summary>
    /// Takes the finished text. The TextTooltip class can also translate a key and pass on the
    /// result.
    /// </summary>
    public static readonly Dialog<string> TextTooltip = Dialog<string>.CreateNonModal("TextTooltip");
    public static readonly Dialog<TextWithTitleAndResourceTooltipParams> TextWithTitleAndResourceTooltip =
        Dialog<TextWithTitleAndResourceTooltipParams>.CreateNonModal("TextWithTitleAndResourceTooltip");
    public static readonly Dialog<TextWithTitleTooltipParams> TextWithTitleTooltip =
        Dialog<TextWithTitleTooltipParams>.CreateNonModal("TextWithTitleTooltip");
}
