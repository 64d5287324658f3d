/*
 * Reports a forced download with the game state and the trigger, both sent as text, so renaming a
 * trigger changes the reported value.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class ForceDownloadEventTracking(GameStateId gameState, ForceDownloadEventTracking.ForceDownloadTrigger trigger)
    : CustomEvent("ForceDownload", ("gameState", gameState.ToString()), ("downloadTrigger", trigger.ToString()))
{
    public enum ForceDownloadTrigger
    {
        MissingBuilding,
        SeasonalEvent,
        VisitingCity,
    }
}
