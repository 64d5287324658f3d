/*
 * Write side of the retry state: a batch moves between the waiting list and the resent list, and a
 * flag marks a running resend.
 */
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication.Retry;

public interface IRetryableRequestsModelSetters
{
    bool IsRetryingAllRequests { set; }

    void AddFailedRetryableRequest(IRequestManager manager);

    void RemoveRetryableRequest(IRequestManager manager);

    void AddRetryingRequest(IRequestManager manager);

    /// <summary>False if it was not among the resent batches.</summary>
    bool RemoveRetryingRequest(IRequestManager manager);
}
