namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Identifies a store that handles payments.</summary>
public enum PaymentProviderTag
{
    Mock,
    IOS,
    Android,
    WebGL,
    MobileZcPayment,
}
