namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class StartupTrackingModel(StartupTrackingStepUpdatedSignal.Trigger stepUpdated)
    : IStartupTrackingModelDataProvider, IStartupTrackingModelSetters
{
    private StartupTrackingStep currentStep = StartupTrackingStep.None;

    public StartupTrackingStep GetCurrentStep() => currentStep;

    public void UpdateState(StartupTrackingStep step)
    {
        currentStep = step;
        stepUpdated.Fire(step);
    }
}
