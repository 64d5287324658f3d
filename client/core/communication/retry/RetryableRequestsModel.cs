using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication.Retry;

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
