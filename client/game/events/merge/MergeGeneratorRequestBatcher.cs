namespace Tessary.Client.Game.Events.Merge;

/// <summary>Gathers quick clicks on the generators into one request, which leaves a second after the last of them.</summary>
public sealed class MergeGeneratorRequestBatcher(ICoroutineService coroutines, Action<List<string>> onSendRequest)
{
    private const double BatchDelay = 1;
    private const float PollTime = 0.1f;

    private List<string> chestIdsToSend = [];
    private Routine? waitForSending;
    private double lastBatchTime;

    public void Add(string chestId)
    {
        lastBatchTime = Stage.Current.Time.Elapsed;
        chestIdsToSend.Add(chestId);
        waitForSending ??= coroutines.StartCoroutine(SendBatchedRequest());
    }

    /// <summary>Forgets what has not been sent.</summary>
    public void Clear()
    {
        coroutines.StopCoroutine(waitForSending);
        (waitForSending, chestIdsToSend) = (null, []);
    }

    private IEnumerator SendBatchedRequest()
    {
        while (Stage.Current.Time.Elapsed - lastBatchTime < BatchDelay)
            yield return new WaitForSeconds(PollTime);
        var ids = chestIdsToSend;
        (waitForSending, chestIdsToSend) = (null, []);
        onSendRequest(ids);
    }
}
