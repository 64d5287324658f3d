namespace Tessary.Client.Core.Libraries.Threads;

/// <summary>A background task that passes its result to a callback.</summary>
public abstract class AbstractCallbackBackgroundTask<TResult>(Action<TResult>? callback) : IBackgroundTask<TResult>
{
    public abstract TResult DoBackgroundWork();

    public void HandleResult(TResult result) => callback?.Invoke(result);
}
