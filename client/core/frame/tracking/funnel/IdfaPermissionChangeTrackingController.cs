/*
 * Reports a changed tracking permission to the master server. The request holds only the status,
 * so no account is needed.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class IdfaPermissionChangeTrackingController()
    : AbstractMasterTrackingController("IdfaPermissionChange", "/mobile/mobilemaster/tracking-permission-change")
{
    /// <summary>
    /// The member's name is the value sent, for example not_determined.
    /// </summary>
    public void TrackIdfaPermissionChange(IdfaPermissionChange status) =>
        TrackToMaster(new MobileMasterTrackPermissionChangeRequestVO { askForPermission = status.ToString() });
}
