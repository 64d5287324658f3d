namespace Tessary.Client.Core.Communication.Retry;

/// <summary>
/// The popup that offers to send failed requests again. Its button executes <see cref="RetryAllPendingRequestsCommand"/>.
/// </summary>
public interface IRetryPopup
{
    /// <summary>Does nothing while it is open.</summary>
    void Open();

    /// <summary>Does nothing unless it is open.</summary>
    void Close();
}
