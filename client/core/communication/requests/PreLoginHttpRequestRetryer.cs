using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Gives a request before the world login the treatment of a game batch. The external callback hears of every failed try at once,
/// also of one that will be repeated.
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

    protected override string GetLogRequestDescription() => server.Url;
}
