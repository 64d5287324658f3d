using System.Globalization;
using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>The frames that wait to be written, and the promises of those that wait for their receipt.</summary>
internal sealed class StompOutbox(ICoroutineService coroutineService, IWebsocket websocket)
{
    private readonly Queue<(IStompMessage Frame, StompMessagePromises Promise)> unsent = [];
    private readonly Dictionary<string, StompMessagePromises> unanswered = [];
    private Routine? sending;
    private int receiptCounter;

    /// <summary>Everything added within one frame of the stage leaves together, in order, in the next.</summary>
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

    /// <summary>The connection is gone: nothing of it may leave on the next one, and no receipt will come.</summary>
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
