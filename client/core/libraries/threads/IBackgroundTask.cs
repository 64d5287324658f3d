namespace Tessary.Client.Core.Libraries.Threads;

/// <summary>Work for the background thread, with a result for the main thread.</summary>
public interface IBackgroundTask<TResult>
{
    /// <summary>
    /// Runs on the background thread, so it must not use models or scenes. If it throws, the exception is logged and
    /// <see cref="HandleResult"/> is never called.
    /// </summary>
    TResult DoBackgroundWork();

    /// <summary>Runs on the main thread after the work is done.</summary>
    void HandleResult(TResult result);
}
