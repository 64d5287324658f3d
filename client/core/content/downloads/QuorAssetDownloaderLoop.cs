using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Installers;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>
/// Downloads as many files at a time as the configuration allows. An interrupted file continues where it stopped.
/// </summary>
public sealed class QuorAssetDownloaderLoop(
    IAssetDownloadStatusDataProvider status,
    IAssetDownloadStatusModelManipulator manipulator,
    IQuorAssetDownloadConfig config,
    IPersistentCoroutineService routines)
{
    private readonly List<(IAssetFileDownloadInfo File, IDownloader Request)> requests = [];
    private readonly Dictionary<string, byte[]> partialFiles = [];
    private Routine? mainRoutine;
    private Action<DownloadStopReason> onPause = null!;
    private Action<IAssetFileDownloadInfo, int> onError = null!;
    private Action<IAssetFileDownloadInfo, byte[]> onSuccess = null!;

    internal int RequestCount => requests.Count;

    /// <param name="onError">Receives the file and the HTTP status, or -1 if there was no response.</param>
    /// <param name="onSuccess">Receives the file and its content, which is as long as the manifest says.</param>
    public void Init(
        Action<DownloadStopReason> onPause, Action<IAssetFileDownloadInfo, int> onError,
        Action<IAssetFileDownloadInfo, byte[]> onSuccess) =>
        (this.onPause, this.onError, this.onSuccess) = (onPause, onError, onSuccess);

    public bool IsRunning() => mainRoutine is { IsDone: false };

    public void Begin() => mainRoutine = routines.StartCoroutine(Run());

    /// <summary>Aborts the requests and puts their files back into the queue.</summary>
    public void Stop()
    {
        mainRoutine?.Stop();
        foreach (var (file, request) in requests)
        {
            request.Abort();
            KeepPartialFile(file, request);
            manipulator.PutBackUntried(file);
        }

        requests.Clear();
    }

    public void ForgetPartialFiles() => partialFiles.Clear();

    // A file name from a manifest must neither lead out of the cache folder nor replace a manifest in that folder.
    private static bool CanBeStored(IAssetFileDownloadInfo file) =>
        SafeFileName.IsValid(file.FileName) && !AssetManifest.IsManifestFile(file.FileName);

    // Begins with a `yield`, so that `StartCoroutine` returns and `mainRoutine` is set before the rest of this method runs.
    private IEnumerator Run()
    {
        yield return null;
        var own = mainRoutine!;
        while (status.IsMainDownloadValid())
        {
            CollectEndedRequests();
            StartRequests(own);
            yield return null;
        }

        Stop();
    }

    private void CollectEndedRequests()
    {
        while (requests.FindIndex(static entry => entry.Request.IsDone) is >= 0 and var index)
        {
            var (file, request) = requests[index];
            requests.RemoveAt(index);
            using (request)
                HandleEndedRequest(file, request);
        }
    }

    private void StartRequests(Routine own)
    {
        while (!own.IsDone && status.GetDownloadsToStartAmount() > 0)
        {
            if (!config.HasEnoughDiskSpace())
            {
                onPause(DownloadStopReason.OutOfDiskSpace);
                return;
            }

            if (manipulator.DequeueNextAsset() is not { } file)
                return;
            manipulator.SetFileIsBeingDownloaded(file);
            if (!CanBeStored(file))
            {
                onError(file, -1);
                continue;
            }

            var request = GetDownloader(file);
            requests.Add((file, request));
            request.Send();
        }
    }

    private IDownloader GetDownloader(IAssetFileDownloadInfo file)
    {
        var address = file.DownloadDetails.Url + Uri.EscapeDataString(file.FileName);
        var head = partialFiles.GetValueOrDefault(file.FileName);
        var size = Math.Min(file.FileSizeInBytes, Bundle.LargestSize);
        return config.DownloadMethod == DownloadMethod.Http
            ? new HttpDownloader(address) { AlreadyReceived = head, LargestSize = size }
            : new EngineWebRequestDownloader(address) { AlreadyReceived = head, LargestSize = size };
    }

    private void HandleEndedRequest(IAssetFileDownloadInfo file, IDownloader request)
    {
        var data = request.Data ?? [];
        if (data.Length != file.FileSizeInBytes)
        {
            TagLog.Log<Tags.Assets.Download>($"QuorAssetDownloader - unexpected size of asset. Asset: {file.FileName}, "
                + $"Expected Size: {file.FileSizeInBytes} , Actual Size: {data.Length}");
        }

        KeepPartialFile(file, request);
        if (data.Length == file.FileSizeInBytes && request is { IsError: false, ResponseCode: 200 or 206 })
            onSuccess(file, data);
        else
            onError(file, request.ResponseCode);
    }

    // If a download was interrupted, keeps the received part of the file, to continue the download later.
    private void KeepPartialFile(IAssetFileDownloadInfo file, IDownloader request)
    {
        if (request is { IsError: true, ResponseCode: 200 or 206, Data: { } head } && head.Length < file.FileSizeInBytes)
            partialFiles[file.FileName] = head;
        else if (request.ResponseCode is 200 or 206 or 416)
            partialFiles.Remove(file.FileName);
    }
}
