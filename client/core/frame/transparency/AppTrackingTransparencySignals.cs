/*
 * Signals for the two ways a request for the prompt can end.
 */
namespace Tessary.Client.Core.Frame.Transparency;

/// <summary>The system's tracking prompt was answered.</summary>
public sealed class AppTrackingTransparencyClosedSignal : Signal<AppTrackingTransparencyClosedSignal>;

/// <summary>
/// AppTrackingTransparencyController fires this on every request, so that waiting code can go on.
/// </summary>
public sealed class AppTrackingTransparencyOpeningFailedSignal : Signal<AppTrackingTransparencyOpeningFailedSignal>;
