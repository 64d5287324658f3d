/*
 * Reports the id of a resource whose large icon is missing.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class LargeResourceIconMissingEvent(string resourceId)
    : CustomEvent("LargeResourceIconMissingEvent", ("ResourceId", resourceId));
