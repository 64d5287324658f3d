/*
 * Write access to the current start-up step, kept apart from the read access.
 */
namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public interface IStartupTrackingModelSetters
{
    void UpdateState(StartupTrackingStep step);
}
