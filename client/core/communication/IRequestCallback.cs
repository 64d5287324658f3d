namespace Tessary.Client.Core.Communication;

public interface IRequestCallback : IErrorCallback
{
    void OnSuccess();
}
