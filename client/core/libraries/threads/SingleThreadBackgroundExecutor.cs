namespace Tessary.Client.Core.Libraries.Threads;

[LoggerTag]
public enum LoggerBackgroundThreadQueue
{
    BackgroundThreadQueue_Service,
}

public interface IBackgroundExecutor
{
    /// <summary>Queues the action; callable from any thread.</summary>
    void ExecuteAction(Action action);
}

/// <summary>
/// Runs actions on one background thread, which ends with the program. If an action throws, the exception is logged and the next
/// action runs.
/// </summary>
public sealed class SingleThreadBackgroundExecutor : IBackgroundExecutor, IDisposable
{
    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(2);

    private readonly Queue<Action> actions = new();
    private readonly Thread workerThread;
    private bool ended;

    public SingleThreadBackgroundExecutor(System.Threading.ThreadPriority priority = System.Threading.ThreadPriority.Normal)
    {
        workerThread = new Thread(Work) { Name = "Background worker", IsBackground = true, Priority = priority };
        workerThread.Start();
        Stage.Current.Provide(this);
    }

    public void ExecuteAction(Action action)
    {
        lock (actions)
        {
            actions.Enqueue(action);
            Monitor.Pulse(actions);
        }
    }

    /// <summary>
    /// Waits briefly for the running action, so that no file is left half written. Actions that are still queued never run.
    /// </summary>
    public void Dispose()
    {
        lock (actions)
        {
            ended = true;
            Monitor.Pulse(actions);
        }

        workerThread.Join(LongestFarewell);
    }

    private void Work()
    {
        while (RunNext())
        {
        }
    }

    // This is a separate method, so that the waiting thread does not keep the last action and its data in memory.
    private bool RunNext()
    {
        Action action;
        lock (actions)
        {
            while (!ended && actions.Count == 0)
                Monitor.Wait(actions);
            if (ended)
                return false;
            action = actions.Dequeue();
        }

        try
        {
            action();
        }
        catch (Exception exception)
        {
            CoreLogger.Exception(LoggerBackgroundThreadQueue.BackgroundThreadQueue_Service, exception);
        }

        return true;
    }
}
