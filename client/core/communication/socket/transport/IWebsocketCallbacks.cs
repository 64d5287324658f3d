namespace Tessary.Client.Core.Communication.Socket.Transport;

public interface IWebsocketCallbacks
{
    void OnWebsocketOpened();

    void OnWebsocketClosed(bool wasClean);

    /// <summary>If the error has closed the socket, <see cref="OnWebsocketClosed"/> is not called.</summary>
    void OnWebsocketError(string exception, string errorMessage);

    void OnWebsocketConnectionRetryAttempt(int attempt);

    void OnWebsocketConnectionRetriesFailed();

    void OnWebsocketMessageReceived(string message);
}
