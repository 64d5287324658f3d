namespace Tessary.Client.Core.Communication;

public interface IRequestCallback : IErrorCallback
{
    /// <summary>
    /// Called when the server has replied, even if it has refused the request. <see cref="QuorController"/> has methods that tell
    /// a refusal from a success.
    /// </summary>
    void OnSuccess();
}
