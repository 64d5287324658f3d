namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<ICityEntity> CityEntityTrader = Dialog<ICityEntity>.CreateNonModal("City_building_trader");
    public static readonly Dialog TabMerchant = Dialog.CreateNonModal("Merchant_content");
    public static readonly Dialog MerchantCreateOffer = Dialog.CreateNonModal("MerchantCreateOffer");
    public static readonly Dialog MerchantCreateOfferContent = Dialog.CreateNonModal("MerchantCreateOffer_content");
    public static readonly Dialog<object> MerchantGoodSelectionDemand =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionDemand"); // GoodSelectionData
    public static readonly Dialog<object> MerchantGoodSelectionDemandContent =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionDemand_content"); // GoodSelectionData
    public static readonly Dialog<object> MerchantGoodSelectionOffer =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionOffer"); // GoodSelectionData
    public static readonly Dialog<object> MerchantGoodSelectionOfferContent =
        Dialog<object>.CreateNonModal("MerchantGoodSelectionOffer_content"); // GoodSelectionData
    public static readonly Dialog TabTraderCreateOffer = Dialog.CreateNonModal("TraderCreateOffer_content");
    public static readonly Dialog<object> TraderGoodSelection =
        Dialog<object>.CreateNonModal("TraderGoodSelection"); // GoodSelectionData
    public static readonly Dialog<object> TraderGoodSelectionContent =
        Dialog<object>.CreateNonModal("TraderGoodSelection_content"); // GoodSelectionData
    public static readonly Dialog TabTraderMyOffers = Dialog.CreateNonModal("TraderMyOffers_content");
    public static readonly Dialog TabTraderOffers = Dialog.CreateNonModal("TraderOffers_content");
    public static readonly Dialog TabTraderWholeseller = Dialog.CreateNonModal("TraderWholeseller_content");
}
