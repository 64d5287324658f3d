using System.Globalization;
using Tessary.Client.Core.Api.Json;
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts;

/// <summary>
/// One call to a market, or to a world before there is a game session: a record is posted and a record comes back. Neither
/// body is ever logged, since they carry passwords and tokens.
/// </summary>
/// <typeparam name="TParam">A value of the sender's own that is handed to the two handlers.</typeparam>
public abstract class HttpRequestResponseController<TResponseVO, TServer, TParam>
    : HttpRequestBase, IPreloginRequestCallback<TResponseVO, TServer, TParam>
    where TResponseVO : AbstractVO where TServer : IServer
{
    private static readonly BaseBackendRequestSettings DEFAULT_LOGIN_AND_REGISTER_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowLoadingBlocker: true, shouldShowRetryPopup: true);

    private static readonly BaseBackendRequestSettings AUTOMATIC_LOGIN_AND_REGISTER_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowRetryPopup: true, requestTimeDuration: 10);

    private Container container = null!;
    private IPerformanceTrackerService performance = null!;
    private IGameStateModelDataProvider gameState = null!;
    private bool isSending;

    /// <summary>Unless true, a request is dropped while another of this controller is in flight.</summary>
    protected virtual bool AllowParallelRequests => false;

    public abstract void OnSuccess(TResponseVO responseVO, TServer server, TParam param);

    /// <summary>Called after every failed try, also one that will be repeated.</summary>
    public virtual void OnError(IError lastError, TServer server, TParam param)
    {
    }

    protected abstract string GetEndpoint();

    protected abstract string GetRequestStatusNotOkLogText();

    /// <summary>A format; {0} is the status.</summary>
    protected abstract string GetRequestStatusNotOkErrorMessage();

    protected abstract string GetStopwatchId();

    /// <summary>A format; {0} is the problem.</summary>
    protected abstract string GetResponseProblemMessage();

    protected void SendHttpRequest(AbstractVO request, TServer server, TParam param, IBackendRequestSettings? settings = null)
    {
        if (isSending && !AllowParallelRequests)
            return;
        isSending = true;
        settings ??= gameState.CurrentGameStateId is GameStateId.Unknown or GameStateId.Startup or GameStateId.AutomaticLogin
            ? AUTOMATIC_LOGIN_AND_REGISTER_SETTINGS
            : DEFAULT_LOGIN_AND_REGISTER_SETTINGS;
        var retryer = new PreLoginHttpRequestRetryer<TResponseVO, TServer, TParam>(settings, SendOnce, request, server, param, this);
        container.Inject(retryer);
        retryer.StartSending();
    }

    private void SendOnce(
        AbstractVO request,
        TServer server,
        IPreloginRequestCallback<TResponseVO, TServer, TParam> callback,
        IBackendRequestSettings settings,
        TParam param)
    {
        var stopwatch = performance.CreateStopwatch(GetStopwatchId());
        SendRequest(WireJson.SerializeToString(request), $"{server.Url}{GetEndpoint()}?lang={server.Locale}", null, OnReply, settings);

        void OnReply(HttpPost post, HttpReply? reply)
        {
            stopwatch.End();
            isSending = false;
            if (ApplicationStatus.WasApplicationQuitCalled)
                return;
            var answer = reply?.StatusCode == 200 ? WireJson.Deserialize<AbstractVO>(reply.Body, WireLog.Instance) : null;
            if (answer is TResponseVO response)
            {
                ErrorTracking.Log($"{GetType().Name} On Success");
                callback.OnSuccess(response, server, param);
            }
            else
            {
                callback.OnError(ErrorOf(post, reply, answer, server), server, param);
            }
        }
    }

    private IError ErrorOf(HttpPost post, HttpReply? reply, AbstractVO? answer, TServer server)
    {
        if (reply is null)
        {
            var timeOut = new TimeOutError(GetEndpoint(), post.Timeout);
            ErrorTracking.Log($"{GetType().Name} {timeOut.GetLogMessage()}");
            return timeOut;
        }

        if (reply.StatusCode != 200)
        {
            var message = string.Format(CultureInfo.InvariantCulture, GetRequestStatusNotOkErrorMessage(), reply.StatusCode);
            EventTracking.LogCustomEvent(
                new InvalidHttpResponseEventTracking(server.Url, GetEndpoint(), message, GetRequestStatusNotOkLogText(), reply.StatusCode));
            return new InvalidServerResponseCodeError(reply.StatusCode);
        }

        if (answer is ClientExceptionVO refusal)
        {
            ErrorTracking.Log($"{GetType().Name} ClientException: {refusal.title} {refusal.message}");
            return new ClientExceptionError(refusal, shouldLogOut: gameState.CurrentGameStateId != GameStateId.Login);
        }

        IError error = answer is null
            ? new InvalidResponseFormatError(typeof(TResponseVO), reply.Text)
            : new InvalidVOInResponseError(typeof(TResponseVO), answer.GetType());
        var problem = answer is null
            ? $"{error.GetLogMessage()} The response text could not be parsed."
            : $"Unexpected response: {error.GetLogMessage()}";
        Log.Error(problem);
        ErrorTracking.RecordException(GetType().FullName!, string.Format(CultureInfo.InvariantCulture, GetResponseProblemMessage(), problem));
        return error;
    }

    [Inject]
    private void Initialize(Container owner, IPerformanceTrackerService tracker, IGameStateModelDataProvider gameStateModel) =>
        (container, performance, gameState) = (owner, tracker, gameStateModel);
}
