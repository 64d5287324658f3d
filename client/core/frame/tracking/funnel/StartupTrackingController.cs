/*
 * Checks each start-up step, stores it in the model and then reports it to exactly one server. The
 * flag on the step decides which: the master server through TrackToMaster, or the world through a
 * command.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.ServerLog;

namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class StartupTrackingController(IStartupTrackingModelSetters model, LogServiceTrackStartupStepCommand trackAtWorld)
    : AbstractMasterTrackingController("StartupTracking", "/mobile/mobilemaster/startup-tracking")
{
    public void TrackStep(StartupTrackingStep? step)
    {
        // None is the model's value before the first report and is no real step. Both cases are
        // recorded as an error and leave the model unchanged.
        if (step is null || step == StartupTrackingStep.None)
        {
            ErrorTracking.RecordException(
                "InvalidStepInTrackingSend", "Tracking Startup Step: " + (step?.Name ?? "step is null"));
            return;
        }

        ErrorTracking.Log("Tracking Startup Step:" + step);
        // Runs before the report, so subscribers hear of the step first.
        model.UpdateState(step);
        if (step.ShouldSendToMasterServer)
            TrackToMaster(new MobileMasterTrackStartupRequestVO { step = step.Name });
        else
            trackAtWorld.Execute(step);
    }
}
