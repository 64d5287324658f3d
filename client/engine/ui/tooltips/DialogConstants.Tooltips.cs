using Tessary.Client.Engine.Ui.Tooltips.Buildings;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog CityEntityItemTooltip = Dialog.CreateNonModal("CityEntityItemTooltip");
    public static readonly Dialog DescriptionImageTooltip = Dialog.CreateNonModal("DescriptionImageTooltip");
    public static readonly Dialog DescriptionTooltip = Dialog.CreateNonModal("DescriptionTooltip");
    public static readonly Dialog EffectConfigTooltip = Dialog.CreateNonModal("EffectConfigTooltip");
    public static readonly Dialog<BuildingBonusRowTooltipParam> BuildingBonusRowTooltip =
        Dialog<BuildingBonusRowTooltipParam>.CreateNonModal("EffectConfigTooltip");
    public static readonly Dialog EventDailyPriceBuildingTooltip = Dialog.CreateNonModal("EventDailyPriceBuildingTooltip");
    public static readonly Dialog EventDailyPriceInstantsTooltip = Dialog.CreateNonModal("EventDailyPriceInstantsTooltip");
    public static readonly Dialog EventDailyPriceSetTooltip = Dialog.CreateNonModal("EventDailyPriceSetTooltip");
    public static readonly Dialog<MultipleProductionSetBonusTooltipParam> MultipleProductionSetBonusTooltip =
        Dialog<MultipleProductionSetBonusTooltipParam>.CreateModal("MultipleProductionSetBonusTooltip");
    public static readonly Dialog PetBuildingTooltip = Dialog.CreateNonModal("PetBuildingTooltip");
    public static readonly Dialog<ProductionTooltipParam> ProductionTooltip =
        Dialog<ProductionTooltipParam>.CreateNonModal("ProductionTooltip");
    public static readonly Dialog RankingOverviewTooltip = Dialog.CreateNonModal("RankingOverviewTooltip");
    public static readonly Dialog ShuffleEventSpecialPackageTooltip = Dialog.CreateNonModal("ShuffleEventSpecialPackageTooltip");
    public static readonly Dialog TrophyTooltip = Dialog.CreateNonModal("TrophyTooltip");
    public static readonly Dialog WitchPointsCostsTooltip = Dialog.CreateNonModal("WitchPointsCostsTooltip");
}
