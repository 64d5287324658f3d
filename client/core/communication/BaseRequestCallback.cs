namespace Tessary.Client.Core.Communication;

public interface IRetryableRequestCallback : IRequestCallback
{
    /// <summary>The try of this number, counted from 1, has failed, and the next one starts now.</summary>
    void OnRetry(int tryNumber, IError cause);
}

/// <summary>A callback made of actions, each of them optional.</summary>
public class BaseRequestCallback(
    Action? successAction = null, Action<IError>? errorAction = null, Action<int, IError>? retryAction = null)
    : IRetryableRequestCallback
{
    public static readonly BaseRequestCallback EMPTY_CALLBACK = new();

    private readonly IRequestCallback? callback;

    /// <summary>Passes success and failure on, unless the callback is a component that has been destroyed meanwhile.</summary>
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
