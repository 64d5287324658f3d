namespace Tessary.Client.Core.Communication.Socket.Stomp;

public interface IStompSocketServiceConnectionCallbacks
{
    void OnConnected();

    /// <summary>Also after a failed attempt to connect, which is never clean.</summary>
    void OnDisconnected(bool wasClean);

    void OnResumeSuccess();

    void OnResumeFail(ResumeFailReason reason);

    void OnError(string? shortDescription, string? detailedInformation, StompSocketServiceErrorLevel level);

    /// <summary>An unclean disconnect follows.</summary>
    void OnHeartbeatTimeout();

    void OnConnectionRetryAttempt(int attempt);

    void OnConnectionRetriesFailed();
}
