using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>Checks a downloaded file against its manifest and, if it holds, puts it into the cache in one step.</summary>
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
