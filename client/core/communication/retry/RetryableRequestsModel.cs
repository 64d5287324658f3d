using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication.Retry;

public interface IRetryableRequestsModel
{
    /// <summary>Whether failed requests are being sent again. True until the last of them has succeeded or failed.</summary>
    bool IsRetryingAllRequests { get; }

    /// <summary>A new list of the failed requests that wait to be sent again, oldest first.</summary>
    IReadOnlyList<IRequestManager> GetAllRetryableRequests();

    /// <summary>A new list of the requests that have been sent again and have not ended yet.</summary>
    IReadOnlyList<IRequestManager> GetAllRetryingRequests();
}

public interface IRetryableRequestsModelSetters
{
    bool IsRetryingAllRequests { set; }

    void AddFailedRetryableRequest(IRequestManager manager);

    void RemoveRetryableRequest(IRequestManager manager);

    void AddRetryingRequest(IRequestManager manager);

    /// <summary>Returns whether the request was in the list of requests that are being sent again.</summary>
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
