using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>Finds the files that still have to be downloaded, and the cached files that are empty or no longer needed.</summary>
public interface IDownloadDataProvider
{
    /// <summary>Whether the server's manifest has been loaded and the files in the cache have been listed.</summary>
    bool IsInitialized();

    /// <summary>
    /// Whether the game may make the player wait for the required files. False in a session that began with the tutorial, because
    /// the required files are then downloaded in the background.
    /// </summary>
    bool IsAllowedToLoadRequiredStrategy();

    List<IAssetFileDownloadInfo> GetForcedAssetsToDownload(DownloadBehavior downloadBehavior);

    List<IAssetFileDownloadInfo> GetOptionalAssetsToDownload();

    /// <summary>The names of cached files that no download strategy asks for.</summary>
    List<string> GetUnusedFiles();

    /// <summary>Names of files that should be in the cache but are missing or empty. Sends a tracking event for each.</summary>
    List<string> GetEmptyFiles();
}

public sealed class DownloadDataProvider(
    IServerAssetsModel serverAssetsModel,
    IDownloadedFilesDataProvider downloadedFiles,
    IDownloadStrategyHandler strategies,
    IPerformanceTrackerService performance,
    IScriptedPlay script) : IDownloadDataProvider
{
    public bool IsInitialized() => serverAssetsModel.IsInitialized && downloadedFiles.IsInitialized();

    public bool IsAllowedToLoadRequiredStrategy() => !script.WasActive;

    public List<IAssetFileDownloadInfo> GetForcedAssetsToDownload(DownloadBehavior downloadBehavior)
    {
        var forced = strategies.GetForcedAssets(downloadBehavior);
        TagLog.Log<Tags.Assets.Download>($"Strategies identified {forced.Count} required assets");
        return DetermineAssetsToDownload(forced, "Forcing download for: ");
    }

    public List<IAssetFileDownloadInfo> GetOptionalAssetsToDownload() =>
        DetermineAssetsToDownload(strategies.GetOptionalAssets(), "Optional download of assets: ");

    public List<string> GetUnusedFiles()
    {
        if (!IsInitialized())
        {
            TagLog.Log<Tags.Assets.Cleanup>($"Not initialized: serverAssetsModel: {serverAssetsModel.IsInitialized} "
                + $"& downloadedFilesDataProvider: {downloadedFiles.IsInitialized()}");
            return [];
        }

        var needed = strategies.GetOptionalAssets()
            .Concat(strategies.GetForcedAssets(DownloadBehavior.Foreground))
            .Concat(strategies.GetForcedAssets(DownloadBehavior.Background))
            .Select(file => file.FileName).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var names = downloadedFiles.GetFileNames();
        TagLog.Log<Tags.Assets.Cleanup>($"Look for files, has {names.Count} files on disk currently");
        return names.FindAll(name => !needed.Contains(name));
    }

    public List<string> GetEmptyFiles()
    {
        if (!IsInitialized())
            return [];
        var folder = QuorAssetDownloaderConfiguration.AssetCachePath;
        var empty = downloadedFiles.GetFileNames()
            .FindAll(name => new FileInfo(Path.Combine(folder, name)) is not { Exists: true, Length: > 0 });
        empty.ForEach(name => EventTracking.LogCustomEvent(new ZeroByteAssetDeletedFromDevice(name)));
        return empty;
    }

    private List<IAssetFileDownloadInfo> DetermineAssetsToDownload(IEnumerable<IAssetFileDownloadInfo> wanted, string logPrefix)
    {
        using var stopwatch = performance.CreateStopwatch("AssetsDataProvider.GetAllServerAssetsToDownload");
        var missing = wanted.Where(file => !downloadedFiles.HasFileName(file.FileName)).ToList();
        TagLog.Log<Tags.Assets.Download>(logPrefix + TagLog.TryToLogAssetNames(missing, file => file.FileName));
        return missing;
    }
}
