using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Core.Content.DownloadScreen;

public interface IDownloadMediatorDataProvider
{
    bool ShouldShowCellularPopup(NetworkReachability networkReachability);

    /// <summary>Whether files may be downloaded over a network of this kind.</summary>
    bool ShouldStartDownloadStatusUpdate(NetworkReachability networkReachability);

    /// <summary>
    /// Formats two numbers of bytes in the same unit, such as "0.50 / 2.00MB". Returns an empty text if the maximum is 0.
    /// </summary>
    string GetFormattedStatusInfo(float currentValue, float maxValue);

    /// <summary>
    /// The estimated remaining time. An empty text if the time cannot be estimated, or if the download is almost finished.
    /// </summary>
    /// <param name="initialSize">The number of bytes that had been downloaded when the screen began to measure the speed.</param>
    string GetFormattedRemainingTime(long initialSize);

    /// <summary>
    /// The free disk space that the download needs. At least 1, because no popup should ask the player for 0 MB.
    /// </summary>
    long GetNeededDiskSpaceInMegaBytes();

    DownloadMediatorState GetState();
}

public sealed class DownloadMediatorDataProvider(
    IQuorAssetDownloadConfig config,
    IAssetDownloadStatusDataProvider status,
    IQuorManifestDownloader manifestDownloader,
    IAllAssetsProvider allAssets,
    IAssetManifestModelDataProvider manifests) : IDownloadMediatorDataProvider
{
    public bool ShouldShowCellularPopup(NetworkReachability networkReachability) =>
        networkReachability == NetworkReachability.ReachableViaCarrierDataNetwork && !config.IsCellularDownloadAllowed;

    public bool ShouldStartDownloadStatusUpdate(NetworkReachability networkReachability) =>
        networkReachability != NetworkReachability.NotReachable && !ShouldShowCellularPopup(networkReachability);

    public string GetFormattedStatusInfo(float currentValue, float maxValue)
    {
        if (maxValue <= 0)
            return "";
        var unit = maxValue switch { >= 1 << 30 => 1 << 30, >= 1 << 20 => 1 << 20, >= 1 << 10 => 1 << 10, _ => 1 };
        var current = Math.Clamp(currentValue, 0, maxValue) / unit;
        return $"{current.AsFormattedDataUnit(addUnit: false)} / {maxValue.AsFormattedDataUnit()}";
    }

    public string GetFormattedRemainingTime(long initialSize)
    {
        var elapsed = status.GetElapsedTime();
        var seconds =
            MathF.Round(elapsed * ((status.TotalSize - initialSize) / (float)(status.CurrentSize - initialSize)) - elapsed);
        return float.IsFinite(seconds) && seconds >= 1 ? TimeFormatting.GetRunningTimeDisplay(seconds) : "";
    }

    public long GetNeededDiskSpaceInMegaBytes() => Math.Max(1, status.NeededSize >> 20);

    public DownloadMediatorState GetState()
    {
        if (manifestDownloader.IsRunning || !manifests.HasLoadedAllManifests())
            return DownloadMediatorState.WaitForDownloadedManifest;
        if (!allAssets.AreAllProvidersInitialized())
            return DownloadMediatorState.WaitForServerAssets;
        if (config.DownloadBehavior == DownloadBehavior.Background)
        {
            TagLog.Log<Tags.Assets.Download>("Returns DownloadMediatorState: Completed since the download is in the background.");
            return DownloadMediatorState.Completed;
        }

        if (status.IsDownloadInProgress() || !allAssets.AreAllRequiredAssetsAvailable())
            return DownloadMediatorState.WaitForDownloadFinish;
        ErrorTracking.Log("Returns DownloadMediatorState: Completed since the download finished.");
        return DownloadMediatorState.Completed;
    }
}
