namespace Tessary.Client.Core.Phones.CrossPromotion;

/// <summary>
/// The cross-promotion service has sent the vendor ID, by which all games of a company recognise a player. On a desktop, the
/// vendor ID identifies only this installation.
/// </summary>
public sealed class ReceivedVendorIDSignal : Signal<ReceivedVendorIDSignal, string>;
