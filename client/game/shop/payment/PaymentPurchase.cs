using System.Text.Json.Serialization;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>The store's proof of a purchase.</summary>
public sealed record PaymentProviderReceipt(string? Id = null, string? Token = null, string? Signature = null);

/// <summary>The state of a purchase's payment.</summary>
public sealed record PaymentPurchaseSession(long SessionId = 0, string? Token = null, string? State = null);

/// <summary>A purchase. The game sends it to the store, and the store returns it with details of the payment.</summary>
public sealed record PaymentPurchase : IToJson
{
    public const string FEATURE_MAIN_TYPE_PREMIUM = "premium", FEATURE_MAIN_TYPE_BUNDLE = "bundle",
        FEATURE_MAIN_TYPE_PACKAGE = "package";

    /// <summary>Filled by the store.</summary>
    public PaymentProviderReceipt ProviderReceipt { get; init; } = new();

    public PaymentProduct? Product
    {
        get;
        init
        {
            field = value;
            RequestedProduct ??= value?.ProductIdentifier;
        }
    }

    public PaymentPurchaseSession Session { get; init; } = new();

    public string? ProviderPurchaseData { get; init; }

    public string? Signature { get; init; }

    public string? FeatureMainType { get; init; }

    public string? FeatureSubType { get; init; }

    public string? DeveloperPayload { get; init; }

    public string? Locale { get; init; }

    public string? CrmTrackingId { get; init; }

    public int MarketBonusAbsolute { get; init; }

    public int MarketBonusPercental { get; init; }

    public bool OneTimeBonusApplicable { get; init; }

    public int PremiumAmount { get; init; }

    public int BonusPremiumAmount { get; init; }

    public string? BonusExpiresAt { get; init; }

    /// <summary>The unit of a subscription's duration, such as "day". Other purchases have "never".</summary>
    public string SubscriptionRuntimeType { get; init; } = "never";

    public int SubscriptionRuntimeValue { get; init; }

    public int SubscriptionIntervalPremiumAmount { get; init; }

    public int SubscriptionPayoutIntervalInMinutes { get; init; }

    public string? ProductIdentifier =>
        Product is { ProductIdentifier.Length: > 0 } product ? product.ProductIdentifier : RequestedProduct;

    public bool IsValid => Product is not null && ProductIdentifier is { Length: > 0 } && Signature is { Length: > 0 }
        && FeatureMainType is FEATURE_MAIN_TYPE_PREMIUM or FEATURE_MAIN_TYPE_BUNDLE or FEATURE_MAIN_TYPE_PACKAGE;

    [JsonInclude, JsonPropertyName("productIdentifier")]
    internal string? RequestedProduct { get; init; }
}
