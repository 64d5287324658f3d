namespace Tessary.Client.Core.Libraries.Threads;

[LoggerTag]
public enum LoggerMainThreadQueue
{
    MainThreadQueue_Service,
}

/// <summary>
/// Lets any thread hand work to the main thread. Actions without a delay run in the next frame at the latest, in the order they
/// were queued. If an action throws, the exception is logged and the next action runs.
/// </summary>
public sealed class MainThreadQueueService : Component
{
    private readonly Thread mainThread = Thread.CurrentThread;
    private readonly Lock gate = new();
    private readonly List<Action> actions = [];
    private readonly List<DelayedQueueItem> delayed = [];
    private readonly List<Action> running = [];

    /// <summary>
    /// The queue of the running program. Becomes null when the program ends, so get the queue before starting a background task.
    /// </summary>
    public static MainThreadQueueService? Instance => Stage.Current.Get<State>().Instance.OrNull();

    /// <summary>Makes the queue unless there is one. Call this on the main thread.</summary>
    public static void Initialize()
    {
        if (Instance is not null)
            return;
        var node = new Node("MainThreadQueue");
        node.KeepAcrossScenes();
        Stage.Current.Get<State>().Instance = node.Add<MainThreadQueueService>();
    }

    /// <summary>Queues an action. Before <see cref="Initialize"/>, it is dropped.</summary>
    /// <param name="delaySec">The delay in seconds.</param>
    public static void QueueOnMainThread(Action action, float delaySec = 0) => Instance?.Queue(action, delaySec);

    public static bool IsOnEngineMainThread() => Instance?.mainThread == Thread.CurrentThread;

    /// <summary>Queues an action on this queue. Once the queue is destroyed, actions no longer run.</summary>
    public void Queue(Action action, float delaySec = 0)
    {
        lock (gate)
        {
            if (delaySec == 0)
                actions.Add(action);
            else
                delayed.Add(new DelayedQueueItem(Time.Elapsed + delaySec, action));
        }
    }

    /// <summary>
    /// Runs the actions that are due. This happens in every frame. The main thread can also call this method while it waits for
    /// something, such as the server's last answer before the program ends.
    /// </summary>
    public void RunQueued()
    {
        TakeDueActions();
        foreach (var action in running)
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                CoreLogger.Exception(LoggerMainThreadQueue.MainThreadQueue_Service, exception);
            }
        }

        running.Clear();
    }

    protected override void OnUpdate() => RunQueued();

    private void TakeDueActions()
    {
        lock (gate)
        {
            running.AddRange(actions);
            actions.Clear();
            var waiting = 0;
            for (var i = 0; i < delayed.Count; i++)
            {
                if (delayed[i].Time <= Time.Elapsed)
                    running.Add(delayed[i].Action);
                else
                    delayed[waiting++] = delayed[i];
            }

            delayed.RemoveRange(waiting, delayed.Count - waiting);
        }
    }

    private readonly record struct DelayedQueueItem(double Time, Action Action);

    private sealed class State
    {
        public volatile MainThreadQueueService? Instance;
    }
}
