/*
 * Tells apart the steps of initialization and import for tracking, with retries separate from the
 * first attempt.
 */
namespace Tessary.Client.Core.Frame.Consent;

public enum ConsentManagementTrackingEventType
{
    FirstInitAttempt,
    InitRetry,
    InitSuccess,
    InitFailure,
    ImportSuccess,
    ImportFailure,
}
