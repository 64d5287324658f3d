using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>Holds what the strategies want against what is in the cache.</summary>
public interface IDownloadDataProvider
{
    /// <summary>Whether the server's manifest is set and the cache is listed.</summary>
    bool IsInitialized();

    /// <summary>False once the tutorial has been active since the program started.</summary>
    bool IsAllowedToLoadRequiredStrategy();

    List<IAssetFileDownloadInfo> GetForcedAssetsToDownload(DownloadBehavior downloadBehavior);

    List<IAssetFileDownloadInfo> GetOptionalAssetsToDownload();

    /// <summary>Names in the cache that no run of either behaviour would fetch.</summary>
    List<string> GetUnusedFiles();

    /// <summary>Names that are listed although their file is gone or empty. Each is tracked.</summary>
    List<string> GetEmptyFiles();
}
