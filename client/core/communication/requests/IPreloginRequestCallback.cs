namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Receives the outcome of a login, a logout or a similar request, together with the server that was asked and a value that the
/// sender has chosen.
/// </summary>
public interface IPreloginRequestCallback<in TResponse, in TServer, in TParam>
{
    void OnSuccess(TResponse responseVO, TServer server, TParam param);

    void OnError(IError lastError, TServer server, TParam param);
}
