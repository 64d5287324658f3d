/*
 * Waits until hints exist, then shows one at once and starts a repeating timer for the next ones.
 * Before each change it reports the visible hint as used, since the model otherwise returns the
 * same one again.
 */
namespace Tessary.Client.Core.Frame.LoadingScreen;

/// <summary>Shows one hint after another on the loading screen, as soon as the hints have been loaded.</summary>
public sealed class LoadingHintMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly float rotationDelay = 8;
    [Wired] private readonly LoadingScreenHintView loadingScreenHintView = null!;

    private ILoadingHintsModelDataProvider hints = null!;
    private ILoadingHintsModelSetter setter = null!;
    private DelayedCall? tipsRotationCall;

    protected override void OnWake() => loadingScreenHintView.Hint = "";

    protected override void OnDestroy()
    {
        // The call repeats, so it would go on using the view after this object is gone.
        GameClock.RemoveDelayedCall(tipsRotationCall);
        base.OnDestroy();
    }

    private void StartRotation()
    {
        // A repeated loaded signal must not start a second timer beside the pending one.
        if (tipsRotationCall is not { IsPending: true })
            tipsRotationCall = GameClock.DelayCall(DisplayNextLoadingHint, rotationDelay, once: false);
        DisplayNextLoadingHint();
    }

    private void DisplayNextLoadingHint()
    {
        // The view is empty before the first hint, so there is nothing to mark as used.
        if (loadingScreenHintView.Hint.Length > 0)
            setter.LastHintWasUsed();
        loadingScreenHintView.Hint = hints.GetNextLoadingHint();
    }

    [Inject]
    private void Initialize(
        ILoadingHintsModelDataProvider dataProvider, ILoadingHintsModelSetter modelSetter, LoadingHintsLoadedSignal loaded)
    {
        hints = dataProvider;
        setter = modelSetter;
        // If the hints are already there, their signal may have fired earlier, so waiting for it
        // could leave the screen empty.
        if (hints.AreHintsLoaded())
            StartRotation();
        else
            Subscribe(loaded, StartRotation);
    }
}
