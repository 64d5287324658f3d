using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Sends a request and handles its failures. The settings decide about silent retries, popups and whether the player's input is
/// blocked. The manager must receive its dependencies from the container before <see cref="StartSending"/> is called.
/// </summary>
public abstract class AbstractServerRequestManager(IBackendRequestSettings? settings, IRetryableRequestCallback? callback)
    : IRequestCallback, IRequestManager
{
    private readonly IRetryableRequestCallback callback = callback ?? BaseRequestCallback.EMPTY_CALLBACK;
    private ILoadingBlocker? loadingBlocker;
    private AutomaticRequestRetriesFailed? automaticRequestRetriesFailed;
    private OpenUnrecoverableErrorPopupCommand? openUnrecoverableErrorPopupCommand;
    private OpenGenericErrorPopupCommand? openGenericErrorPopupCommand;
    private RequestSucceededSignal.Trigger? requestSucceededTrigger;
    private RequestFailedSignal.Trigger? requestFailedTrigger;
    private RequestRetriedSignal.Trigger? requestRetryTrigger;
    private LongRequestRunningSignal.Trigger? longRequestTrigger;
    private int currentTryNumber;
    private bool isRetryingOnTimeout = true;

    // During a try, this call reports that the request takes long. Between two tries, it starts the next try.
    private DelayedCall? pendingCall;
    private IError? causeOfRetry;

    /// <summary>Whether the last try has failed, and the next one will soon start automatically.</summary>
    public bool IsAwaitingRetry => causeOfRetry is not null;

    /// <summary>
    /// Whether all silent retries have failed. The next try starts when the player agrees or the connection works again.
    /// </summary>
    public bool IsAwaitingPlayer { get; private set; }

    /// <summary>Whether a try is running, and its outcome is not known yet.</summary>
    protected bool IsTrying { get; private set; }

    protected IBackendRequestSettings Settings { get; } = settings ?? BaseBackendRequestSettings.DEFAULT_SETTINGS;

    [Inject]
    public void Initialize(
        ILoadingBlocker blocker,
        AutomaticRequestRetriesFailed retriesFailed,
        OpenUnrecoverableErrorPopupCommand openUnrecoverableErrorPopup,
        OpenGenericErrorPopupCommand openGenericErrorPopup,
        RequestSucceededSignal.Trigger succeeded,
        RequestFailedSignal.Trigger failed,
        RequestRetriedSignal.Trigger retried,
        LongRequestRunningSignal.Trigger longRunning)
    {
        loadingBlocker = blocker;
        automaticRequestRetriesFailed = retriesFailed;
        openUnrecoverableErrorPopupCommand = openUnrecoverableErrorPopup;
        openGenericErrorPopupCommand = openGenericErrorPopup;
        requestSucceededTrigger = succeeded;
        requestFailedTrigger = failed;
        requestRetryTrigger = retried;
        longRequestTrigger = longRunning;
    }

    public virtual void StartSending(bool retryOnTimeout = true)
    {
        if (loadingBlocker is null)
            Log.Error($"Attention - no injections done before start of loading in {GetType().GetTypeNameIncludingGenerics()}");

        IsAwaitingPlayer = false;
        var isRestart = currentTryNumber > 0;
        isRetryingOnTimeout = retryOnTimeout;
        currentTryNumber = 0;
        if (Settings.ShouldShowLoadingBlocker() && isRestart)
            loadingBlocker?.ShowImmediate();
        else if (Settings.ShouldShowLoadingBlocker())
            loadingBlocker?.Show();
        StartTry();
    }

    public virtual void OnSuccess()
    {
        OnRequestEnded();
        OnFinished();
        requestSucceededTrigger?.Fire(this);
        HideBlocker();
        callback.OnSuccess();
    }

    public virtual void OnError(IError error)
    {
        OnRequestEnded();
        if (!error.IsRetryable)
        {
            Fail(error);
        }
        else if (isRetryingOnTimeout && currentTryNumber <= Settings.GetNumberOfRetries())
        {
            causeOfRetry = error;
            pendingCall = GameClock.DelayCall(RetryNow, Settings.GetLoadingDelayInSecondsForTry(currentTryNumber), once: true);
        }
        else if (Settings.ShouldShowRetryPopupOnFailure())
        {
            HideBlocker();
            IsAwaitingPlayer = true;
            automaticRequestRetriesFailed?.Execute(this, error);
        }
        else
        {
            Fail(error);
        }
    }

    /// <summary>Starts the next try immediately if the manager is waiting between two tries.</summary>
    public void RetryNow()
    {
        if (causeOfRetry is not { } cause)
            return;
        GameClock.RemoveDelayedCall(pendingCall);
        pendingCall = null;
        causeOfRetry = null;
        Retry(cause);
    }

    /// <summary>Sends the request once and reports the outcome to the callback.</summary>
    protected abstract void SendRequest(IRequestCallback callback);

    /// <summary>Describes the request for the log, without passwords and tokens.</summary>
    protected abstract string GetLogRequestDescription();

    /// <summary>
    /// Called when the request has succeeded or failed for good, before callbacks and signals report the outcome.
    /// </summary>
    protected virtual void OnFinished()
    {
    }

    private void StartTry()
    {
        if (Settings.ShouldShowNoInternetSymbol())
            pendingCall = GameClock.DelayCall(OnLongRequest, Settings.GetLongRequestTimeDuration(), once: true);
        currentTryNumber++;
        IsTrying = true;
        try
        {
            SendRequest(this);
        }
        catch
        {
            // Without these two calls, the loading blocker would stay forever after the exception.
            OnRequestEnded();
            End(null);
            throw;
        }
    }

    private void Retry(IError cause)
    {
        if (Settings.ShouldShowNoInternetSymbol())
            requestRetryTrigger?.Fire(this);
        try
        {
            callback.OnRetry(currentTryNumber, cause);
        }
        finally
        {
            StartTry();
        }
    }

    // `End` removes the loading blocker first, because the popup and the callback may throw an exception or show a new blocker.
    private void Fail(IError error)
    {
        End(error);
        if (!error.IsRetryable && error is not NoSessionError)
            ShowError(error);
        callback.OnError(error);
    }

    private void ShowError(IError error)
    {
        ErrorTracking.Log($"Request failed: {GetLogRequestDescription()} Error: {error.GetLogMessage()} "
            + $"ErrorCode: {error.ErrorCode} IsFatal: {error.IsFatal}");
        if (error.IsFatal && Settings.ShouldShowFatalPopupOnFailure())
        {
            openUnrecoverableErrorPopupCommand?.Execute(error);
        }
        else if (!error.IsFatal && Settings.ShouldShowSoftExceptionPopupOnFailure())
        {
            openGenericErrorPopupCommand?.Execute(
                new SoftExceptionErrorPopupConfiguration(this._("Sorry, an error has occurred!"), error.GetUserMessage()));
        }
    }

    private void End(IError? error)
    {
        OnFinished();
        HideBlocker();
        requestFailedTrigger?.Fire(this, error);
    }

    private void OnLongRequest() => longRequestTrigger?.Fire(this);

    private void OnRequestEnded()
    {
        IsTrying = false;
        GameClock.RemoveDelayedCall(pendingCall);
        pendingCall = null;
        causeOfRetry = null;
    }

    private void HideBlocker()
    {
        if (Settings.ShouldShowLoadingBlocker())
            loadingBlocker?.Hide();
    }
}
