using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

public interface IPremiumShopModelDataProvider
{
    /// <summary>Whether the products are being requested from the server.</summary>
    bool IsRequestInProgress { get; }

    /// <summary>Whether the store is busy, so that the player cannot buy anything.</summary>
    bool ShouldShowLoadingBlocker { get; }

    /// <summary>Whether the store will be opened as soon as the products have arrived.</summary>
    bool ShouldOpenShopServiceShop { get; }

    bool ShouldScrollToGift { get; }

    bool ShouldQueryForNextPurchase { get; }

    /// <summary>Products that arrived during the start-up of the city. They are processed after the start-up.</summary>
    CashShopVO? CashShopStartupDataToParse { get; }

    ICashShopGroup? GetCashShopGroup(CashShopGroupType type);

    IReadOnlyList<ICashShopGroup> GetAllCashShopGroups();

    PaymentProduct? GetPaymentProduct(string storeId);

    IReadOnlyList<string> GetUniqueBrixProductIds();

    /// <summary>The ids of the products to request from each store.</summary>
    IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> GetProviderProductDictionary(IShopService shop);

    Dialog<string> GetCashShopDialog();

    /// <summary>The group whose last card is the daily gift.</summary>
    ICashShopGroup? GetGiftCashShopGroup();

    /// <summary>Whether the shop adds empty space to the right of this group.</summary>
    bool ShouldAddPadding(ICashShopGroup? group);
}

public interface IPremiumShopModelSetters
{
    void SetCashShopGroups(IReadOnlyList<ICashShopGroup> groups);

    void SetPaymentProducts(IReadOnlyList<PaymentProduct> products);

    void SetRequestInProgressStatus(bool value);

    void SetGiftCashShopGroup(ICashShopGroup? group);

    void SetCashShopStartupDataToParse(CashShopVO? data);

    void SetShouldOpenShopServiceShop(bool value);

    /// <summary>Whether the shop scrolls to the daily gift when it is next opened.</summary>
    void SetShouldScrollToGift(bool value);

    void SetShouldShowLoadingBlocker(bool value);

    void SetShouldQueryForNextPurchase(bool value);
}

public sealed class PremiumShopModel : InvalidatableModel, IPremiumShopModelDataProvider, IPremiumShopModelSetters
{
    private IReadOnlyList<ICashShopGroup> groups = [];
    private IReadOnlyList<PaymentProduct> products = [];
    private ICashShopGroup? giftGroup;

    public bool IsRequestInProgress { get; private set; }

    public bool ShouldShowLoadingBlocker { get; private set; }

    public bool ShouldOpenShopServiceShop { get; private set; }

    public bool ShouldScrollToGift { get; private set; }

    public bool ShouldQueryForNextPurchase { get; private set; }

    public CashShopVO? CashShopStartupDataToParse { get; private set; }

    public ICashShopGroup? GetCashShopGroup(CashShopGroupType type) => groups.FirstOrDefault(group => group.Type == type);

    public IReadOnlyList<ICashShopGroup> GetAllCashShopGroups() => groups;

    public PaymentProduct? GetPaymentProduct(string storeId) =>
        products.FirstOrDefault(product => product.ProductIdentifier == storeId);

    public IReadOnlyList<string> GetUniqueBrixProductIds() =>
        [.. groups.SelectMany(group => group.Products).Select(product => product.GetStoreId()).Distinct()];

    public IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> GetProviderProductDictionary(IShopService shop) =>
        shop.GetRegisteredPaymentProviders().ToDictionary(store => store, _ => GetUniqueBrixProductIds());

    public Dialog<string> GetCashShopDialog() => DialogConstants.ShopWindow;

    public ICashShopGroup? GetGiftCashShopGroup() => giftGroup;

    public bool ShouldAddPadding(ICashShopGroup? group) => group is { Products.Count: 1 or 2 } && group == groups.LastOrDefault();

    public void SetCashShopGroups(IReadOnlyList<ICashShopGroup> groups) => this.groups = groups;

    public void SetPaymentProducts(IReadOnlyList<PaymentProduct> products) => this.products = products;

    public void SetRequestInProgressStatus(bool value) => IsRequestInProgress = value;

    public void SetGiftCashShopGroup(ICashShopGroup? group) => giftGroup = group;

    public void SetCashShopStartupDataToParse(CashShopVO? data) => CashShopStartupDataToParse = data;

    public void SetShouldOpenShopServiceShop(bool value) => ShouldOpenShopServiceShop = value;

    public void SetShouldScrollToGift(bool value) => ShouldScrollToGift = value;

    public void SetShouldShowLoadingBlocker(bool value) => ShouldShowLoadingBlocker = value;

    public void SetShouldQueryForNextPurchase(bool value) => ShouldQueryForNextPurchase = value;

    public override void Invalidate()
    {
        groups = [];
        products = [];
        giftGroup = null;
        CashShopStartupDataToParse = null;
        IsRequestInProgress = ShouldShowLoadingBlocker = ShouldOpenShopServiceShop = ShouldScrollToGift = false;
        ShouldQueryForNextPurchase = false;
    }
}
