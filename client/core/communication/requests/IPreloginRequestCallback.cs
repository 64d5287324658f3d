namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Hears how a request before the world login ended, with the server it went to and a value of the sender's own.
/// </summary>
public interface IPreloginRequestCallback<in TResponse, in TServer, in TParam>
{
    void OnSuccess(TResponse responseVO, TServer server, TParam param);

    void OnError(IError lastError, TServer server, TParam param);
}
