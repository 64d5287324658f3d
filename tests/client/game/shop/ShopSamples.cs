/*
 * Supplies ready-made shop values under the Sample attribute: strings, a payment error, its popup
 * configuration and a simulated payment whose callbacks do nothing.
 */
using Tessary.Client.Game.Shop.Payment;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class ShopSamples
{
    [Sample("Shop")] public static string Offer() => "package";

    [Sample("WatchResearchKpVideoAd")] public static string Technology() => "scouting_1";

    /// <summary>
    /// Returns nothing because it prepares the client instead: the manipulator gets the video
    /// network as its mock agent. The cast throws unless the registered network also implements
    /// that interface.
    /// </summary>
    [Sample("MockupAdWindow")]
    public static void Film(TestClient client) =>
        client.Get<IVideoAdManipulator>().SetMockupVideoAdAgent((IMockupVideoAdAgent)client.Get<IRewardedVideoNetwork>());

    [Sample]
    public static PaymentError Error() =>
        new(PaymentErrorCode.PaymentProviderDeveloperError, "The payment was declined.");

    [Sample] public static PaymentShopErrorPopupConfiguration ShopError() => new(() => { }, Error());

    [Sample]
    public static PaymentSimulation Payment() =>
        new(new() { ProductIdentifier = "diamonds_4", LocalizedPrice = "9.99 play money" }, _ => { });
}
