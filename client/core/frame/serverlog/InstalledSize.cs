using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Frame.ServerLog;

/// <summary>Measures the disk space that the game's files take up, on a thread with low priority.</summary>
public static class InstalledSize
{
    private const double BytesPerMegabyte = 1 << 20;

    /// <param name="onMeasured">
    /// Called on the main thread with the size and the free disk space, both in megabytes. Not called if the folder is empty or
    /// cannot be read.
    /// </param>
    public static void Measure(Action<int, int> onMeasured)
    {
        var folder = QuorAssetDownloaderConfiguration.CacheDirectoryPath;
        var mainThread = MainThreadQueueService.Instance;
        new Thread(Run) { IsBackground = true, Priority = ThreadPriority.Lowest, Name = "Installed size" }.Start();
        ErrorTracking.Log("Determining used diskpace...");

        void Run()
        {
            if (SizeOf(folder) is > 0 and var bytes)
                mainThread?.Queue(
                    () => onMeasured(ToInt(Math.Round(bytes / BytesPerMegabyte)), ToInt(DiskSpaceUtils.GetAvailableSpace())));
        }
    }

    private static long SizeOf(string folder)
    {
        try
        {
            // Downloaded files may be deleted meanwhile. `Exists` also reads the length of the file, so `Length` cannot fail
            // afterwards.
            return new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories)
                .Sum(file => file.Exists ? file.Length : 0);
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException(
                "CouldNotRetrieveDirectorySize", "The disk space used by a directory could not be calculated.", exception);
            return 0;
        }
    }

    private static int ToInt(double megabytes) => (int)Math.Min(megabytes, int.MaxValue);
}
