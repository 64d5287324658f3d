/*
 * Declares the dialogs for trading, each created once as non-modal and shared by all callers. The
 * type argument is the data that must be passed on opening; dialogs without one take none. The
 * class is partial, so its namespace must stay that of the dialogs, not that of trading.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Trade;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// Needs the city entity for which it is opened.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityTrader = Dialog<ICityEntity>.CreateNonModal("City_building_trader");
    public static readonly Dialog TabMerchant = Dialog.CreateNonModal("Merchant_content");
    public static readonly Dialog MerchantCreateOffer = Dialog.CreateNonModal("MerchantCreateOffer");
    public static readonly Dialog MerchantCreateOfferContent = Dialog.CreateNonModal("MerchantCreateOffer_content");
    /// <summary>
    /// The merchant has separate dialogs for demand and offer, whereas the trader uses one for
    /// both.
    /// </summary>
    public static readonly Dialog<GoodSelectionData> MerchantGoodSelectionDemand =
        Dialog<GoodSelectionData>.CreateNonModal("MerchantGoodSelectionDemand");
    /// <summary>
    /// Takes the same data as the dialog above, but has its own name with the ending "_content".
    /// </summary>
    public static readonly Dialog<GoodSelectionData> MerchantGoodSelectionDemandContent =
        Dialog<GoodSelectionData>.CreateNonModal("MerchantGoodSelectionDemand_content");
    public static readonly Dialog<GoodSelectionData> MerchantGoodSelectionOffer =
        Dialog<GoodSelectionData>.CreateNonModal("MerchantGoodSelectionOffer");
    public static readonly Dialog<GoodSelectionData> MerchantGoodSelectionOfferContent =
        Dialog<GoodSelectionData>.CreateNonModal("MerchantGoodSelectionOffer_content");
    public static readonly Dialog TabTraderCreateOffer = Dialog.CreateNonModal("TraderCreateOffer_content");
    /// <summary>
    /// CreateOfferTraderMediator opens this for either side, so it must rely on the callback in its
    /// data and not assume a side.
    /// </summary>
    public static readonly Dialog<GoodSelectionData> TraderGoodSelection =
        Dialog<GoodSelectionData>.CreateNonModal("TraderGoodSelection");
    public static readonly Dialog<GoodSelectionData> TraderGoodSelectionContent =
        Dialog<GoodSelectionData>.CreateNonModal("TraderGoodSelection_content");
    /// <summary>
    /// For the tabs, the prefix "Tab" is only in the field name and not in the string.
    /// </summary>
    public static readonly Dialog TabTraderMyOffers = Dialog.CreateNonModal("TraderMyOffers_content");
    public static readonly Dialog TabTraderOffers = Dialog.CreateNonModal("TraderOffers_content");
    public static readonly Dialog TabTraderWholeseller = Dialog.CreateNonModal("TraderWholeseller_content");
}
