using Tessary.Client.Core.Api;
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
    private bool isAbandoned;

    bool IUnfinishedTraffic.IsUnderWay => IsTrying;

    public override void StartSending(bool retryOnTimeout = true)
    {
        if (isAbandoned)
            return;
        UnfinishedTraffic.Current.Add(this);
        base.StartSending(retryOnTimeout);
    }

    public override void OnSuccess()
    {
        if (!isAbandoned)
            base.OnSuccess();
    }

    public override void OnError(IError error)
    {
        if (!isAbandoned)
            base.OnError(error);
    }

    public override string ToString() => string.Join<ServerRequest>(", ", serverRequests);

    void IUnfinishedTraffic.Abandon()
    {
        isAbandoned = true;
        base.OnError(new NoSessionError());
    }

    protected override void SendRequest(IRequestCallback callback) => sendRequestAction(serverRequests, callback, Settings);

    protected override string GetLogRequestDescription() => serverRequests.GetDescription();

    protected override void OnFinished() => UnfinishedTraffic.Current.Remove(this);
}
