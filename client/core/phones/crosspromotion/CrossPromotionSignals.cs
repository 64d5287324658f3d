namespace Tessary.Client.Core.Phones.CrossPromotion;

/// <summary>The cross-promotion service has sent the vendor ID, which identifies a player in all games of a company.</summary>
public sealed class ReceivedVendorIDSignal : Signal<ReceivedVendorIDSignal, string>;
