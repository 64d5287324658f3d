using Tessary.Client.Core.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

public interface IPremiumShopModelDataProvider
{
    /// <summary>The products or their prices are being fetched.</summary>
    bool IsRequestInProgress { get; }

    /// <summary>The store is busy: nothing can be bought.</summary>
    bool ShouldShowLoadingBlocker { get; }

    /// <summary>The store is opened as soon as the products have arrived.</summary>
    bool ShouldOpenShopServiceShop { get; }

    bool ShouldScrollToGift { get; }

    bool ShouldQueryForNextPurchase { get; }

    /// <summary>Products that came before the city.</summary>
    CashShopVO? CashShopStartupDataToParse { get; }

    ICashShopGroup? GetCashShopGroup(CashShopGroupType type);

    IReadOnlyList<ICashShopGroup> GetAllCashShopGroups();

    PaymentProduct? GetPaymentProduct(string storeId);

    IReadOnlyList<string> GetUniqueBrixProductIds();

    /// <summary>What to ask each store for.</summary>
    IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> GetProviderProductDictionary(IShopService shop);

    Dialog<string> GetCashShopDialog();

    /// <summary>The group that ends with the daily gift.</summary>
    ICashShopGroup? GetGiftCashShopGroup();
}
