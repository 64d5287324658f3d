namespace Tessary.Client.Core.Frame.Storage;

/// <summary>Free space where the game keeps its data, in megabytes.</summary>
public static class DiskSpaceUtils
{
    /// <summary>A system that does not tell counts as having room: a write that fails says otherwise soon enough.</summary>
    public static long GetAvailableSpace() => (Stage.Current.Get<HostDevice>().FreeDiskBytes() ?? long.MaxValue) >> 20;

    public static bool HasEnoughDiskSpace(long neededDiskSpaceInMegaBytes) => neededDiskSpaceInMegaBytes < GetAvailableSpace();

    public static long GetUnavailableDiskSpace(long requestedDiskSpaceInMegaBytes) =>
        Math.Max(0, requestedDiskSpaceInMegaBytes - GetAvailableSpace());
}
