/*
 * Describes the tracking status as a custom event. The status is sent by name, so its number does
 * not matter but renaming a member changes the data.
 */
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Frame.Transparency;

public sealed class AppTrackingTransparencyStatusEvent(
    AppTrackingTransparencyStatus status, bool promptWasShown, bool isInitialValue) : CustomEvent(
    "AppTrackingTransparencyStatus",
    ("status", status.ToString()), ("promptWasShown", promptWasShown), ("isInitialValue", isInitialValue));
