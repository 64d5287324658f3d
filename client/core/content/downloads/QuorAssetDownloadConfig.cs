/*
 * Holds the settings of the current download and derives them from its behavior and the memory of
 * the device. ApplyDownloadBehavior has to run before the loop reads MaxParallelDownloads, which
 * is 0 until then. The downloader registers its Resume method through SetupResumeAction, so that
 * permission for mobile data can continue a waiting run. Disk space is judged by the size that the
 * shared status model still needs.
 */
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Content.Downloads;

public interface IQuorAssetDownloadConfig
{
    /// <summary>Whether the current download may use a mobile network. Allowing this resumes the download.</summary>
    bool IsCellularDownloadAllowed { get; set; }

    int MaxParallelDownloads { get; }

    DownloadMethod DownloadMethod { get; }

    DownloadBehavior DownloadBehavior { get; }

    void SetupResumeAction(Action action);

    /// <summary>Whether there is enough free disk space for the files that are still to be downloaded.</summary>
    bool HasEnoughDiskSpace();

    void ApplyDownloadBehavior(DownloadBehavior behavior);

    bool TryAllowedToResume();

    bool ShouldNotLoadHighResAssets();
}

public sealed class QuorAssetDownloadConfig(ISystemMemoryInfoDataProvider memory, AssetDownloadStatusModel status)
    : IQuorAssetDownloadConfig
{
    private const int FOREGROUND_PARALLEL_DOWNLOADS_HIGH = 8, FOREGROUND_PARALLEL_DOWNLOADS_LOW = 3;
    private const int BACKGROUND_PARALLEL_DOWNLOADS_HIGH = 3, BACKGROUND_PARALLEL_DOWNLOADS_LOW = 2;

    private Action? onResume;

    public bool IsCellularDownloadAllowed
    {
        get;
        set
        {
            field = value;
            // Only granting permission calls back. The downloader sets this to false at the end of
            // a run, which must not resume anything.
            if (value)
                onResume?.Invoke();
        }
    }

    /// <summary>
    /// In the foreground 8, or 3 on a low-memory device; in the background 3, or 2.
    /// </summary>
    public int MaxParallelDownloads { get; private set; }

    public DownloadMethod DownloadMethod { get; private set; }

    public DownloadBehavior DownloadBehavior { get; private set; } = DownloadBehavior.Background;

    /// <summary>
    /// Holds one action; a second call replaces the first.
    /// </summary>
    public void SetupResumeAction(Action action) => onResume = action;

    public void ApplyDownloadBehavior(DownloadBehavior behavior)
    {
        DownloadBehavior = behavior;
        TagLog.Log<Tags.Assets.Download>($"Setting QuorAssetDownloader DownloadBehavior to{behavior}");
        (MaxParallelDownloads, DownloadMethod) = (behavior, memory.IsLowMemoryDevice()) switch
        {
            (DownloadBehavior.Foreground, false) => (FOREGROUND_PARALLEL_DOWNLOADS_HIGH, DownloadMethod.EngineWebRequest),
            (DownloadBehavior.Foreground, true) => (FOREGROUND_PARALLEL_DOWNLOADS_LOW, DownloadMethod.EngineWebRequest),
            (_, false) => (BACKGROUND_PARALLEL_DOWNLOADS_HIGH, DownloadMethod.Http),
            (_, true) => (BACKGROUND_PARALLEL_DOWNLOADS_LOW, DownloadMethod.Http),
        };
    }

    /// <summary>
    /// Shifting by 20 bits divides the bytes by 1,048,576, so 52,428,800 bytes become 50.
    /// </summary>
    public bool HasEnoughDiskSpace() => DiskSpaceUtils.HasEnoughDiskSpace(status.NeededSize >> 20);

    /// <summary>
    /// Looks at disk space alone. Whether the network may be used is left to the loop, which checks
    /// it on each pass.
    /// </summary>
    public bool TryAllowedToResume()
    {
        if (HasEnoughDiskSpace())
            return true;
        TagLog.Log<Tags.Assets.Download>("NOT resuming because there isn't enough disk space");
        return false;
    }

    public bool ShouldNotLoadHighResAssets() => memory.IsLowMemoryDevice();
}
