/*
 * Holds the start-up step tracked last and tells subscribers about each update. The controller
 * writes through the setters, and readers use the data provider.
 */
namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public interface IStartupTrackingModelDataProvider
{
    /// <summary>Returns the last step that was tracked. A logout does not reset it.</summary>
    StartupTrackingStep GetCurrentStep();
}

public interface IStartupTrackingModelSetters
{
    void UpdateState(StartupTrackingStep step);
}

public sealed class StartupTrackingModel(StartupTrackingStepUpdatedSignal.Trigger stepUpdated)
    : IStartupTrackingModelDataProvider, IStartupTrackingModelSetters
{
    /// <summary>
    /// Starts as None, so readers never get null before the first update.
    /// </summary>
    private StartupTrackingStep currentStep = StartupTrackingStep.None;

    public StartupTrackingStep GetCurrentStep() => currentStep;

    public void UpdateState(StartupTrackingStep step)
    {
        // Stored before the signal fires, so a subscriber that asks the model already gets the new
        // step. The signal also fires if the step is the same as before.
        currentStep = step;
        stepUpdated.Fire(step);
    }
}
