/*
 * Reports the fate of the system's tracking prompt to the master server, together with the session
 * token of the account.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class IdfaOsOptinTrackingController(IAccountModelDataProvider account)
    : AbstractMasterTrackingController("IdfaOsOptin", "/mobile/mobilemaster/idfa-os-optin")
{
    /// <summary>
    /// Sends the enum member's name as text, so renaming a member changes what the server receives.
    /// </summary>
    public void TrackIdfaOsOptin(IdfaOSOptinAction action) =>
        TrackToMaster(
            new MobileMasterTrackIdfaOsOptinRequestVO { action = action.ToString(), mid = account.GetMasterSessionToken() });
}
