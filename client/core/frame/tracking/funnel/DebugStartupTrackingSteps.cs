namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>Shows developers which step of the start-up the game has reached.</summary>
public sealed class DebugStartupTrackingSteps : SceneObjectWithSignalSubscriber
{
    private const string DEBUG_STEP_TEXT_PREFIX = "DEBUG: ";

    [Wired] private readonly Text currentStepText = null!;

    [Inject]
    private void Initialize(StartupTrackingStepUpdatedSignal stepUpdated) =>
        Subscribe(stepUpdated, step => currentStepText.Text = DEBUG_STEP_TEXT_PREFIX + step.Name);
}
