/*
 * Turns a tracking status into the text that names why no prompt appears.
 */
namespace Tessary.Client.Core.Phones.Transparency;

public static class AppTrackingTransparencyHelper
{
    /// <summary>Returns the reason why the game does not ask the player about tracking.</summary>
    public static string GetAttSuppressReason(AppTrackingTransparencyStatus status) => status switch
    {
        AppTrackingTransparencyStatus.Authorized => "already_accepted",
        AppTrackingTransparencyStatus.Denied => "suppressed",
        AppTrackingTransparencyStatus.Restricted => "restricted",
        AppTrackingTransparencyStatus.Unavailable => "os_version_exclusion",
        _ => ReportUndefined(status),
    };

    /// <summary>
    /// Reached by NotDetermined, Unknown and numbers outside the enum. The caller gets an empty
    /// text and no exception is thrown here, so the recorded entry is the only sign.
    /// </summary>
    private static string ReportUndefined(AppTrackingTransparencyStatus status)
    {
        ErrorTracking.RecordException("UndefinedAttSuppressReason", $"Could not determine suppress reason for {status}");
        return "";
    }
}
