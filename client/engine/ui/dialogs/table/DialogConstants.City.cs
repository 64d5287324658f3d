/*
 * Declares the dialog descriptors for city buildings, inventory, crafting, trade, settings and
 * units, as another part of the static DialogConstants table. Building windows are keyed by
 * building kind and take the ICityEntity they show, while the Tab fields are contents with no
 * window entry of the same name here. Where the parameter type is imported above, the descriptor
 * is typed and the compiler checks the caller. Elsewhere it is Dialog<object>, and the trailing
 * comment is the contract between the opener and the code that casts the parameter. Some strings
 * occur twice or differ from their field's name, so check both before renaming or removing an
 * entry.
 */
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.City.BuildMenu.Boosts;
using Tessary.Client.Game.Model.Army;
using Tessary.Client.Game.Model.Premium;
using Tessary.Client.Game.Social.Crm;

namespace Tessary.Client.Engine.Ui.Dialogs;

// The city, its buildings, the inventory and trade.
public static partial class DialogConstants
{
    /// <summary>
    /// Takes the ICityEntity as a plain object, although the building windows below use the typed
    /// Dialog&lt;ICityEntity&gt;. An opener that passes something else still compiles.
    /// </summary>
    public static readonly Dialog<object> SpendAwKp = Dialog<object>.CreateNonModal("AncientWonderKpSpending"); // ICityEntity
    public static readonly Dialog<object> SpendAwKpContent =
        Dialog<object>.CreateNonModal("AncientWonderKpSpending_content"); // ICityEntity
    /// <summary>
    /// The Tab fields name contents, as their "_content" strings show, so they are not windows to
    /// be opened by themselves.
    /// </summary>
    public static readonly Dialog TabArmory = Dialog.CreateNonModal("Armory_content");
    public static readonly Dialog TabBarracksArmy = Dialog.CreateNonModal("BarracksArmy_content");
    public static readonly Dialog TabBarracksProduction = Dialog.CreateNonModal("BarracksProduction_content");
    /// <summary>
    /// Window and content share one typed parameter, BoostedGoodInfoPopupParameter, so changing
    /// that type affects both declarations and their callers at compile time.
    /// </summary>
    public static readonly Dialog<BoostedGoodInfoPopupParameter> BoostedProductionWarningPopup =
        Dialog<BoostedGoodInfoPopupParameter>.CreateNonModal("BoostedProductionWarningPopup");
    public static readonly Dialog<BoostedGoodInfoPopupParameter> BoostedProductionWarningPopupContent =
        Dialog<BoostedGoodInfoPopupParameter>.CreateNonModal("BoostedProductionWarningPopup_content");
    /// <summary>
    /// Building and BuildingWithID carry the same string, "Building". They differ in the parameter:
    /// none here, an ICrmCallToAction in the other. Renaming the dialog means changing both.
    /// </summary>
    public static readonly Dialog Building = Dialog.CreateNonModal("Building");
    public static readonly Dialog<ICrmCallToAction> BuildingWithID = Dialog<ICrmCallToAction>.CreateNonModal("Building");
    public static readonly Dialog TabBuildingOverview = Dialog.CreateNonModal("BuildingOverview_content");
    /// <summary>
    /// A slot and its scroll view are two descriptors; the inventory fields further down follow the
    /// same split.
    /// </summary>
    public static readonly Dialog BuildingSlot = Dialog.CreateNonModal("BuildingSlot_content");
    public static readonly Dialog BuildingSlotScrollView = Dialog.CreateNonModal("BuildingSlotScrollView_content");
    /// <summary>
    /// The field says Build but the string says "BuyExpansionWindow". The parameter is the
    /// GridPosition, so the opener must know the place before it opens the window.
    /// </summary>
    public static readonly Dialog<GridPosition> BuildExpansion = Dialog<GridPosition>.CreateNonModal("BuyExpansionWindow");
    /// <summary>
    /// Start of the windows for single buildings. Each has its own string beginning with
    /// "City_building_", apart from culture, which two fields share. A new building kind needs a
    /// field here as well as code that selects it.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityAcademy =
        Dialog<ICityEntity>.CreateNonModal("City_building_academy");
    public static readonly Dialog<ICityEntity> CityEntityAncientWonder =
        Dialog<ICityEntity>.CreateNonModal("City_building_ancient_wonder");
    public static readonly Dialog<ICityEntity> CityEntityArmory = Dialog<ICityEntity>.CreateNonModal("City_building_armory");
    public static readonly Dialog<ICityEntity> CityEntityCulture =
        Dialog<ICityEntity>.CreateNonModal("City_building_culture");
    /// <summary>
    /// Same string and parameter type as CityEntityCulture, so a changed string in one field must
    /// be copied to the other to keep both on one window.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityCultureResidential =
        Dialog<ICityEntity>.CreateNonModal("City_building_culture");
    public static readonly Dialog<ICityEntity> CityEntityExpiring =
        Dialog<ICityEntity>.CreateNonModal("City_building_expiring");
    public static readonly Dialog<ICityEntity> CityEntityGoods = Dialog<ICityEntity>.CreateNonModal("City_building_goods");
    public static readonly Dialog<ICityEntity> CityEntityMainhall =
        Dialog<ICityEntity>.CreateNonModal("City_building_main_building");
    /// <summary>
    /// The string uses "military" for the barracks. In the same way, supplies below use
    /// "production" and residences "residential", so the string cannot be worked out from the
    /// field.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityBarrack =
        Dialog<ICityEntity>.CreateNonModal("City_building_military");
    /// <summary>
    /// The one entry of this group declared with object: it expects an ICityEntityConfig, not an
    /// ICityEntity. Passing an ICityEntity compiles all the same.
    /// </summary>
    public static readonly Dialog<object> CityEntityOtherAncientWonder =
        Dialog<object>.CreateNonModal("City_building_other_ancient_wonder"); // ICityEntityConfig
    public static readonly Dialog<ICityEntity> CityEntityPortal = Dialog<ICityEntity>.CreateNonModal("City_building_portal");
    public static readonly Dialog<ICityEntity> CityEntitySupplies =
        Dialog<ICityEntity>.CreateNonModal("City_building_production");
    public static readonly Dialog<ICityEntity> CityEntityResidence =
        Dialog<ICityEntity>.CreateNonModal("City_building_residential");
    public static readonly Dialog<ICityEntity> CityEntityTrader = Dialog<ICityEntity>.CreateNonModal("City_building_trader");
    public static readonly Dialog<ICityEntity> CityEntityWorkerHut =
        Dialog<ICityEntity>.CreateNonModal("City_building_worker_hut");
    /// <summary>
    /// The matching window, ConfirmationPopupSetBuildingMovement, is declared in the common part of
    /// the table. Its string begins with "ConfirmationPopup", while this one begins with
    /// "Confirmation".
    /// </summary>
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopupSetBuildingMovementContent =
        Dialog<ConfirmationPopupParam>.CreateModal("ConfirmationSetBuildingMovement_content");
    public static readonly Dialog CraftingContent = Dialog.CreateNonModal("Crafting_content");
    public static readonly Dialog CraftingItemDetail = Dialog.CreateNonModal("CraftingItemDetail");
    public static readonly Dialog TabCultureInfo = Dialog.CreateNonModal("CultureInfo_content");
    /// <summary>
    /// Window and content expect different types: a DisenchantConfirmationPopupParam here and an
    /// IInventoryItem for the content. As both are declared as object, the compiler does not notice
    /// a swap.
    /// </summary>
    public static readonly Dialog<object> DisenchantConfirmationPopup =
        Dialog<object>.CreateModal("DisenchantConfirmationPopup"); // DisenchantConfirmationPopupParam
    public static readonly Dialog<object> DisenchantConfirmationPopupContent =
        Dialog<object>.CreateModal("DisenchantConfirmationPopup_content"); // IInventoryItem
    /// <summary>
    /// The window is modal with a baseLayer, its content neither. Both expect the same ICityEntity.
    /// </summary>
    public static readonly Dialog<object> EvolvingStageOverview =
        Dialog<object>.CreateModal("EvolvingStageOverview", baseLayer: 4800); // ICityEntity
    public static readonly Dialog<object> EvolvingStageOverviewContent =
        Dialog<object>.CreateNonModal("EvolvingStageOverview_content"); // ICityEntity
    /// <summary>
    /// The expiring building has three contents, one each for expired, idle and producing, with the
    /// state visible in the field's name. The idle one has the string
    /// "ExpiringBuildingProduction_content", which is easily taken for the producing one.
    /// </summary>
    public static readonly Dialog TabExpiringBuildingExpiredView = Dialog.CreateNonModal("ExpiringBuildingExpired_content");
    public static readonly Dialog TabGoodsExpiringBuildingIdleView = Dialog.CreateNonModal("ExpiringBuildingProduction_content");
    public static readonly Dialog TabGoodsExpiringBuildingProducingView =
        Dialog.CreateNonModal("ExpiringBuildingProductionRunning_content");
    public static readonly Dialog Inventory = Dialog.CreateNonModal("Inventory");
    public static readonly Dialog InventoryBuildingScrollView = Dialog.CreateNonModal("InventoryBuildingScrollView_content");
    public static readonly Dialog InventoryBuildingSlot = Dialog.CreateNonModal("InventoryBuildingSlot_content");
    /// <summary>
    /// Expects a whole IList of IInventoryItem, not one item; the same holds for the city entity
    /// info and SpellInfoPopup below. A single item would compile and then fail a cast to the list.
    /// </summary>
    public static readonly Dialog<object> InventoryInstantItemInfo =
        Dialog<object>.CreateNonModal("InventoryInstantItemInfo"); // IList<IInventoryItem>
    public static readonly Dialog<object> InventoryInstantItemInfoContent =
        Dialog<object>.CreateNonModal("InventoryInstantItemInfo_content"); // IList<IInventoryItem>
    public static readonly Dialog InventoryInstantScrollView = Dialog.CreateNonModal("InventoryInstantScrollView_content");
    public static readonly Dialog InventoryInstantSlot = Dialog.CreateNonModal("InventoryInstantSlot_content");
    /// <summary>
    /// The string is the general "InventoryItemInfo", although the field speaks of city entities.
    /// InventoryInstantItemInfo above is the separate dialog for instant items.
    /// </summary>
    public static readonly Dialog<object> InventoryCityEntityItemInfo =
        Dialog<object>.CreateNonModal("InventoryItemInfo"); // IList<IInventoryItem>
    public static readonly Dialog<object> InventoryCityEntityItemInfoContent =
        Dialog<object>.CreateNonModal("InventoryItemInfo_content"); // IList<IInventoryItem>
    public static readonly Dialog InventorySorceriesScrollView = Dialog.CreateNonModal("InventorySorceriesScrollView_content");
    public static readonly Dialog InventorySpellsScrollView = Dialog.CreateNonModal("InventorySpellsScrollView_content");
    /// <summary>
    /// This field and the next differ only in the case of one letter. KnowledgepointsAdd, with a
    /// small p, is the window, and KnowledgePointsAdd is its content. Both have the type Dialog, so
    /// mixing them up compiles.
    /// </summary>
    public static readonly Dialog KnowledgepointsAdd = Dialog.CreateNonModal("KnowledgePointsAdd");
    public static readonly Dialog KnowledgePointsAdd = Dialog.CreateNonModal("KnowledgePointsAdd_content");
    public static readonly Dialog MagicAcademyProduction_content = Dialog.CreateNonModal("MagicAcademyProduction_content");
    public static readonly Dialog TabMainhalloverviewContent = Dialog.CreateNonModal("MainHallOverview_content");
    public static readonly Dialog TabMainhallrelicsContent = Dialog.CreateNonModal("MainHallRelics_content");
    /// <summary>
    /// The window expects a BuildingHint; its content entry is declared without a parameter.
    /// </summary>
    public static readonly Dialog<object> MentorAdvicePopup = Dialog<object>.CreateNonModal("MentorAdvice"); // BuildingHint
    public static readonly Dialog MentorAdviceContent = Dialog.CreateNonModal("MentorAdvice_content");
    /// <summary>
    /// The merchant's tab is a content, while creating an offer has a window and a content of its
    /// own. The trader further down has tabs for the same job.
    /// </summary>
    public static readonly Dialog TabMerchant = Dialog.CreateNonModal("Merchant_content");
    public static readonly Dialog MerchantCreateOffer = Dialog.CreateNonModal("MerchantCreateOffer");
    public static readonly Dialog MerchantCreateOfferContent = Dialog.CreateNonModal("MerchantCreateOffer_content");
    /// <summary>
    /// Demand and offer are two dialogs with the same GoodSelectionData parameter, so nothing but
    /// the chosen field tells them apart. TraderGoodSelection is a third one with that parameter
    /// type.
    /// </summary>
    public static readonly Dialog<object> MerchantGoodSelectionDemand =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionDemand"); // GoodSelectionData
    public static readonly Dialog<object> MerchantGoodSelectionDemandContent =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionDemand_content"); // GoodSelectionData
    public static readonly Dialog<object> MerchantGoodSelectionOffer =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionOffer"); // GoodSelectionData
    public static readonly Dialog<object> MerchantGoodSelectionOfferContent =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionOffer_content"); // GoodSelectionData
    public static readonly Dialog TabPortaloverviewContent = Dialog.CreateNonModal("PortalOverview_content");
    public static readonly Dialog TabPortalProductionContent = Dialog.CreateNonModal("PortalProduction_content");
    /// <summary>
    /// Modal and typed, so the opener must supply PremiumConfirmationParams. The content entry
    /// takes none and is non-modal.
    /// </summary>
    public static readonly Dialog<PremiumConfirmationParams> BuyWithPremiumConfirmation =
        Dialog<PremiumConfirmationParams>.CreateModal("PremiumConfirmation");
    public static readonly Dialog BuyWithPremiumConfirmationContent = Dialog.CreateNonModal("PremiumConfirmation_content");
    /// <summary>
    /// Goods and supplies each have their own idle content, but there is one content for running
    /// production between them.
    /// </summary>
    public static readonly Dialog TabGoodsBuildingIdleView = Dialog.CreateNonModal("ProductionGoods_content");
    public static readonly Dialog TabProducingView = Dialog.CreateNonModal("ProductionRunning_content");
    public static readonly Dialog TabProductionBuildingIdleView = Dialog.CreateNonModal("ProductionSupplies_content");
    /// <summary>
    /// Selling has two dialogs for the same ICityEntity: this non-modal one with a baseLayer, and
    /// the modal SellConfirmation without one.
    /// </summary>
    public static readonly Dialog<ICityEntity> SellBuilding =
        Dialog<ICityEntity>.CreateNonModal("SellBuilding", baseLayer: 4800);
    public static readonly Dialog SellBuildingContent = Dialog.CreateNonModal("SellBuilding_content");
    public static readonly Dialog<ICityEntity> SellConfirmation = Dialog<ICityEntity>.CreateModal("SellConfirmation");
    public static readonly Dialog SellConfirmationContent = Dialog.CreateNonModal("SellConfirmation_content");
    /// <summary>
    /// One settings window with four contents: account, gameplay, help and social, and more. The
    /// window's string is just "Settings".
    /// </summary>
    public static readonly Dialog SettingsWindow = Dialog.CreateNonModal("Settings");
    public static readonly Dialog SettingsAccount = Dialog.CreateNonModal("SettingsAccount_content");
    public static readonly Dialog SettingsGameplay = Dialog.CreateNonModal("SettingsGameplay_content");
    public static readonly Dialog SettingsHelpSocial = Dialog.CreateNonModal("SettingsHelpSocial_content");
    public static readonly Dialog SettingsMore = Dialog.CreateNonModal("SettingsMore_content");
    public static readonly Dialog<object> SpellInfoPopup = Dialog<object>.CreateNonModal("SpellInfo"); // IList<IInventoryItem>
    public static readonly Dialog SpellInfoContent = Dialog.CreateNonModal("SpellInfo_content");
    public static readonly Dialog SubscribeNewsletter = Dialog.CreateNonModal("SubscribeNewsletter");
    public static readonly Dialog SubscribeNewsletterContent = Dialog.CreateNonModal("SubscribeNewsletter_content");
    /// <summary>
    /// The field doubles the word Confirmation, while the string names the teleport spell. The
    /// expected type is Parameter, nested in TeleportSpellConfirmationContent, so a bare
    /// "Parameter" in a search is ambiguous.
    /// </summary>
    public static readonly Dialog<object> TeleportConfirmationConfirmation =
        Dialog<object>.CreateNonModal("TeleportSpellConfirmation"); // TeleportSpellConfirmationContent.Parameter
    public static readonly Dialog<object> TeleportConfirmationConfirmationContent =
        Dialog<object>.CreateNonModal("TeleportSpellConfirmation_content"); // TeleportSpellConfirmationContent.Parameter
    /// <summary>
    /// Look for "TimeReduction" rather than the field's name; the parameter type,
    /// TimeReductionWindowParameter, follows the string.
    /// </summary>
    public static readonly Dialog<object> ReduceTime =
        Dialog<object>.CreateNonModal("TimeReduction"); // TimeReductionWindowParameter
    public static readonly Dialog<object> ReduceTimeContent =
        Dialog<object>.CreateNonModal("TimeReduction_content"); // TimeReductionWindowParameter
    public static readonly Dialog TabTraderCreateOffer = Dialog.CreateNonModal("TraderCreateOffer_content");
    public static readonly Dialog<object> TraderGoodSelection =
        Dialog<object>.CreateNonModal("TraderGoodSelection"); // GoodSelectionData
    public static readonly Dialog<object> TraderGoodSelectionContent =
        Dialog<object>.CreateNonModal("TraderGoodSelection_content"); // GoodSelectionData
    public static readonly Dialog TabTraderMyOffers = Dialog.CreateNonModal("TraderMyOffers_content");
    public static readonly Dialog TabTraderOffers = Dialog.CreateNonModal("TraderOffers_content");
    /// <summary>
    /// The spelling "Wholeseller" is the same in field and string; correct one and the two no
    /// longer match in a search.
    /// </summary>
    public static readonly Dialog TabTraderWholeseller = Dialog.CreateNonModal("TraderWholeseller_content");
    /// <summary>
    /// Takes the IUnitConfig, which describes a kind of unit, whereas HealUnit below expects a
    /// BattleResultSlotData.
    /// </summary>
    public static readonly Dialog<IUnitConfig> UnitInfoPopup = Dialog<IUnitConfig>.CreateNonModal("UnitInfo");
    public static readonly Dialog UnitInfoContent = Dialog.CreateNonModal("UnitInfo_content");
    public static readonly Dialog<object> HealUnit = Dialog<object>.CreateNonModal("UnitInstantHeal"); // BattleResultSlotData
    public static readonly Dialog<object> HealUnitContent =
        Dialog<object>.CreateNonModal("UnitInstantHeal_content"); // BattleResultSlotData
    /// <summary>
    /// Two contents with nearly the same name: "UpgradeBuilding" here and "UpgradingBuilding" on
    /// the next entry. Check the ending when choosing one.
    /// </summary>
    public static readonly Dialog TabUpgradeBuilding = Dialog.CreateNonModal("UpgradeBuilding_content");
    public static readonly Dialog TabUpgradingBuilding = Dialog.CreateNonModal("UpgradingBuilding_content");
    /// <summary>
    /// The window expects the ICityEntity. It has two contents, the normal one and the expired one,
    /// and neither is declared with a parameter.
    /// </summary>
    public static readonly Dialog<object> WishingWell = Dialog<object>.CreateNonModal("WishingWell"); // ICityEntity
    public static readonly Dialog WishingWellContent = Dialog.CreateNonModal("WishingWell_content");
    public static readonly Dialog WishingWellExpiredContent = Dialog.CreateNonModal("WishingWellExpired_content");
    public static readonly Dialog TabWorkerHut = Dialog.CreateNonModal("WorkerHut_content");
}
