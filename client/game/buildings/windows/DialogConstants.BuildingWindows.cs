/*
 * Declares the dialogs of the building windows, their tabs and related popups as static fields,
 * each tying a scene name to a modal or non-modal kind and, where the window needs input, to a
 * parameter type. Code can use a field directly, but CityEntityTypeToDialogMapping finds building
 * windows by field name through reflection. A field's name is therefore data as well as code:
 * renaming one compiles, yet breaks a settings entry that still holds the old name. No initialiser
 * here reads another field, so the order of the declarations does not matter.
 */
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// Tab and content dialogs such as this one use the untyped Dialog, so they take no parameter
    /// when opened. The mapping asks for Dialog&lt;ICityEntity&gt; and so cannot use them as a
    /// building's window.
    /// </summary>
    public static readonly Dialog TabArmory = Dialog.CreateNonModal("Armory_content");
    public static readonly Dialog TabBarracksArmy = Dialog.CreateNonModal("BarracksArmy_content");
    public static readonly Dialog TabBarracksProduction = Dialog.CreateNonModal("BarracksProduction_content");
    /// <summary>
    /// The CityEntity fields share the type Dialog&lt;ICityEntity&gt;, which
    /// GetDialogForCityEntityType requests by reflection. A settings entry with DialogToOpen
    /// "CityEntityAcademy" leads here and so to the scene "City_building_academy"; the entry must
    /// hold the field name, not the scene name.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityAcademy = Dialog<ICityEntity>.CreateNonModal("City_building_academy");
    public static readonly Dialog<ICityEntity> CityEntityArmory = Dialog<ICityEntity>.CreateNonModal("City_building_armory");
    public static readonly Dialog<ICityEntity> CityEntityCulture = Dialog<ICityEntity>.CreateNonModal("City_building_culture");
    /// <summary>
    /// Uses the same scene as CityEntityCulture but is a separate Dialog object, so settings can
    /// name either field. A change to the scene affects both.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityCultureResidential =
        Dialog<ICityEntity>.CreateNonModal("City_building_culture");
    public static readonly Dialog<ICityEntity> CityEntityExpiring = Dialog<ICityEntity>.CreateNonModal("City_building_expiring");
    public static readonly Dialog<ICityEntity> CityEntityGoods = Dialog<ICityEntity>.CreateNonModal("City_building_goods");
    /// <summary>
    /// Field and scene names differ here, as they do for CityEntityBarrack and CityEntitySupplies.
    /// Search for the scene by its string, "City_building_main_building", and for the settings
    /// entry by the field name.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityMainhall =
        Dialog<ICityEntity>.CreateNonModal("City_building_main_building");
    public static readonly Dialog<ICityEntity> CityEntityBarrack = Dialog<ICityEntity>.CreateNonModal("City_building_military");
    public static readonly Dialog<ICityEntity> CityEntityPortal = Dialog<ICityEntity>.CreateNonModal("City_building_portal");
    public static readonly Dialog<ICityEntity> CityEntitySupplies =
        Dialog<ICityEntity>.CreateNonModal("City_building_production");
    public static readonly Dialog<ICityEntity> CityEntityResidence =
        Dialog<ICityEntity>.CreateNonModal("City_building_residential");
    public static readonly Dialog<ICityEntity> CityEntityWorkerHut =
        Dialog<ICityEntity>.CreateNonModal("City_building_worker_hut");
    /// <summary>
    /// Despite its "_content" scene name this is a modal dialog with a parameter, unlike the
    /// untyped, non-modal content dialogs around it. The caller has to supply a
    /// ConfirmationPopupParam.
    /// </summary>
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopupSetBuildingMovementContent =
        Dialog<ConfirmationPopupParam>.CreateModal("ConfirmationSetBuildingMovement_content");
    public static readonly Dialog TabCultureInfo = Dialog.CreateNonModal("CultureInfo_content");
    public static readonly Dialog TabExpiringBuildingExpiredView = Dialog.CreateNonModal("ExpiringBuildingExpired_content");
    public static readonly Dialog TabGoodsExpiringBuildingIdleView = Dialog.CreateNonModal("ExpiringBuildingProduction_content");
    public static readonly Dialog TabGoodsExpiringBuildingProducingView =
        Dialog.CreateNonModal("ExpiringBuildingProductionRunning_content");
    /// <summary>
    /// Differs from the next field only in the case of one letter, and C# treats the two as
    /// distinct. This one opens "KnowledgePointsAdd", the other "KnowledgePointsAdd_content", so a
    /// slip in the case still compiles but opens the other scene.
    /// </summary>
    public static readonly Dialog KnowledgepointsAdd = Dialog.CreateNonModal("KnowledgePointsAdd");
    public static readonly Dialog KnowledgePointsAdd = Dialog.CreateNonModal("KnowledgePointsAdd_content");
    public static readonly Dialog MagicAcademyProduction_content = Dialog.CreateNonModal("MagicAcademyProduction_content");
    public static readonly Dialog TabMainhalloverviewContent = Dialog.CreateNonModal("MainHallOverview_content");
    public static readonly Dialog TabMainhallrelicsContent = Dialog.CreateNonModal("MainHallRelics_content");
    public static readonly Dialog<BuildingHint> MentorAdvicePopup = Dialog<BuildingHint>.CreateNonModal("MentorAdvice");
    public static readonly Dialog MentorAdviceContent = Dialog.CreateNonModal("MentorAdvice_content");
    public static readonly Dialog TabPortaloverviewContent = Dialog.CreateNonModal("PortalOverview_content");
    public static readonly Dialog TabPortalProductionContent = Dialog.CreateNonModal("PortalProduction_content");
    /// <summary>
    /// The modal dialog carries the PremiumConfirmationParams, while the content dialog below it
    /// takes nothing. Data for the confirmation therefore has to be passed when this one is opened.
    /// </summary>
    public static readonly Dialog<PremiumConfirmationParams> BuyWithPremiumConfirmation =
        Dialog<PremiumConfirmationParams>.CreateModal("PremiumConfirmation");
    public static readonly Dialog BuyWithPremiumConfirmationContent = Dialog.CreateNonModal("PremiumConfirmation_content");
    public static readonly Dialog TabGoodsBuildingIdleView = Dialog.CreateNonModal("ProductionGoods_content");
    public static readonly Dialog TabProducingView = Dialog.CreateNonModal("ProductionRunning_content");
    public static readonly Dialog TabProductionBuildingIdleView = Dialog.CreateNonModal("ProductionSupplies_content");
    /// <summary>
    /// Passes its own base layer, where the other dialogs declared here keep the default of
    /// CreateNonModal. The confirmation for a sale is a separate, modal dialog, SellConfirmation.
    /// </summary>
    public static readonly Dialog<ICityEntity> SellBuilding = Dialog<ICityEntity>.CreateNonModal("SellBuilding", baseLayer: 4800);
    public static readonly Dialog SellBuildingContent = Dialog.CreateNonModal("SellBuilding_content");
    public static readonly Dialog<ICityEntity> SellConfirmation = Dialog<ICityEntity>.CreateModal("SellConfirmation");
    public static readonly Dialog SellConfirmationContent = Dialog.CreateNonModal("SellConfirmation_content");
    public static readonly Dialog<IList<IInventoryItem>> SpellInfoPopup =
        Dialog<IList<IInventoryItem>>.CreateNonModal("SpellInfo");
    public static readonly Dialog SpellInfoContent = Dialog.CreateNonModal("SpellInfo_content");
    public static readonly Dialog<IUnitConfig> UnitInfoPopup = Dialog<IUnitConfig>.CreateNonModal("UnitInfo");
    public static readonly Dialog UnitInfoContent = Dialog.CreateNonModal("UnitInfo_content");
    public static readonly Dialog TabUpgradeBuilding = Dialog.CreateNonModal("UpgradeBuilding_content");
    public static readonly Dialog TabUpgradingBuilding = Dialog.CreateNonModal("UpgradingBuilding_content");
    public static readonly Dialog<ICityEntity> WishingWell = Dialog<ICityEntity>.CreateNonModal("WishingWell");
    public static readonly Dialog WishingWellContent = Dialog.CreateNonModal("WishingWell_content");
    public static readonly Dialog WishingWellExpiredContent = Dialog.CreateNonModal("WishingWellExpired_content");
    public static readonly Dialog TabWorkerHut = Dialog.CreateNonModal("WorkerHut_content");
    public static readonly Dialog HelpManaContent = Dialog.CreateNonModal("help_mana_content");
    /// <summary>
    /// The scene name bears no likeness to the field name, so a search for "ManaTooltip" among the
    /// scenes will not lead to "EarlyCollect".
    /// </summary>
    public static readonly Dialog ManaTooltip = Dialog.CreateNonModal("EarlyCollect");
    public static readonly Dialog RelicBoostTooltip = Dialog.CreateNonModal("RelicBoostTooltip");
}
