namespace Tessary.Client.Core.Communication.Retry;

/// <summary>
/// The popup that offers to send failed requests again. Its button executes <see cref="RetryAllPendingRequestsCommand"/>.
/// </summary>
public interface IRetryPopup
{
    /// <summary>Does nothing if the popup is already open.</summary>
    void Open();

    /// <summary>Does nothing if the popup is not open.</summary>
    void Close();
}
