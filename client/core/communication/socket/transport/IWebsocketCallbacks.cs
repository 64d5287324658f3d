namespace Tessary.Client.Core.Communication.Socket.Transport;

public interface IWebsocketCallbacks
{
    void OnWebsocketOpened();

    void OnWebsocketClosed(bool wasClean);

    /// <summary>If the socket is not open any more, this is the last that is heard of it.</summary>
    void OnWebsocketError(string exception, string errorMessage);

    void OnWebsocketConnectionRetryAttempt(int attempt);

    void OnWebsocketConnectionRetriesFailed();

    void OnWebsocketMessageReceived(string message);
}
