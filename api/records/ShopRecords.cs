/*
 * Describes what the player can buy: products of the cash shop, offers with in-game prices, and
 * premium packages. CashShopVO sorts products into groups, and MicrosoftCashShopVO wraps such a
 * shop with the access token data and payment host that go with it. An OfferVO holds the state of
 * an offer for one player and leaves the headline, the info and the call to action to its nested
 * FrontendOfferVO.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class CashShopProductGroupVO : AbstractVO
{
    public string windowTitle, tabTitle, saleName, type;
    public int remainingTime;
    public List<CashShopProductVO> products;
}

public sealed class CashShopProductMetadataVO : AbstractVO { public string background, preview; }

/// <summary>
/// A product of the cash shop. The client passes <c>payload</c> and <c>signature</c> on to the store that takes the payment.
/// </summary>
public sealed class CashShopProductVO : AbstractVO
{
    public string productId, offerId, featureMainType, featureSubType, title, headline;
    public int quantity;
    public List<RewardVO> rewards;
    public int bonusPercentage, bonusUntil;
    /// <summary>
    /// Pass both on unchanged, because a signature stops matching as soon as one character of the
    /// signed text differs.
    /// </summary>
    public string payload, signature;
    public CashShopProductMetadataVO metadata;
    public string genericProductId;
    public int slotId, premiumAmount;
}

public sealed class CashShopVO : AbstractVO { public string trackingId; public List<CashShopProductGroupVO> productGroups; }

public sealed class FrontendOfferVO : AbstractVO
{
    public string headline, info;
    public bool isNew;
    public int remainingTime;
    public Crm3CallToActionVO cta;
}

public sealed class InGameOfferVO : AbstractVO
{
    public int id;
    public RewardVO reward;
    public int fullPrice;
    public bool canPurchase;
    /// <summary>
    /// A fullPrice of 200 with 25 percent off corresponds to a discountedPrice of 150. Show the
    /// delivered price and don't compute it again, since rounding could give another number.
    /// </summary>
    public int discountPercentage, discountedPrice;
    public bool isLimited;
    /// <summary>
    /// With a limit of 3 and a count of 2, one purchase is left. Look at isLimited first, because a
    /// purchaseLimit of 0 is also what an unset field holds.
    /// </summary>
    public int purchaseLimit, purchaseCount;
}

public sealed class MicrosoftCashShopVO : AbstractVO
{
    public CashShopVO cashShop;
    public string gameId, accessTokenSignature;
    public int accessTokenTimestamp;
    public string accessTokenUrl;
    public int resourceId;
    public string paymentHost;
}

public sealed class OfferItemVO : AbstractVO { public string name, value, iconId; public bool isFree; }

public sealed class OfferVO : AbstractVO
{
    public int id, playerId;
    public string offerId;
    public bool isMultipleTimesSaleable;
    public int activationTime, expirationTime;
    public bool active;
    public FrontendOfferVO frontendOfferVO;
}

/// <summary>
/// Counts in cents to keep the price a whole number: 4.99 is stored as 499.
/// </summary>
public sealed class PlayMoneyPriceVO : AbstractVO { public string productId; public int cents; }

public sealed class PlayMoneyReceiptVO : AbstractVO { public int id; public string productId; }

public sealed class PremiumBuildingHintVO : AbstractVO
{
    public string id;
    public int section;
    public string category;
}

public sealed class PremiumPackageVO : AbstractVO
{
    public string id, name, type;
    public CityResourceVO cost;
    public int gain;
    public bool is_refill;
}

/// <summary>
/// Is a double, unlike the whole-number prices of InGameOfferVO, so don't cast it to int before the
/// last step of a calculation.
/// </summary>
public sealed class PremiumPriceVO : AbstractVO { public string feature_id; public double premium_price; }
