using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication.Retry;

public interface IRetryableRequestsModel
{
    /// <summary>From the player's press on Retry until every resent batch has reported back.</summary>
    bool IsRetryingAllRequests { get; }

    /// <summary>A copy of the batches that wait for the player, oldest first.</summary>
    IReadOnlyList<IRequestManager> GetAllRetryableRequests();

    /// <summary>A copy of the resent batches whose outcome is awaited.</summary>
    IReadOnlyList<IRequestManager> GetAllRetryingRequests();
}

public interface IRetryableRequestsModelSetters
{
    bool IsRetryingAllRequests { set; }

    void AddFailedRetryableRequest(IRequestManager manager);

    void RemoveRetryableRequest(IRequestManager manager);

    void AddRetryingRequest(IRequestManager manager);

    /// <summary>False if it was not among the resent batches.</summary>
    bool RemoveRetryingRequest(IRequestManager manager);
}

public sealed class RetryableRequestsModel : InvalidatableModel, IRetryableRequestsModel, IRetryableRequestsModelSetters
{
    private readonly List<IRequestManager> retryableRequests = [];
    private readonly List<IRequestManager> retryingRequests = [];

    public bool IsRetryingAllRequests { get; set; }

    public IReadOnlyList<IRequestManager> GetAllRetryableRequests() => [.. retryableRequests];

    public IReadOnlyList<IRequestManager> GetAllRetryingRequests() => [.. retryingRequests];

    public void AddFailedRetryableRequest(IRequestManager manager)
    {
        if (!retryableRequests.Contains(manager))
            retryableRequests.Add(manager);
    }

    public void RemoveRetryableRequest(IRequestManager manager) => retryableRequests.Remove(manager);

    public void AddRetryingRequest(IRequestManager manager) => retryingRequests.Add(manager);

    public bool RemoveRetryingRequest(IRequestManager manager) => retryingRequests.Remove(manager);

    public override void Invalidate()
    {
        retryableRequests.Clear();
        retryingRequests.Clear();
        IsRetryingAllRequests = false;
    }
}
