/*
 * Handles what the websocket reports and turns it into state changes, answers to sent frames and
 * callbacks. After the socket opens, CONNECT is sent, and the server's CONNECTED frame starts the
 * heart-beat checks and makes the service ready. RECEIPT and ERROR frames are matched by their
 * receipt id with the promises in the outbox. Other frames go to the message callbacks.
 */
using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

public partial class StompSocketService : IWebsocketCallbacks
{
    void IWebsocketCallbacks.OnWebsocketOpened()
    {
        const string Failure = "The socket layer wasn't able to send the connect message or there was an internal exception "
            + "raised. Please try again.";
        Enter(StompSocketServiceState.Connecting);
        // If the server refuses CONNECT, the error is reported first. The state is Closing before
        // the socket is closed, so whatever Close reports back already meets that state.
        SendHandshake(new StompMessage("CONNECT", stompHeaders), Failure).OnError(refusal =>
        {
            OnStompError(refusal["message"], refusal.Body);
            Enter(StompSocketServiceState.Closing);
            websocket.Close();
        });
    }

    void IWebsocketCallbacks.OnWebsocketClosed(bool wasClean) => OnClosed(wasClean);

    void IWebsocketCallbacks.OnWebsocketError(string exception, string errorMessage)
    {
        OnStompError(exception, errorMessage, StompSocketServiceErrorLevel.Socket);
        // An error can leave the socket unopened, so the connection is ended here as unclean. The
        // state check prevents a second end when the error arrives after the connection is over.
        if (!websocket.IsOpened && State is not (StompSocketServiceState.None or StompSocketServiceState.Closed))
            OnClosed(wasClean: false);
    }

    void IWebsocketCallbacks.OnWebsocketConnectionRetryAttempt(int attempt) =>
        connectionCallbacks.Tell(callback => callback.OnConnectionRetryAttempt(attempt));

    void IWebsocketCallbacks.OnWebsocketConnectionRetriesFailed() =>
        connectionCallbacks.Tell(callback => callback.OnConnectionRetriesFailed());

    void IWebsocketCallbacks.OnWebsocketMessageReceived(string message)
    {
        // Depends on the enum order: in the states after Connected, messages are dropped and do
        // not count as a sign of life.
        if (State > StompSocketServiceState.Connected)
            return;

        // Every message shows that the server is still there. A message that begins with a line feed is only a heart-beat.
        incomingBeats.Acknowledge();
        // An empty text must not be parsed: its Command would be null, and the default case would
        // pass it to the message callbacks.
        if (message is not ([] or ['\n', ..]))
            ConsumeBackendResponse(StompMessage.FromMessage(message));
    }

    private static ResumeFailReason ParseResumeFailReason(string? reason) => reason?.ToUpperInvariant() switch
    {
        "FEATURE_NOT_ENABLED" => ResumeFailReason.FeatureNotEnabled,
        "INVALID_UUID" => ResumeFailReason.InvalidUuid,
        "CACHE_MISS" => ResumeFailReason.CacheMiss,
        _ => ResumeFailReason.Unknown,
    };

    private void ConsumeBackendResponse(StompMessage frame)
    {
        switch (frame.Command)
        {
            case "CONNECTED":
                // The state changes before the callbacks run, so a callback that reads State in
                // OnConnected finds Connected.
                Enter(StompSocketServiceState.Connected);
                SetupHeartBeats(frame);
                connectionCallbacks.Tell(callback => callback.OnConnected());
                break;
            case "RECEIPT":
                // Runs before the promise is completed, so resume callbacks come ahead of the
                // sender's OnSuccess.
                ReportResume(frame);
                FindPromise(frame)?.RaiseSuccess(frame);
                break;
            case "ERROR":
                FindPromise(frame)?.RaiseError(frame);
                break;
            default:
                messageCallbacks.Tell(callback => callback.OnStompFrameReceived(frame));
                break;
        }
    }

    /// <summary>
    /// Each direction pairs what one side sends with what the other expects. With "10000,10000"
    /// here and "5000,20000" from the server, outgoing beats use the longer value, 20000 ms.
    /// Incoming beats use 10000 ms, and the connection counts as lost after 15000 ms of silence,
    /// which includes the margin of 5000.
    /// </summary>
    private void SetupHeartBeats(StompMessage connected)
    {
        var own = StompHeartBeats.ParseHeartBeats(stompHeaders[HeartBeatHeader]);
        var server = StompHeartBeats.ParseHeartBeats(connected[HeartBeatHeader]);
        outgoingBeats.Start(own.Sends, server.Expects);
        incomingBeats.Start(server.Sends, own.Expects);
    }

    private void ReportResume(StompMessage receipt)
    {
        // An ordinary receipt lacks this header and matches neither case, so nothing is reported.
        switch (receipt["X-SocketServer-Resume"])
        {
            case "success":
                connectionCallbacks.Tell(callback => callback.OnResumeSuccess());
                break;
            case "fail":
                var reason = ParseResumeFailReason(receipt["X-SocketServer-ResumeFailReason"]);
                connectionCallbacks.Tell(callback => callback.OnResumeFail(reason));
                break;
        }
    }

    private StompMessagePromises? FindPromise(StompMessage answer)
    {
        // Taking the promise also removes it, so a second answer with the same id finds none. An
        // answer without a promise, even a RECEIPT, is reported as a STOMP error.
        var promise = outbox.TakePromise(answer["receipt-id"]);
        if (promise is null)
            OnStompError(answer["message"], answer.Body);
        return promise;
    }
}
