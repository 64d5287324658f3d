/*
 * Reasons for a failed sign-in, carried by SingleSignOnError. The numbers follow the order from
 * None = 0, so inserting a member shifts those after it.
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

public enum SingleSignOnErrorCode
{
    None,
    Unknown,
    Cancelled,
    CommunicationsFailure,
    SignInFailed,
    AppMisconfigured,
    AuthenticationInProgress,
    RestrictedAccess,
    VersionUpdateRequired,
    ResolutionRequired,
    ServiceNotSupported,
    ServiceIsMissing,
    ServiceLacksPermissions,
    ServiceIsUpdating,
    Disabled,
    SilentSignInNotPossible,
    SignOutNeeded,
    CredentialsRevoked,
    TokenExpired,
}
