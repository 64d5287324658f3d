namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Which store.</summary>
public enum PaymentProviderTag
{
    Mock,
    IOS,
    Android,
    WebGL,
    MobileZcPayment,
}
