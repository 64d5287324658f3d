/*
 * Reports a downloaded manifest under an event name that contains the manifest's name.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class ManifestDownloadedEventTracking(string name, int retryCount)
    : CustomEvent($"Asset{name}Downloaded", ("retryCount", retryCount));
