/*
 * Sets a run's parallel limit and transfer method, and whether a repeatedly failing file is
 * skipped or pauses the run.
 */
namespace Tessary.Client.Core.Content.Downloads;

public enum DownloadBehavior
{
    Foreground,
    Background,
}
