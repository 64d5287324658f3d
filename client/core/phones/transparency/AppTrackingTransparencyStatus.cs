/*
 * Numbers the tracking permissions upwards from -2, so Unknown is -1 and Authorized 0; these
 * numbers are saved and parsed, so the order matters.
 */
namespace Tessary.Client.Core.Phones.Transparency;

public enum AppTrackingTransparencyStatus
{
    Unavailable = -2,
    Unknown,
    Authorized,
    Denied,
    NotDetermined,
    Restricted,
}
