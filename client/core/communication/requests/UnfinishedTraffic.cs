using System.Diagnostics;
using Tessary.Client.Core.Communication.Http;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Requests of the running world session that are queued, under way or waiting for a retry.</summary>
internal interface IUnfinishedTraffic
{
    /// <summary>The server has it, or is about to, and its answer has not been dealt with.</summary>
    bool IsUnderWay { get; }

    /// <summary>The session is over: nothing of this may reach the next one.</summary>
    void Abandon();
}

/// <summary>Requests that wait a little for more of their kind.</summary>
internal interface IQueuedTraffic : IUnfinishedTraffic
{
    void SendRequests();
}

/// <summary>What the server hears keeps the order in which the player did it, whatever waits, is queued or gets lost.</summary>
internal sealed class UnfinishedTraffic
{
    // The longest that quitting waits for the server. Only one that no longer answers takes that long.
    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(10);

    private readonly List<IUnfinishedTraffic> open = [];

    public static UnfinishedTraffic Current => Stage.Current.Get<UnfinishedTraffic>();

    public void Add(IUnfinishedTraffic traffic)
    {
        if (!open.Contains(traffic))
            open.Add(traffic);
    }

    public void Remove(IUnfinishedTraffic traffic) => open.Remove(traffic);

    /// <summary>Whether something older was lost and is about to be sent again.</summary>
    public bool IsBehindLost(BackendRequestManager batch) =>
        open.TakeWhile(each => each != batch).Any(each => each is BackendRequestManager { IsAwaitingRetry: true });

    /// <summary>Whether something older was lost so often that it waits for the player.</summary>
    public bool IsBehindWaiting(BackendRequestManager batch) =>
        open.TakeWhile(each => each != batch).Any(each => each is BackendRequestManager { IsAwaitingPlayer: true });

    /// <summary>Lets those go that have waited behind a lost batch.</summary>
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
            RequestOwners.Current.Apart(queue.SendRequests);
    }

    /// <summary>Also what the callbacks of abandoned batches send or queue meanwhile.</summary>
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

    /// <summary>What is queued or under way reaches the server before the logout, which would make it refuse them.</summary>
    public void SendAheadOfLogout()
    {
        SendWaiting();
        if (open.Count > 0)
            HttpPoster.Current.LetEarlierPostsFinish(LongestFarewell);
    }

    /// <summary>
    /// Blocks until the server has answered all that is queued or under way, and also what those answers make the client send.
    /// </summary>
    public void SendBeforeQuitting()
    {
        using var pause = new ManualResetEventSlim(false, spinCount: 0);
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < LongestFarewell; pause.Wait(1))
        {
            // Read before the queue runs, so that a reply that arrives meanwhile is handled in the next round.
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
