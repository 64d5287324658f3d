/*
 * Sends the chosen race to the server for the world the player is logged into, then moves the
 * client on to startup. InitRequest hands that world to the request, and OnSuccess gets a world
 * back as its server argument to mark as done.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts.Session;
using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Core.Accounts.RaceSelection;

public sealed class RaceSelectionController(TrackStartupStepCommand trackStep, OpenGameStateCommand openGameState)
    : LoginStepController<MobileGameRaceResponseVO, ICurrentWorld, object?>(Call)
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilegame/select-race", "On Race Selection", "Received wrong StatusCode on Race Selection: {0}",
        "LoginService - RaceSelection", "RaceSelection responded unexpectedly: {0}");

    public void InitRequest(Race race)
    {
        // Without a current world there is no session id to send, so the call ends silently.
        if (Markets.GetCurrentWorld() is not { } world)
            return;
        ErrorTracking.Log($"Sending select race request: {race} world {world.World.Id}");
        SendHttpRequest(new MobileGameRaceRequestVO { sid = world.GameSessionId, race = race.GetRaceId() }, world, null);
    }

    public override void OnSuccess(MobileGameRaceResponseVO responseVO, ICurrentWorld server, object? param)
    {
        // Cleared before Startup opens, so that state finds a world that no longer asks for a
        // race.
        server.NeedsRaceSelection = false;
        trackStep.Execute(StartupTrackingStep.RaceSelected);
        openGameState.Execute(GameStateId.Startup);
    }
}
