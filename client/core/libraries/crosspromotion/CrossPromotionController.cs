/*
 * Logs a cross-sell in two steps: TrackCrossSell only requests the id, and each
 * ReceivedVendorIDSignal then sends a backend message. Without an answer, nothing is logged.
 */
using Tessary.Client.Core.Api.Services;

namespace Tessary.Client.Core.Libraries.CrossPromotion;

public sealed class CrossPromotionController(ReceivedVendorIDSignal receivedVendorID, ICrossPromotionBehaviour behaviour)
    : QuorController
{
    public void TrackCrossSell() => behaviour.RequestVendorID();

    protected override void SubscribeToBus() => Subscribe<string>(receivedVendorID, LogCrossSell);

    private void LogCrossSell(string deviceId) =>
        MessageBus.SendBackendMessage(new RequestLogServiceTrackCrossSell(deviceId, null));
}
