namespace Tessary.Client.Core.Communication;

public interface IRequestCallback : IErrorCallback
{
    /// <summary>
    /// The server has replied, even if with a refusal. <see cref="QuorController"/> has methods that tell which it was.
    /// </summary>
    void OnSuccess();
}
