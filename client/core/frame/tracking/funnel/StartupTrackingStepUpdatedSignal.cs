/*
 * Carries the step that StartupTrackingModel has just stored to the subscribers.
 */
namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class StartupTrackingStepUpdatedSignal : Signal<StartupTrackingStepUpdatedSignal, StartupTrackingStep>;
