using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Core.Content.DownloadScreen;

public interface IDownloadMediatorDataProvider
{
    bool ShouldShowCellularPopup(NetworkReachability networkReachability);

    /// <summary>Whether files may be fetched over such a network.</summary>
    bool ShouldStartDownloadStatusUpdate(NetworkReachability networkReachability);

    /// <summary>Two byte counts as "0.50 / 2.00MB", both in the unit of the second; empty if that is 0.</summary>
    string GetFormattedStatusInfo(float currentValue, float maxValue);

    /// <summary>Empty until there is something to judge the speed by.</summary>
    /// <param name="initialSize">The bytes that were there when the screen began to watch.</param>
    string GetFormattedRemainingTime(long initialSize);

    /// <summary>At least 1, since no player can free less.</summary>
    long GetNeededDiskSpaceInMegaBytes();

    DownloadMediatorState GetState();
}
