/*
 * Reports the steps of starting the consent service and importing an answer as custom tracking
 * events.
 */
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Game.Services.Consent;

public enum ConsentManagementTrackingEventType
{
    FirstInitAttempt,
    InitRetry,
    InitSuccess,
    InitFailure,
    ImportSuccess,
    ImportFailure,
}

/// <summary>
/// A null or empty message is left out entirely: InitSuccess carries only its type, InitFailure
/// also the error text.
/// </summary>
public sealed class ConsentManagementTrackingEvent(ConsentManagementTrackingEventType type, string? contextMessage = null)
    : CustomEvent(
        "ConsentManagementEvent",
        string.IsNullOrEmpty(contextMessage) ? [("type", type)] : [("type", type), ("contextMessage", contextMessage)]);
