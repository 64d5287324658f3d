namespace Tessary.Client.Core.Communication.Socket.Stomp;

public interface IStompSocketServiceConnectionCallbacks
{
    void OnConnected();

    /// <summary>Also called if the connection could not be opened.</summary>
    void OnDisconnected(bool wasClean);

    void OnResumeSuccess();

    void OnResumeFail(ResumeFailReason reason);

    void OnError(string? shortDescription, string? detailedInformation, StompSocketServiceErrorLevel level);

    /// <summary>Called if the connection has been silent for too long. A call of <see cref="OnDisconnected"/> follows.</summary>
    void OnHeartbeatTimeout();

    void OnConnectionRetryAttempt(int attempt);

    void OnConnectionRetriesFailed();
}
