/*
 * Says why a run paused; in the background, OutOfDiskSpace and WriteError also start timed
 * attempts to resume.
 */
namespace Tessary.Client.Core.Content.Downloads;

public enum DownloadStopReason
{
    DownloadError,
    OutOfDiskSpace,
    NetworkInterrupted,
    WriteError,
    PauseToRestart,
}
