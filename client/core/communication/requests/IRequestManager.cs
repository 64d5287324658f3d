namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Sends one request or batch, and repeats it until it has succeeded or failed for good.</summary>
public interface IRequestManager
{
    /// <param name="retryOnTimeout">
    /// Whether to repeat the request without asking the player. Applies to every failure that allows a retry, not only to
    /// timeouts.
    /// </param>
    void StartSending(bool retryOnTimeout = true);
}
