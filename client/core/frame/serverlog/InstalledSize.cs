using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Frame.ServerLog;

/// <summary>Adds up what the game has put on the disk, on a thread that disturbs nothing.</summary>
public static class InstalledSize
{
    private const double BytesPerMegabyte = 1 << 20;

    /// <param name="onMeasured">
    /// Gets the size and the free space in megabytes, on the main thread; not called for an empty folder or one that cannot be
    /// read.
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
            // Downloaded files may be deleted meanwhile. Exists reads a file's length as well, so Length cannot fail after it.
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
