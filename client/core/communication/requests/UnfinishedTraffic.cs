namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Requests of the running world session that are queued, under way or waiting for a retry.</summary>
internal interface IUnfinishedTraffic
{
    /// <summary>The session is over: nothing of this may reach the next one.</summary>
    void Abandon();
}

internal sealed class UnfinishedTraffic
{
    private readonly List<IUnfinishedTraffic> open = [];

    public static UnfinishedTraffic Current => Stage.Current.Get<UnfinishedTraffic>();

    public void Add(IUnfinishedTraffic traffic)
    {
        if (!open.Contains(traffic))
            open.Add(traffic);
    }

    public void Remove(IUnfinishedTraffic traffic) => open.Remove(traffic);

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

    public void SendQueued()
    {
        foreach (var batcher in open.OfType<RequestBatcher>().ToList())
            batcher.SendRequests();
    }
}
