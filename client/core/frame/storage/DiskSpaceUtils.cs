namespace Tessary.Client.Core.Frame.Storage;

/// <summary>The free space on the disk that holds the game's data, in megabytes.</summary>
public static class DiskSpaceUtils
{
    /// <summary>If the system does not report the free space, it counts as unlimited.</summary>
    public static long GetAvailableSpace() => (Stage.Current.Get<HostDevice>().FreeDiskBytes() ?? long.MaxValue) >> 20;

    public static bool HasEnoughDiskSpace(long neededDiskSpaceInMegaBytes) => neededDiskSpaceInMegaBytes < GetAvailableSpace();

    public static long GetUnavailableDiskSpace(long requestedDiskSpaceInMegaBytes) =>
        Math.Max(0, requestedDiskSpaceInMegaBytes - GetAvailableSpace());
}
