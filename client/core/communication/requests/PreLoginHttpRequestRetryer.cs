using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Gives a request that is sent before the world login the same retries and popups as a batch for the game server. The external
/// callback hears of every failed try at once, even if another try follows.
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
    /// <summary>Sends one try and reports to the callback.</summary>
    public delegate void SendPreLoginHttpRequestMethod(
        AbstractVO value,
        TServer server,
        IPreloginRequestCallback<TResponse, TServer, TParam> callback,
        IBackendRequestSettings settings,
        TParam param);

    /// <summary>It has succeeded, failed for good or been abandoned: no try will follow.</summary>
    public bool IsFinished { get; private set; }

    public override void StartSending(bool retryOnTimeout = true)
    {
        if (!IsFinished)
            base.StartSending(retryOnTimeout);
    }

    /// <summary>Ends the request at any stage. No popup opens, and the caller's callback is not called.</summary>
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
