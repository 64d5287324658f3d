namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Owns one request or batch until it has succeeded or failed for good.</summary>
public interface IRequestManager
{
    /// <param name="retryOnTimeout">Whether silent retries are allowed.</param>
    void StartSending(bool retryOnTimeout = true);
}
