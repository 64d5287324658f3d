namespace Tessary.Client.Core.Phones.CrossPromotion;

/// <summary>The cross-promotion service named the device.</summary>
public sealed class ReceivedVendorIDSignal : Signal<ReceivedVendorIDSignal, string>;
