/*
 * Gives the shop's controllers and the store callbacks write access to the state they share, such
 * as products, prices and the flags of a request still under way.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

public interface IPremiumShopModelSetters
{
    void SetCashShopGroups(IReadOnlyList<ICashShopGroup> groups);

    void SetPaymentProducts(IReadOnlyList<PaymentProduct> products);

    void SetRequestInProgressStatus(bool value);

    void SetGiftCashShopGroup(ICashShopGroup? group);

    /// <summary>
    /// Null clears the products once they are parsed.
    /// </summary>
    void SetCashShopStartupDataToParse(CashShopVO? data);

    void SetShouldOpenShopServiceShop(bool value);

    /// <summary>Whether the shop opens at the daily gift next time.</summary>
    void SetShouldScrollToGift(bool value);

    void SetShouldShowLoadingBlocker(bool value);

    void SetShouldQueryForNextPurchase(bool value);
}
