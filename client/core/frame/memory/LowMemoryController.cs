/*
 * Reacts to low memory warnings from MemoryWatch. Each warning is counted in the model and
 * tracked; then a coroutine asks the caches to let go through LowMemorySignal and releases unused
 * assets afterwards.
 */
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Frame.Memory;

public sealed class LowMemoryController : QuorController
{
    private readonly LowMemoryModel model;
    private readonly IGameStateModelDataProvider states;
    private readonly LowMemorySignal.Trigger lowMemory;
    private Routine? cleanUp;

    public LowMemoryController(LowMemoryModel model, IGameStateModelDataProvider states, LowMemorySignal.Trigger lowMemory)
    {
        this.model = model;
        this.states = states;
        this.lowMemory = lowMemory;
        Stage.Current.Get<MemoryWatch>().LowMemory += OnLowLevelMemory;
    }

    private void OnLowLevelMemory()
    {
        // Counted first, so that the event below includes this warning: the first one reports 1.
        model.ReceivedLowMemoryWarning();
        ErrorTracking.Log("Low Device Memory detected, Garbage-collection started.");
        EventTracking.LogCustomEvent(
            new LowMemoryEvent(
                model.GetNumberOfLowMemoryWarningsThisSession(), states.CurrentGameStateId,
                Stage.Current.Get<HostDevice>().GraphicsVersion));
        // True if no clean-up has run yet or the last one is done. A warning during a clean-up is
        // counted, but starts no second one.
        if (cleanUp is not { IsDone: false })
            cleanUp = CoroutineService.StartCoroutine(CleanUp());
    }

    private IEnumerator CleanUp()
    {
        lowMemory.Fire();
        // The signal comes before the release, because assets that caches still hold would not
        // count as unused.
        yield return null;
        yield return new WaitUntil(() => !SceneLoadUtil.IsLoadingScene);
        Stage.Current.Assets.ReleaseUnused();
    }
}
