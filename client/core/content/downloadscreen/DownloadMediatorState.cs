/*
 * Names the phases that GetState reports and the download screen acts on.
 */
namespace Tessary.Client.Core.Content.DownloadScreen;

public enum DownloadMediatorState
{
    Completed,
    WaitForDownloadedManifest,
    WaitForServerAssets,
    WaitForDownloadFinish,
}
