using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Content.Cleanup;

/// <summary>After a new manifest has been stored, deletes the files that no download strategy asks for any more.</summary>
public sealed class UnusedAssetsCleanupController(
    NewAssetsManifestProcessedSignal newManifest, CityStartupProcessedSignal startupProcessed)
    : AbstractAssetsCleanupController(UNUSED_ASSETS_NEED_CLEANING_PREF_KEY)
{
    private const string UNUSED_ASSETS_NEED_CLEANING_PREF_KEY = "UNUSED_ASSETS_NEED_CLEANING";

    protected override void SubscribeToBus()
    {
        Subscribe(newManifest, TryBeginCleanup);
        Subscribe(startupProcessed, TryToResumeCleanup);
    }

    protected override List<string> InternalFindFilesToDelete() => DownloadDataProvider.GetUnusedFiles();
}
