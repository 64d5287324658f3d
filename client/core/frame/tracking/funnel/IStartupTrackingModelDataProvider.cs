namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public interface IStartupTrackingModelDataProvider
{
    /// <summary>The last step that was tracked, also after a logout.</summary>
    StartupTrackingStep GetCurrentStep();
}
