namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Sends a request, and repeats it at regular intervals if it fails. The player sees nothing of this.</summary>
/// <param name="numberOfRetries">How often the request is repeated. A negative number means that there is no limit.</param>
/// <param name="retryDelay">The delay before each retry, in seconds.</param>
public abstract class BareboneServerRequestManager(IRetryableRequestCallback? callback, int numberOfRetries, float retryDelay)
    : IRequestCallback, IRequestManager
{
    private readonly IRetryableRequestCallback callback = callback ?? BaseRequestCallback.EMPTY_CALLBACK;
    private int currentTryNumber;
    private bool mayRetry;

    public void StartSending(bool retryOnTimeout = true)
    {
        mayRetry = retryOnTimeout;
        currentTryNumber = 1;
        SendRequest(this);
    }

    public virtual void OnSuccess() => callback.OnSuccess();

    public virtual void OnError(IError error)
    {
        if (error.IsRetryable && mayRetry && (numberOfRetries < 0 || currentTryNumber <= numberOfRetries))
            WaitThen(retryDelay, () => Retry(error));
        else
            callback.OnError(error);
    }

    /// <summary>Sends the request once and reports the outcome to the callback.</summary>
    protected abstract void SendRequest(IRequestCallback callback);

    /// <summary>Runs the action after a delay. A logout cancels the delay, and so ends the request.</summary>
    protected virtual void WaitThen(float seconds, Action retry) => GameClock.DelayCall(retry, seconds);

    private void Retry(IError cause)
    {
        callback.OnRetry(currentTryNumber++, cause);
        SendRequest(this);
    }
}
