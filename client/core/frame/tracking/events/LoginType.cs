/*
 * Lists the ways to log in, whose member names LoginEvent reports.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public enum LoginType
{
    UsernamePassword,
    Apple,
    Facebook,
    MasterSessionToken,
    Admin,
}
