/*
 * Extends a request's callback with the downloaded content as text.
 */
namespace Tessary.Client.Core.Communication;

public interface IStringResultCallback : IRetryableRequestCallback
{
    void DataDownloaded(string text);
}
