/*
 * Registers the signals that the download popups listen to, and the data provider that the screen
 * and its popups share, bound to its interface so that both can have it injected.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests.Download;

namespace Tessary.Client.Core.Content.DownloadScreen;

public sealed class DownloadConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<DiskSpaceChangedSignal>();
        Signal<RetryAssetDownloadAfterErrorSignal>();
        Signal<ManifestDownloadRetrySignal>();
        Signal<DownloadPausedSignal>();
    }

    protected override void BindModels() => Model<DownloadMediatorDataProvider>().As<IDownloadMediatorDataProvider>();
}
