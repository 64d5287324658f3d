namespace Tessary.Client.Core.Libraries.CrossPromotion;

public interface ICrossPromotionBehaviour
{
    /// <summary>Each answer fires <see cref="ReceivedVendorIDSignal"/>; there may be none.</summary>
    void RequestVendorID();
}
