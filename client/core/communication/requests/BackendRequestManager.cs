using Tessary.Api;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Communication.Requests;

/// <summary>
/// Manages one batch for the game server. The batch belongs to its session: at logout it ends, wherever it stands.
/// </summary>
public sealed class BackendRequestManager(
    ServerRequest[] serverRequests,
    SenderBackendMessageMethod sendRequestAction,
    IBackendRequestSettings? settings,
    IRetryableRequestCallback? callback) : AbstractServerRequestManager(settings, callback), IUnfinishedTraffic
{
    [Inject] private readonly SendWaitingRequestsAheadCommand sendWaitingAhead = null!;
    private bool isAbandoned;

    /// <summary>This try waits until an older batch, which was lost, has been sent again.</summary>
    public bool IsHeld { get; private set; }

    bool IUnfinishedTraffic.IsUnderWay => IsTrying;

    // Whether an older batch, which waits for the player to try again, has to be sent first. A batch without a retry popup is
    // sent anyway, because it cannot wait: it would fail for good.
    private bool IsBehindWaiting => Settings.ShouldShowRetryPopupOnFailure() && UnfinishedTraffic.Current.IsBehindWaiting(this);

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
        if (IsBehindWaiting)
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

        // An older batch has just been lost again, so this one fails at once in place of being lost too.
        if (IsBehindWaiting)
            base.OnError(new NotSentError());
        else
            sendRequestAction(serverRequests, this, Settings);
        traffic.SendHeld();
    }
}
