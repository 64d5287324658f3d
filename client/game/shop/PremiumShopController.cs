/*
 * Loads the product groups from the game server and joins them with the prices of the payment
 * store. ParseShopData receives the products and UpdateProductInformation the prices; ApplyPrices
 * then needs both in the model, writes the prices into the products and tells listeners. Flags in
 * the shared model decide whether arriving products also open the store or only renew the prices.
 * After a purchase, a coroutine can poll the server until the new diamonds show up.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Gifts;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

/// <summary>
/// Keeps the shop's products up to date. The game server sends the products, and the payment provider's store sends their prices.
/// </summary>
public sealed class PremiumShopController(
    IPremiumShopModelSetters setters, IPremiumShopModelDataProvider model, IResourceModelDataProvider resources,
    IDefaultRewardVOConverter converter, IStartupModelDataProvider startup, IGiftModelDataProvider gift, ISettings settings,
    CashShopPackagesWhitelist whitelist,
    PremiumShopShopServiceOpenShopCommand openShopService, PremiumShopRenewPricesCommand renewPrices,
    ResourceRefreshCommand refreshResources,
    CityStartupProcessedSignal startupProcessed, PremiumShopPurchaseFinishedSuccessfullySignal purchased,
    PremiumShopProductsUpdatedSignal.Trigger productsUpdated) : QuorController
{
    /// <summary>
    /// Polling lasts 5 tries of 5 seconds each, so at most about 25 seconds.
    /// </summary>
    private const int TOTAL_TRIES_WAITING_FOR_PREMIUM = 5, DEFAULT_WAIT_FOR_PREMIUM_TIME_PER_TRY = 5;

    private readonly ShopHighlightConfig? highlights = settings.GetShopHighlightConfig();

    private static string StoreName => BuildDefines.IsAndroid ? "GooglePlay"
        : BuildDefines.IsIOS ? "AppStore"
        : BuildDefines.IsAmazonBuild ? "Amazon AppStore"
        : "Unknown";

    public void RequestCashShopConfiguration()
    {
        // Set before sending, so that PremiumShopServiceController doesn't send a second request
        // meanwhile.
        setters.SetRequestInProgressStatus(true);
        SendOrTakeBack(
            new RequestCashShopServiceGetProducts(), GiveUp, BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS);
    }

    public void SetResourceQueryingForNextPurchase(bool value) => setters.SetShouldQueryForNextPurchase(value);

    public void UpdateProductInformation(IReadOnlyList<PaymentProduct> products)
    {
        // The prices must be in the model first, because ApplyPrices looks them up there.
        setters.SetPaymentProducts(products);
        setters.SetRequestInProgressStatus(false);
        ApplyPrices();
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseCashShopServiceGetProducts>(reply => ParseShopData(reply.ResponseData));
        // Products that came too early are parsed now, since ParseShopData only stored them.
        Subscribe(startupProcessed, () =>
        {
            if (model.CashShopStartupDataToParse is { } waiting)
                ParseShopData(waiting);
        });
        Subscribe(purchased, _ =>
        {
            if (model.ShouldQueryForNextPurchase)
                CoroutineService.StartCoroutine(WaitForProductToAppear());
        });
    }

    private void ApplyPrices()
    {
        foreach (var product in model.GetAllCashShopGroups().SelectMany(group => group.Products))
        {
            // A product that the store doesn't know keeps its old price and is reported; the
            // others are still updated.
            if (model.GetPaymentProduct(product.GetStoreId()) is { } sold)
                product.SetPriceByProduct(sold);
            else
                ErrorTracking.RecordException(
                    "ProductIdNotFoundInStore", $"{StoreName} did not return product for ID {product.GetStoreId()}.");
        }

        // Runs after the loop, because the comparison skips products without a price. Only the
        // NORMAL group is compared; if it's missing, nothing is.
        UpdateBenefits(model.GetCashShopGroup(CashShopGroupType.NORMAL)?.Products ?? []);
        productsUpdated.Fire();
    }

    private bool CanShow(CashShopProductGroupVO group, CashShopProductVO? product)
    {
        if (product is not { productId: var productId })
        {
            ErrorTracking.RecordException(
                "CashShopProductVONull", $"CashShopProductVO was null in CashShopProductGroupVO {group.saleName}");
            return false;
        }

        // Only products of a PACKAGES group must be on the whitelist. The type is compared without
        // regard to case, so "packages" counts too.
        if (!string.Equals(group.type, nameof(CashShopGroupType.PACKAGES), StringComparison.OrdinalIgnoreCase)
            || whitelist.IsValidProduct(productId))
            return true;
        ErrorTracking.Log($"CashShopProducts Whitelist filtered out: {productId}");
        return false;
    }

    private static void UpdateBenefits(IReadOnlyList<ICashShopBrixProduct> products)
    {
        // The reference is the product with the highest price per diamond: of 0.02 and 0.01, the
        // one at 0.02. Products without diamonds or without a price can't serve as reference, and
        // if none is left, all percentages stay as they are.
        if (products.Where(product => product is { PremiumAmount: >= 1, Price: > 0 }).MaxBy(product => product.PricePerPremium)
            is not { } leastBeneficial)
            return;
        foreach (var product in products)
            product.SetBenefitPercentageRelativeTo(leastBeneficial);
    }

    private void GiveUp()
    {
        setters.SetRequestInProgressStatus(false);
        // Withdraws the wish to open the store, so that products arriving later don't open it
        // unasked.
        setters.SetShouldOpenShopServiceShop(false);
        productsUpdated.Fire();
    }

    private void ParseShopData(CashShopVO shop)
    {
        // Only the latest data is kept until the start-up is done; the subscription to
        // startupProcessed then calls this method again.
        if (!startup.IsStartupProcessed)
        {
            setters.SetCashShopStartupDataToParse(shop);
            return;
        }

        setters.SetCashShopStartupDataToParse(null);
        // ParseGroup returns null for a broken group, which OfType drops. Groups left without
        // products are dropped as well, so the last group, which takes the gift, has at least one
        // product.
        List<ICashShopGroup> groups =
            [.. (shop.productGroups ?? []).Select(ParseGroup).OfType<CashShopGroup>().Where(group => group.Products.Count > 0)];
        setters.SetCashShopGroups(groups);
        setters.SetGiftCashShopGroup(gift.ShouldDisplayDailyGift() ? groups.LastOrDefault() : null);
        setters.SetRequestInProgressStatus(false);

        // Prices from an earlier fetch are enough if they cover each id. Otherwise they are
        // renewed, unless the store is about to be opened below, which brings the prices anyway.
        if (model.GetUniqueBrixProductIds().All(id => model.GetPaymentProduct(id) is not null))
            ApplyPrices();
        else if (!model.ShouldOpenShopServiceShop)
            renewPrices.Execute();
        if (!model.ShouldOpenShopServiceShop)
            return;
        openShopService.Execute();
        // Cleared after use, so that the next reply doesn't open the store again.
        setters.SetShouldOpenShopServiceShop(false);
    }

    private CashShopGroup? ParseGroup(CashShopProductGroupVO? group)
    {
        if (group is not { products: { } all })
        {
            ErrorTracking.RecordException(
                "CashShopGroupVONull",
                $"cashShopProductGroup saleName '{group?.saleName}' type '{group?.type}' or it's products '' was null");
            return null;
        }

        var products = all.FindAll(product => CanShow(group, product));
        // The mark goes to the largest amount of diamonds, whatever the price: with 100, 500 and
        // 300 it's the product with 500. The index below counts only products that passed the
        // filter, so it has no gaps.
        var bestValue = products.MaxBy(product => product.premiumAmount)?.productId;
        return new CashShopGroup(group, [.. products.Select((product, index) => new CashShopBrixProduct(
            product, converter.ConvertRewards(product.rewards ?? []), index,
            product.productId == highlights?.MostPopularShopProductId, product.productId == bestValue))]);
    }

    private IEnumerator WaitForProductToAppear()
    {
        // Any amount above this one ends the polling. With 200 diamonds at the start, the loop
        // refreshes at once and then every 5 seconds until it sees 201 or more, or runs out of
        // tries.
        var before = resources.GetResourceByType(ResourceType.PREMIUM);
        for (var tries = TOTAL_TRIES_WAITING_FOR_PREMIUM; tries > 0; tries--)
        {
            if (resources.GetResourceByType(ResourceType.PREMIUM) > before)
                break;
            refreshResources.Execute();
            yield return new WaitForSeconds(DEFAULT_WAIT_FOR_PREMIUM_TIME_PER_TRY);
        }

        // Reset whether or not the diamonds came, so polling must be requested anew for another
        // purchase.
        setters.SetShouldQueryForNextPurchase(false);
    }
}
