using System.Globalization;
using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>
/// Holds the STOMP frames that wait to be sent, and the promises of all frames that the server has not answered yet.
/// </summary>
internal sealed class StompOutbox(ICoroutineService coroutineService, IWebsocket websocket)
{
    private readonly Queue<(IStompMessage Frame, StompMessagePromises Promise)> unsent = [];
    private readonly Dictionary<string, StompMessagePromises> unanswered = [];
    private Routine? sending;
    private int receiptCounter;

    /// <summary>Queues a STOMP message. All queued messages are sent in order at the game's next update.</summary>
    public StompMessagePromises Add(IStompMessage frame)
    {
        var promise = new StompMessagePromises();
        var receipt = receiptCounter++.ToString(CultureInfo.InvariantCulture);
        frame.SetHeader("receipt", receipt);
        unanswered[receipt] = promise;
        unsent.Enqueue((frame, promise));
        if (sending is not { IsDone: false })
            sending = coroutineService.StartCoroutine(Send());
        return promise;
    }

    public StompMessagePromises? TakePromise(string? receipt) =>
        unanswered.Remove(receipt ?? "", out var promise) ? promise : null;

    /// <summary>Discards all frames when the connection ends, so that none of them is sent over the next connection.</summary>
    public void Clear()
    {
        unsent.Clear();
        unanswered.Clear();
    }

    private IEnumerator Send()
    {
        yield return null;
        while (unsent.TryDequeue(out var next))
            websocket.SendMessage(next.Frame.ToString(), next.Promise.RaiseSent);
    }
}
