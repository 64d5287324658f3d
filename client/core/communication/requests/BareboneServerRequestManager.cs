namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Retries at even intervals, without blocker, popups or signals.</summary>
/// <param name="numberOfRetries">Negative for no limit.</param>
/// <param name="retryDelay">In seconds.</param>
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

    /// <summary>Hands the request to the transport once.</summary>
    protected abstract void SendRequest(IRequestCallback callback);

    /// <summary>Waits on the game clock, where a logout ends the wait and with it the request.</summary>
    protected virtual void WaitThen(float seconds, Action retry) => GameClock.DelayCall(retry, seconds);

    private void Retry(IError cause)
    {
        callback.OnRetry(currentTryNumber++, cause);
        SendRequest(this);
    }
}
