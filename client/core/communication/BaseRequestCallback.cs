namespace Tessary.Client.Core.Communication;

public interface IRetryableRequestCallback : IRequestCallback
{
    /// <summary>
    /// Called when a failed request is automatically sent again. <paramref name="tryNumber"/> is the number of the failed try,
    /// counted from 1.
    /// </summary>
    void OnRetry(int tryNumber, IError cause);
}

/// <summary>A callback that consists of optional actions.</summary>
public class BaseRequestCallback(
    Action? successAction = null, Action<IError>? errorAction = null, Action<int, IError>? retryAction = null)
    : IRetryableRequestCallback
{
    public static readonly BaseRequestCallback EMPTY_CALLBACK = new();

    private readonly IRequestCallback? callback;

    /// <summary>Passes success and failure on to another callback, unless that callback is a destroyed component.</summary>
    public BaseRequestCallback(IRequestCallback? callback) : this(successAction: null) => this.callback = callback;

    public virtual void OnRetry(int tryNumber, IError cause) => retryAction?.Invoke(tryNumber, cause);

    public virtual void OnSuccess()
    {
        successAction?.Invoke();
        callback.OrNull()?.OnSuccess();
    }

    public virtual void OnError(IError error)
    {
        errorAction?.Invoke(error);
        callback.OrNull()?.OnError(error);
    }
}
