/*
 * Tracks one run: Start is refused while it is Running, and only a Running one can finish as
 * completed.
 */
namespace Tessary.Client.Core.Content.Downloads;

public enum DownloaderState
{
    Idle,
    Running,
    Paused,
    Finished,
}
