using System.Globalization;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts;

/// <summary>
/// Sends one kind of request, such as a login or a logout, to a login server or a game server. Subclasses handle the reply.
/// The request's text is never logged, because it may contain passwords and tokens.
/// </summary>
/// <typeparam name="TParam">
/// The type of a value that is not sent, but passed on to <see cref="OnSuccess"/> and <see cref="OnError"/>.
/// </typeparam>
public abstract class HttpRequestResponseController<TResponseVO, TServer, TParam>(PreLoginCall call)
    : HttpRequestBase, IPreloginRequestCallback<TResponseVO, TServer, TParam>
    where TResponseVO : AbstractVO where TServer : IServer
{
    private static readonly BaseBackendRequestSettings DEFAULT_LOGIN_AND_REGISTER_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowLoadingBlocker: true, shouldShowRetryPopup: true);

    private static readonly BaseBackendRequestSettings AUTOMATIC_LOGIN_AND_REGISTER_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowRetryPopup: true, requestTimeDuration: 10);

    [Inject] private readonly Container container = null!;
    [Inject] private readonly IPerformanceTrackerService performance = null!;
    [Inject] private readonly IGameStateModelDataProvider gameState = null!;

    private PreLoginHttpRequestRetryer<TResponseVO, TServer, TParam>? inFlight;

    /// <summary>Whether a request may be sent while another one is still running. If not, the new request is ignored.</summary>
    protected virtual bool AllowParallelRequests => false;

    protected GameStateId CurrentGameStateId => gameState.CurrentGameStateId;

    public abstract void OnSuccess(TResponseVO responseVO, TServer server, TParam param);

    /// <summary>Called after every failed try, even if another try follows.</summary>
    public virtual void OnError(IError lastError, TServer server, TParam param)
    {
    }

    /// <summary>Called after <see cref="OnError"/> if no other try will follow.</summary>
    protected virtual void OnGaveUp(IError error, TParam param)
    {
    }

    /// <summary>
    /// Called before the first try of a request. <paramref name="abandon"/> ends the request without calling any handler.
    /// </summary>
    protected virtual void OnStarting(Action abandon)
    {
    }

    /// <summary>Whether required data is missing in the reply. If so, the request counts as failed.</summary>
    protected virtual bool IsIncomplete(TResponseVO responseVO) => false;

    protected void SendHttpRequest(AbstractVO request, TServer server, TParam param, IBackendRequestSettings? settings = null)
    {
        if (inFlight is { IsFinished: false } && !AllowParallelRequests)
            return;
        settings ??= CurrentGameStateId is GameStateId.Unknown or GameStateId.Startup or GameStateId.AutomaticLogin
            ? AUTOMATIC_LOGIN_AND_REGISTER_SETTINGS
            : DEFAULT_LOGIN_AND_REGISTER_SETTINGS;
        var retryer =
            new PreLoginHttpRequestRetryer<TResponseVO, TServer, TParam>(settings, SendOnce, request, server, param, this);
        container.Inject(retryer);
        OnStarting(retryer.Abandon);
        retryer.StartSending();
    }

    protected void RecordResponseProblem(string problem) => ErrorTracking.RecordException(
        GetType().FullName!, string.Format(CultureInfo.InvariantCulture, call.ResponseProblemMessage, problem));

    private void SendOnce(
        AbstractVO request,
        TServer server,
        IPreloginRequestCallback<TResponseVO, TServer, TParam> callback,
        IBackendRequestSettings settings,
        TParam param)
    {
        var retryer = inFlight = (PreLoginHttpRequestRetryer<TResponseVO, TServer, TParam>)callback;
        var stopwatch = performance.CreateStopwatch(call.StopwatchId);
        SendRequest(
            WireJson.SerializeToString(request), $"{server.Url}{call.Endpoint}?lang={server.Locale}", null, OnReply, settings);

        void OnReply(HttpPost post, HttpReply? reply)
        {
            stopwatch.End();
            if (inFlight == retryer)
                inFlight = null;
            if (ApplicationStatus.WasApplicationQuitCalled || retryer.IsFinished)
                return;
            var answer = reply?.StatusCode == 200 ? WireJson.Deserialize<AbstractVO>(reply.Body, WireLog.Instance) : null;
            if (answer is TResponseVO response && !IsIncomplete(response))
            {
                ErrorTracking.Log($"{GetType().Name} On Success");
                retryer.OnSuccess(response, server, param);
                return;
            }

            var error = ErrorOf(post, reply, answer, server);
            retryer.OnError(error, server, param);
            if (retryer.IsFinished)
                OnGaveUp(error, param);
        }
    }

    private IError ErrorOf(HttpPost post, HttpReply? reply, AbstractVO? answer, TServer server)
    {
        if (reply is null)
        {
            var timeOut = new TimeOutError(call.Endpoint, post.Timeout);
            ErrorTracking.Log($"{GetType().Name} {timeOut.GetLogMessage()}");
            return timeOut;
        }

        if (reply.StatusCode != 200)
        {
            var message = string.Format(CultureInfo.InvariantCulture, call.RequestStatusNotOkErrorMessage, reply.StatusCode);
            EventTracking.LogCustomEvent(new InvalidHttpResponseEventTracking(
                server.Url, call.Endpoint, message, call.RequestStatusNotOkLogText, reply.StatusCode));
            return new InvalidServerResponseCodeError(reply.StatusCode);
        }

        if (answer is ClientExceptionVO refusal)
        {
            ErrorTracking.Log($"{GetType().Name} ClientException: {refusal.title} {refusal.message}");
            return new ClientExceptionError(refusal, shouldLogOut: CurrentGameStateId != GameStateId.Login);
        }

        IError error = answer is null
            ? new InvalidResponseFormatError(typeof(TResponseVO), reply.Text)
            : new InvalidVOInResponseError(typeof(TResponseVO), answer.GetType());
        var problem = answer is null
            ? $"{error.GetLogMessage()} The response text could not be parsed."
            : $"Unexpected response: {error.GetLogMessage()}";
        Log.Error(problem);
        RecordResponseProblem(problem);
        return error;
    }
}
