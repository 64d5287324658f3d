using System.Diagnostics;
using Tessary.Client.Core.Communication.Http;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Requests of the running world session that are queued, under way or waiting for a retry.</summary>
internal interface IUnfinishedTraffic
{
    /// <summary>Whether the client is still sending the requests, or waiting for their answers.</summary>
    bool IsUnderWay { get; }

    /// <summary>Gives the requests up because the session has ended, so that none of them is sent in the next session.</summary>
    void Abandon();
}

/// <summary>Requests that wait for a moment, so that later ones can be sent together with them.</summary>
internal interface IQueuedTraffic : IUnfinishedTraffic
{
    void SendRequests();
}

/// <summary>
/// All unfinished requests, in the order of the player's actions. Lost requests are sent again in the same order.
/// </summary>
internal sealed class UnfinishedTraffic
{
    // The longest time for which quitting or logging out waits for the server's answers.
    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(10);

    private readonly List<IUnfinishedTraffic> open = [];

    public static UnfinishedTraffic Current => Stage.Current.Get<UnfinishedTraffic>();

    public void Add(IUnfinishedTraffic traffic)
    {
        if (!open.Contains(traffic))
            open.Add(traffic);
    }

    public void Remove(IUnfinishedTraffic traffic) => open.Remove(traffic);

    /// <summary>Whether an older batch was lost and will soon be sent again, so that this batch has to wait.</summary>
    public bool IsBehindLost(BackendRequestManager batch) =>
        open.TakeWhile(each => each != batch).Any(each => each is BackendRequestManager { IsAwaitingRetry: true });

    /// <summary>Whether an older batch has used up its retries, and waits for the player to try again.</summary>
    public bool IsBehindBatchAwaitingPlayer(BackendRequestManager batch) =>
        open.TakeWhile(each => each != batch).Any(each => each is BackendRequestManager { IsAwaitingPlayer: true });

    /// <summary>Sends each batch that is being held, unless an older batch still has to be sent again first.</summary>
    public void SendHeld()
    {
        foreach (var batch in open.OfType<BackendRequestManager>().Where(each => each.IsHeld).ToList())
        {
            if (batch.IsHeld && !IsBehindLost(batch))
                batch.SendHeld();
        }
    }

    public void SendQueued(IQueuedTraffic? except = null)
    {
        foreach (var queue in open.OfType<IQueuedTraffic>().Where(each => each != except).ToList())
            RequestOwners.Current.RunWithoutOwner(queue.SendRequests);
    }

    /// <summary>Gives up all unfinished requests, and all requests that are added meanwhile.</summary>
    public void AbandonAll()
    {
        while (open is [var oldest, ..])
        {
            open.RemoveAt(0);
            try
            {
                oldest.Abandon();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "Ending a request at logout");
            }
        }
    }

    /// <summary>
    /// Sends all waiting requests, and delays the logout until they are answered. After a logout, the server would refuse them.
    /// </summary>
    public void SendAheadOfLogout()
    {
        SendWaiting();
        if (open.Count > 0)
            HttpPoster.Current.LetEarlierPostsFinish(LongestFarewell);
    }

    /// <summary>
    /// Sends all requests that are queued or wait for an automatic retry. Blocks until the server has answered, or the time limit
    /// has passed.
    /// </summary>
    public void SendBeforeQuitting()
    {
        using var pause = new ManualResetEventSlim(false, spinCount: 0);
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < LongestFarewell; pause.Wait(1))
        {
            // `IsIdle` must be read before `RunQueued`, which handles only the replies that have already arrived.
            var hasAllReplies = HttpPoster.Current.IsIdle;
            MainThreadQueueService.Instance?.RunQueued();
            SendWaiting();
            if (hasAllReplies && HttpPoster.Current.IsIdle && !open.Exists(traffic => traffic.IsUnderWay))
                return;
        }
    }

    private void SendWaiting()
    {
        foreach (var lost in open.OfType<BackendRequestManager>().Where(each => each.IsAwaitingRetry).ToList())
            lost.RetryNow();
        SendQueued();
    }
}
