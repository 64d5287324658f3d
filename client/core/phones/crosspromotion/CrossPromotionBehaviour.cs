using Tessary.Client.Core.Frame.Tracking;

namespace Tessary.Client.Core.Phones.CrossPromotion;

public interface ICrossPromotionBehaviour
{
    /// <summary>Each answer fires <see cref="ReceivedVendorIDSignal"/>; there may be none.</summary>
    void RequestVendorID();
}

public sealed class CrossPromotionBehaviour : Component, ICrossPromotionBehaviour
{
    private ReceivedVendorIDSignal.Trigger receivedVendorID = null!;
    private INativeCrossPromotionService? nativeService;

    public void RequestVendorID()
    {
        ErrorTracking.Log("Request Vendor ID");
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
