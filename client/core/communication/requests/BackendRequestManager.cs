using Tessary.Api;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Sends one batch of requests to the game server, and repeats it if necessary. At logout, the batch is given up.
/// </summary>
public sealed class BackendRequestManager(
    ServerRequest[] serverRequests,
    SenderBackendMessageMethod sendRequestAction,
    IBackendRequestSettings? settings,
    IRetryableRequestCallback? callback) : AbstractServerRequestManager(settings, callback), IUnfinishedTraffic
{
    [Inject] private readonly SendWaitingRequestsAheadCommand sendWaitingAhead = null!;
    private bool isAbandoned;

    /// <summary>Whether this batch has to wait until an older batch, which was lost, has been sent again.</summary>
    public bool IsHeld { get; private set; }

    bool IUnfinishedTraffic.IsUnderWay => IsTrying;

    // Whether this batch must not be sent yet, because an older one waits for the player to retry. Batches that never open the
    // retry popup are sent anyway.
    private bool MustWaitForPlayer =>
        Settings.ShouldShowRetryPopupOnFailure() && UnfinishedTraffic.Current.IsBehindBatchAwaitingPlayer(this);

    public override void StartSending(bool retryOnTimeout = true)
    {
        if (isAbandoned)
            return;
        UnfinishedTraffic.Current.Add(this);
        base.StartSending(retryOnTimeout);
    }

    public override void OnSuccess()
    {
        if (isAbandoned)
            return;
        Array.ForEach(serverRequests, RequestOwners.Current.Forget);
        base.OnSuccess();
    }

    public override void OnError(IError error)
    {
        if (isAbandoned)
            return;
        if (error is NotSentError)
        {
            SendInTurn();
            return;
        }

        base.OnError(error);
        UnfinishedTraffic.Current.SendHeld();
    }

    public void SendHeld()
    {
        IsHeld = false;
        SendInTurn();
    }

    public override string ToString() => string.Join<ServerRequest>(", ", serverRequests);

    void IUnfinishedTraffic.Abandon()
    {
        isAbandoned = true;
        IsHeld = false;
        base.OnError(new NoSessionError());
    }

    protected override void SendRequest(IRequestCallback callback)
    {
        if (MustWaitForPlayer)
            sendWaitingAhead.Execute();
        SendInTurn();
    }

    protected override string GetLogRequestDescription() => serverRequests.GetDescription();

    protected override void OnFinished()
    {
        UnfinishedTraffic.Current.Remove(this);
        Array.ForEach(serverRequests, isAbandoned ? RequestOwners.Current.Forget : RequestOwners.Current.Lose);
    }

    private void SendInTurn()
    {
        var traffic = UnfinishedTraffic.Current;
        IsHeld = traffic.IsBehindLost(this);
        if (IsHeld)
            return;

        // While an older batch waits for the player to confirm a retry, this batch must not overtake the older one. So this try
        // fails without sending anything.
        if (MustWaitForPlayer)
            base.OnError(new NotSentError());
        else
            sendRequestAction(serverRequests, this, Settings);
        traffic.SendHeld();
    }
}
