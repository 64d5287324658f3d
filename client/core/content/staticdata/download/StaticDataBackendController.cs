using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Frame.Files;
using Tessary.Client.Core.Frame.Web;

namespace Tessary.Client.Core.Content.StaticData.Download;

/// <summary>Downloads a table from the content network and parses it on a worker thread.</summary>
public sealed class StaticDataBackendController(
    ICoroutineService coroutineService, IPerformanceTrackerService performance, IBackgroundThreadQueueService worker)
{
    private const int OK_RESPONSE_CODE = 200;

    /// <summary>
    /// If the file cannot be parsed, the callback receives an empty table, so that a single faulty file does not keep all players
    /// out of the game. Any other failure is reported as a <see cref="TimeOutError"/>, after which the download may be repeated.
    /// </summary>
    public void LoadStaticData<T>(
        StaticDataConfiguration<T> configuration,
        IStaticDataRequestCallback<T> callback,
        IStaticDataManifest manifest,
        float timeOut)
    {
        var path = configuration.GetUrlForLocale(
            manifest.Market.Locale, manifest.GetNamespace(), manifest.GetHashFor(configuration));
        coroutineService.StartCoroutine(Download(manifest.GetCdnUrl() + path, callback, timeOut));
    }

    private IEnumerator Download<T>(string url, IStaticDataRequestCallback<T> callback, float timeOut)
    {
        WebRequestOperation? request = null;
        if (Uri.TryCreate(url, UriKind.Absolute, out var address))
        {
            using (performance.CreateStopwatch("DOWNLOAD Static Data from url: " + url))
                yield return request = new HttpRequestMessage(HttpMethod.Get, address).SendWithTimeout(timeOut);
        }

        if (request is { StatusCode: OK_RESPONSE_CODE, Body.Length: > 0 })
        {
            worker.QueueOnBackgroundThread(new JsonBackgroundParsingTask<T>(callback.OnSuccess, request.Body, performance));
            yield break;
        }

        var error = request is null ? "no valid address" : request.Error ?? "no error";
        Log.Warning($"Received static data error response for:{url} code: {request?.StatusCode ?? 0} error: {error}");
        callback.OnError(new TimeOutError(url, TimeSpan.FromSeconds(timeOut)));
    }
}
