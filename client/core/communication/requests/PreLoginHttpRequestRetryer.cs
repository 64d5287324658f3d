using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Sends a login, a logout or a similar request, with the same retries and popups as the requests of the running game. Every
/// failed try is reported to <c>externalCallback</c>, even if another try follows.
/// </summary>
public sealed class PreLoginHttpRequestRetryer<TResponse, TServer, TParam>(
    IBackendRequestSettings? settings,
    PreLoginHttpRequestRetryer<TResponse, TServer, TParam>.SendPreLoginHttpRequestMethod sendRequestAction,
    AbstractVO value,
    TServer server,
    TParam param,
    IPreloginRequestCallback<TResponse, TServer, TParam>? externalCallback)
    : AbstractServerRequestManager(settings, null), IPreloginRequestCallback<TResponse, TServer, TParam>
    where TServer : IServer
{
    /// <summary>Sends the request once and reports the outcome to the callback.</summary>
    public delegate void SendPreLoginHttpRequestMethod(
        AbstractVO value,
        TServer server,
        IPreloginRequestCallback<TResponse, TServer, TParam> callback,
        IBackendRequestSettings settings,
        TParam param);

    /// <summary>Whether the request has succeeded, failed for good or been abandoned.</summary>
    public bool IsFinished { get; private set; }

    public override void StartSending(bool retryOnTimeout = true)
    {
        if (!IsFinished)
            base.StartSending(retryOnTimeout);
    }

    /// <summary>Gives up the request at any stage, without a popup and without calling <c>externalCallback</c>.</summary>
    public void Abandon()
    {
        if (!IsFinished)
            OnError(new NoSessionError());
    }

    public void OnSuccess(TResponse responseVO, TServer server, TParam param)
    {
        OnSuccess();
        externalCallback?.OnSuccess(responseVO, server, param);
    }

    public void OnError(IError lastError, TServer server, TParam param)
    {
        OnError(lastError);
        externalCallback?.OnError(lastError, server, param);
    }

    protected override void SendRequest(IRequestCallback callback) => sendRequestAction(value, server, this, Settings, param);

    protected override void OnFinished() => IsFinished = true;

    protected override string GetLogRequestDescription() => server.Url;
}
