namespace Tessary.Client.Game.Shop.Payment;

/// <param name="DeveloperPayload">The server's, like the signature. Both are passed on unchanged.</param>
/// <param name="ReceiptId">Given by the store once it is paid.</param>
public sealed record PaymentPurchase(
    PaymentProduct Product, string Signature, string FeatureMainType, string DeveloperPayload, int PremiumAmount, int ReceiptId = 0)
{
    private const string FEATURE_MAIN_TYPE_PREMIUM = "premium", FEATURE_MAIN_TYPE_BUNDLE = "bundle",
        FEATURE_MAIN_TYPE_PACKAGE = "package";

    public bool IsValid => Product.ProductIdentifier != "" && Signature != ""
        && FeatureMainType is FEATURE_MAIN_TYPE_PREMIUM or FEATURE_MAIN_TYPE_BUNDLE or FEATURE_MAIN_TYPE_PACKAGE;
}
