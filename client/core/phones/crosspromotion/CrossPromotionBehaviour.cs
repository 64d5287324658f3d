/*
 * Turns the answer of a native service into a signal. RequestVendorID hands OnVendorIDReceived to
 * the service as its callback, and that method fires ReceivedVendorIDSignal with the ID.
 * Initialize has to run first, because it supplies both the trigger and the service.
 */
namespace Tessary.Client.Core.Phones.CrossPromotion;

public interface ICrossPromotionBehaviour
{
    /// <summary>Asks for the vendor ID. If an answer arrives, <see cref="ReceivedVendorIDSignal"/> fires.</summary>
    void RequestVendorID();
}

public sealed class CrossPromotionBehaviour : Component, ICrossPromotionBehaviour
{
    private ReceivedVendorIDSignal.Trigger receivedVendorID = null!;
    private INativeCrossPromotionService? nativeService;

    public void RequestVendorID()
    {
        ErrorTracking.Log("Request Vendor ID");
        // The service is an optional dependency. Without it, the request ends with a log line and
        // no signal fires.
        if (nativeService is null)
            ErrorTracking.Log("Native CrossPromotionService not initialized");
        else
            nativeService.RequestVendorID(OnVendorIDReceived);
    }

    public void OnVendorIDReceived(string vendorId)
    {
        ErrorTracking.Log("Received VendorID");
        receivedVendorID.Fire(vendorId);
    }

    protected override void OnEnable() => ErrorTracking.Log("Initialize CrossPromotionBehaviour");

    [Inject]
    private void Initialize(ReceivedVendorIDSignal.Trigger trigger, INativeCrossPromotionService? service = null) =>
        (receivedVendorID, nativeService) = (trigger, service);
}
