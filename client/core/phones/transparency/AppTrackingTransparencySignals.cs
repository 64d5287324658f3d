/*
 * Declares the signals for the two ends of a consent request: prompt answered, or not shown.
 */
namespace Tessary.Client.Core.Phones.Transparency;

/// <summary>The system's tracking prompt was answered.</summary>
public sealed class AppTrackingTransparencyClosedSignal : Signal<AppTrackingTransparencyClosedSignal>;

public sealed class AppTrackingTransparencyOpeningFailedSignal : Signal<AppTrackingTransparencyOpeningFailedSignal>;
