/*
 * Reports which case of the download for a visited city occurred, using the member name, so
 * renaming a member changes the data.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class VisitingCityDownloadEvent(VisitingCityDownloadEvent.VisitingCityDownloadEventCase downloadCase)
    : CustomEvent("VisitingCityDownloadEvent", ("VisitingDownloadCase", downloadCase.ToString()))
{
    public enum VisitingCityDownloadEventCase
    {
        DIRECT_ACCESS,
        DOWNLOAD_DECLINED,
        DOWNLOAD_ACCEPTED,
        AVAILABLE_DATA_SUFFICIENT,
    }
}
