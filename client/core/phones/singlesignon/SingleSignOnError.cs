/*
 * Describes why a sign-on operation failed and, in the native form, for which provider; omitted
 * details become -1 and "Undefined".
 */
namespace Tessary.Client.Core.Phones.SingleSignOn;

public sealed record SingleSignOnError(
    SingleSignOnErrorCode ErrorCode = SingleSignOnErrorCode.None, int NativeErrorCode = -1, string Message = "Undefined");

/// <summary>A failure that a native sign-on plug-in reports as JSON.</summary>
public sealed record SingleSignOnErrorNative(SingleSignOnProvider Provider, SingleSignOnError? Error);

/// <summary>
/// The mock's JSON carries these codes as numbers, for example 16 for SignOutNeeded, so inserting a
/// member shifts the numbers after it.
/// </summary>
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
