using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Content.Cleanup;

/// <summary>After a new manifest, deletes the files that no strategy wants any more.</summary>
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
