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
