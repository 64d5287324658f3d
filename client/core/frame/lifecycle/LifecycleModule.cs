using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Frame.ServerLog;

namespace Tessary.Client.Core.Frame.Lifecycle;

/// <summary>Tells the client and the server's log when the program goes to the background, comes back or ends.</summary>
public sealed class LifecycleModule : Component
{
    private TrackAppLifecycleCommand? track;
    private AppEnteredBackgroundSignal.Trigger? background;
    private AppEnteredForegroundSignal.Trigger? foreground;

    protected override void OnPause(bool paused)
    {
        ErrorTracking.Log($"App entered {(paused ? "background" : "foreground")} - time since start: {GameClock.TimeSinceStart}");
        track?.Execute(paused ? AppLifecycleState.to_background : AppLifecycleState.to_foreground);
        if (paused)
            background?.Fire();
        else
            foreground?.Fire();
    }

    // Much is saved only when the background signal fires, so this method fires it too.
    protected override void OnQuit()
    {
        background?.Fire();
        track?.Execute(AppLifecycleState.terminate);

        // Requests that are still queued must reach the server before the program ends.
        UnfinishedTraffic.Current.SendBeforeQuitting();
    }

    [Inject]
    private void Initialize(
        TrackAppLifecycleCommand trackLifecycle,
        AppEnteredBackgroundSignal.Trigger enteredBackground,
        AppEnteredForegroundSignal.Trigger enteredForeground) =>
        (track, background, foreground) = (trackLifecycle, enteredBackground, enteredForeground);
}
