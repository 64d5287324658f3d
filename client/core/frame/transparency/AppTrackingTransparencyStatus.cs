/*
 * The possible states of the player's consent to tracking.
 */
namespace Tessary.Client.Core.Frame.Transparency;

public enum AppTrackingTransparencyStatus
{
    Unavailable = -2,
    /// <summary>
    /// Counts on from -2, so this is -1, Authorized is 0 and Restricted is 3. Inserting a member
    /// shifts those after it.
    /// </summary>
    Unknown,
    Authorized,
    Denied,
    NotDetermined,
    Restricted,
}
