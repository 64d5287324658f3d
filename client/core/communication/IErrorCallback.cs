/*
 * The failure side of a request's callback, which IRequestCallback extends with success.
 */
namespace Tessary.Client.Core.Communication;

public interface IErrorCallback
{
    void OnError(IError error);
}
