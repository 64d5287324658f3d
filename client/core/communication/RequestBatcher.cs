using Tessary.Api;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication;

/// <summary>
/// Collects requests and sends them as one batch, one second after the last request was added. The batch is sent earlier if a
/// request outside the batch is sent, the player logs out or the program ends.
/// </summary>
public sealed class RequestBatcher(IQuorMessenger quorMessenger) : IQueuedTraffic
{
    public const float DELAY = 1;

    private readonly List<ServerRequest> queuedRequests = [];
    private DelayedCall? check;

    bool IUnfinishedTraffic.IsUnderWay => false;

    public void QueueRequest(ServerRequest request)
    {
        UnfinishedTraffic.Current.SendQueued(except: this);
        RequestOwners.Current.Sign(request);
        queuedRequests.Add(request);
        GameClock.RemoveDelayedCall(check);
        check = GameClock.DelayCall(SendRequests, DELAY, once: true);
        UnfinishedTraffic.Current.Add(this);
    }

    /// <summary>Sends the collected requests immediately.</summary>
    public void SendRequests() => quorMessenger.SendBackendMessage(TakeQueue());

    void IUnfinishedTraffic.Abandon() => Array.ForEach(TakeQueue(), RequestOwners.Current.Forget);

    private ServerRequest[] TakeQueue()
    {
        GameClock.RemoveDelayedCall(check);
        check = null;
        UnfinishedTraffic.Current.Remove(this);
        ServerRequest[] batch = [.. queuedRequests];
        queuedRequests.Clear();
        return batch;
    }
}
