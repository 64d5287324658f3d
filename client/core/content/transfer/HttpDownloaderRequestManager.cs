using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Content.Transfer;

/// <summary>
/// Downloads from one address. If the server does not answer with status 200, tries again. The callback receives the content as
/// bytes or as text. With an <c>IPersistentCoroutineService</c>, the attempts continue after a logout.
/// </summary>
/// <param name="numberOfRetries">Negative for no limit.</param>
/// <param name="retryDelay">In seconds.</param>
public sealed class HttpDownloaderRequestManager(
    IRetryableRequestCallback resultCallback, string downloadUrl, ICoroutineService routineService, int numberOfRetries,
    float retryDelay)
    : BareboneServerRequestManager(resultCallback, numberOfRetries, retryDelay)
{
    private readonly HttpDownloader downloader = new(downloadUrl);
    private readonly IRetryableRequestCallback resultCallback = resultCallback;
    private Routine? sendRequest;
    private bool isCancelled;

    /// <summary>Checks the downloaded content. If this function returns false, the attempt counts as failed.</summary>
    public Func<IDownloader, bool>? IsAcceptable { get; init; }

    public bool IsDownloading() => !downloader.IsDone;

    /// <summary>Ends the download for good, even between two attempts. The callback is not called any more.</summary>
    public void CancelRequest()
    {
        isCancelled = true;
        downloader.Abort();
        routineService.StopCoroutine(sendRequest);
    }

    protected override void SendRequest(IRequestCallback callback)
    {
        if (!isCancelled)
            sendRequest = routineService.StartCoroutine(Try(callback));
    }

    protected override void WaitThen(float seconds, Action retry) =>
        sendRequest = routineService.StartCoroutine(Wait(seconds, retry));

    private static IEnumerator Wait(float seconds, Action retry)
    {
        yield return new WaitForSeconds(seconds);
        retry();
    }

    private IEnumerator Try(IRequestCallback callback)
    {
        using (downloader)
        {
            downloader.Send();
            do
                yield return null;
            while (IsDownloading());
        }

        if (downloader.IsError || downloader.ResponseCode != 200 || IsAcceptable?.Invoke(downloader) == false)
        {
            callback.OnError(new RetryableConnectionError(
                $"Url: {downloader.Url}, ResponseCode: {downloader.ResponseCode}, RequestState/Error: {downloader.Error}",
                downloader.ResponseCode));
            yield break;
        }

        callback.OnSuccess();
        if (resultCallback is IByteArrayResultCallback bytes)
            bytes.DataDownloaded(downloader.Data!);
        else if (resultCallback is IStringResultCallback text)
            text.DataDownloaded(downloader.DataAsText!);
    }
}
