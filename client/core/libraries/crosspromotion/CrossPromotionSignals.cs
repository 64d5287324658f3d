namespace Tessary.Client.Core.Libraries.CrossPromotion;

/// <summary>The cross-promotion service named the device.</summary>
public sealed class ReceivedVendorIDSignal : Signal<ReceivedVendorIDSignal, string>;
