namespace Tessary.Client.Core.Phones.CrossPromotion;

/// <summary>The cross-promotion service has sent the vendor ID, by which the maker's games recognise a player.</summary>
public sealed class ReceivedVendorIDSignal : Signal<ReceivedVendorIDSignal, string>;
