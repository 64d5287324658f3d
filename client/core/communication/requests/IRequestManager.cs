namespace Tessary.Client.Core.Communication.Requests;

/// <summary>Sends one request or batch, and repeats it until it has succeeded or failed for good.</summary>
public interface IRequestManager
{
    /// <param name="retryOnTimeout">Whether a failed request is repeated without asking the player.</param>
    void StartSending(bool retryOnTimeout = true);
}
