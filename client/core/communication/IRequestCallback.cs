namespace Tessary.Client.Core.Communication;

public interface IRequestCallback : IErrorCallback
{
    /// <summary>The server has replied, if only to refuse. To tell the two apart, a controller has its own ways to ask.</summary>
    void OnSuccess();
}
