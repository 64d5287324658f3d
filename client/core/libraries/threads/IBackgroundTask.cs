namespace Tessary.Client.Core.Libraries.Threads;

/// <summary>Work for the worker thread, with an outcome for the main thread.</summary>
public interface IBackgroundTask<TResult>
{
    /// <summary>
    /// Runs on the worker and must not touch models or scenes. If it throws, that is logged and no result follows: a task that
    /// somebody waits for catches its own failures and returns a result that says so.
    /// </summary>
    TResult DoBackgroundWork();

    /// <summary>Runs on the main thread, in a frame after the work.</summary>
    void HandleResult(TResult result);
}
