using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Downloads;

public sealed record StoreAssetTaskResult(string Path, IAssetFileDownloadInfo AssetFileDownloadInfo, bool MatchesManifest)
{
    /// <summary>Why the file could not be written.</summary>
    public Exception? Exception { get; init; }

    public bool IsStored => MatchesManifest && Exception is null;
}

/// <summary>Checks whether a downloaded file matches its manifest. If it does, stores the file in the cache.</summary>
internal sealed class StoreAssetTask(IAssetFileDownloadInfo file, byte[] data, Action<StoreAssetTaskResult> callback)
    : AbstractCallbackBackgroundTask<StoreAssetTaskResult>(callback)
{
    public override StoreAssetTaskResult DoBackgroundWork()
    {
        var path = Path.Combine(file.DownloadDetails.BundlePath, file.FileName);
        var result = new StoreAssetTaskResult(path, file, FileCheck.Matches(data, file.FileSizeInBytes, file.Sha256));
        try
        {
            if (result.MatchesManifest)
                WholeFile.Write(path, data);
            return result;
        }
        catch (Exception exception)
        {
            return result with { Exception = exception };
        }
    }
}
