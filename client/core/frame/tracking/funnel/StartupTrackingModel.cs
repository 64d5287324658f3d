namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public interface IStartupTrackingModelDataProvider
{
    /// <summary>The last step that was tracked, also after a logout.</summary>
    StartupTrackingStep GetCurrentStep();
}

public interface IStartupTrackingModelSetters
{
    void UpdateState(StartupTrackingStep step);
}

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
