using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Core.Content.Cleanup;

/// <summary>
/// Removes empty and missing files from the list of cached files, so that they can be downloaded again. Does this at the start,
/// and whenever the city shows a placeholder.
/// </summary>
public sealed class EmptyAssetsCleanupController() : AbstractAssetsCleanupController(EMPTY_ASSETS_NEED_CLEANING_PREF_KEY)
{
    private const string EMPTY_ASSETS_NEED_CLEANING_PREF_KEY = "EMPTY_ASSETS_NEED_CLEANING";

    protected override List<string> InternalFindFilesToDelete() => DownloadDataProvider.GetEmptyFiles();

    [Inject]
    private void Begin(EmptyCityEntityBundleFoundSignal placeholderShown)
    {
        Subscribe(placeholderShown, TryBeginCleanup);
        TryBeginCleanup();
    }
}
