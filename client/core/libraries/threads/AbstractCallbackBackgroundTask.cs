namespace Tessary.Client.Core.Libraries.Threads;

/// <summary>A task that hands its result to a callback, if it was given one.</summary>
public abstract class AbstractCallbackBackgroundTask<TResult>(Action<TResult>? callback) : IBackgroundTask<TResult>
{
    public abstract TResult DoBackgroundWork();

    public void HandleResult(TResult result) => callback?.Invoke(result);
}
