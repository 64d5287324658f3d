/*
 * Extends a request's callback with the downloaded content as raw bytes.
 */
namespace Tessary.Client.Core.Communication;

public interface IByteArrayResultCallback : IRetryableRequestCallback
{
    void DataDownloaded(byte[] bytes);
}
