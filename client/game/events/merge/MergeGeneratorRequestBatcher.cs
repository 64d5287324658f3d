/*
 * Collects chest ids until no click has come for a second, then passes them to onSendRequest as
 * one list. Add keeps a single polling routine going, and both that routine and a direct call of
 * SendRequests empty the batch through Take.
 */
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>Combines quick clicks on the buttons for new pieces into a single request.</summary>
public sealed class MergeGeneratorRequestBatcher(ICoroutineService coroutines, Action<List<string>> onSendRequest)
    : IQueuedTraffic
{
    private const double BatchDelay = 1;
    private const float PollTime = 0.1f;

    private List<string> chestIdsToSend = [];
    private Routine? waitForSending;
    private double lastBatchTime;

    bool IUnfinishedTraffic.IsUnderWay => false;

    public void Add(string chestId)
    {
        // Requests queued elsewhere go out first, which keeps them ahead of this click.
        UnfinishedTraffic.Current.SendQueued(except: this);
        UnfinishedTraffic.Current.Add(this);
        // Each click restarts the wait: clicks at 0, 0.6 and 1.2 seconds go out together shortly
        // after 2.2.
        lastBatchTime = Stage.Current.Time.Elapsed;
        chestIdsToSend.Add(chestId);
        waitForSending ??= coroutines.StartCoroutine(SendBatchedRequest());
    }

    /// <summary>Forgets all chest ids that have not been sent.</summary>
    public void Clear() => Take();

    public void SendRequests()
    {
        if (Take() is { Count: > 0 } ids)
            onSendRequest(ids);
    }

    void IUnfinishedTraffic.Abandon() => Clear();

    private IEnumerator SendBatchedRequest()
    {
        while (Stage.Current.Time.Elapsed - lastBatchTime < BatchDelay)
            yield return new WaitForSeconds(PollTime);
        // Cleared first, or Take would stop the routine that is running this very code.
        waitForSending = null;
        SendRequests();
    }

    private List<string> Take()
    {
        coroutines.StopCoroutine(waitForSending);
        UnfinishedTraffic.Current.Remove(this);
        // The caller gets the old list for itself, so clicks made during sending start a new
        // batch.
        var ids = chestIdsToSend;
        waitForSending = null;
        chestIdsToSend = [];
        return ids;
    }
}
