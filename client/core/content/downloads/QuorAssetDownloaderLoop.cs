using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Installers;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>
/// Keeps as many requests under way as the behaviour allows. A file whose transfer broke off goes on from its last byte.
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

    /// <param name="onError">Gets the HTTP status, or -1.</param>
    /// <param name="onSuccess">Gets as many bytes as the manifest says.</param>
    public void Init(
        Action<DownloadStopReason> onPause, Action<IAssetFileDownloadInfo, int> onError,
        Action<IAssetFileDownloadInfo, byte[]> onSuccess) =>
        (this.onPause, this.onError, this.onSuccess) = (onPause, onError, onSuccess);

    public bool IsRunning() => mainRoutine is { IsDone: false };

    public void Begin() => mainRoutine = routines.StartCoroutine(Run());

    /// <summary>Breaks off the requests and puts their files back into the queue.</summary>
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

    // A manifest's name must not lead out of the cache folder, nor replace a manifest in it.
    private static bool CanBeStored(IAssetFileDownloadInfo file) =>
        SafeFileName.IsValid(file.FileName) && !AssetManifest.IsManifestFile(file.FileName);

    // The first step does nothing, so that there is a handle by the time a callback stops the loop.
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
                Judge(file, request);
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

    private void Judge(IAssetFileDownloadInfo file, IDownloader request)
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

    // Keeps the received part of a broken transfer, to continue it later. A reply that ended normally is all that the server has,
    // however short.
    private void KeepPartialFile(IAssetFileDownloadInfo file, IDownloader request)
    {
        if (request is { IsError: true, ResponseCode: 200 or 206, Data: { } head } && head.Length < file.FileSizeInBytes)
            partialFiles[file.FileName] = head;
        else if (request.ResponseCode is 200 or 206 or 416)
            partialFiles.Remove(file.FileName);
    }
}
