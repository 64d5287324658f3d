/*
 * Binds the signals, the command, the models and the controllers of asset downloading, with one
 * override for each kind. Models are bound to the interfaces through which other classes ask for
 * them, in some cases one for reading and one for changing. The command leads into
 * QuorAssetController, while AllAssetsProvider builds on the downloaded-assets provider, the
 * strategy handlers and some of the signals bound here.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Cleanup;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Content.Strategies;

namespace Tessary.Client.Core.Content;

/// <summary>Registers the classes that download assets and clean up the cache.</summary>
public sealed class AssetDownloadConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<CityAssetsManifestProcessedSignal>();
        Signal<AssetsDownloadedSignal>();
        Signal<AssetsDownloadErrorSignal>();
        Signal<SingleAssetFileDownloadedSignal>().FiredBy<DownloadedFilesModel>();
        Signal<SingleAssetDownloadFailedSignal>();
        Signal<NewAssetsManifestProcessedSignal>();
        // AllAssetsProvider listens to this signal and to AssetProviderInitializedSignal, and
        // checks after either whether all its providers are ready.
        Signal<DownloadedFilesOnDiskCheckedSignal>().FiredBy<DownloadedFilesModel>();
        Signal<EmptyCityEntityBundleFoundSignal>();
        Signal<AssetProviderInitializedSignal>();
        Signal<AllAssetProvidersInitializedSignal>();
    }

    protected override void BindCommands() => Command<FetchNewAssetsCommand>().To((QuorAssetController c) => c.FetchWhatIsNew);

    protected override void BindModels()
    {
        Model<AssetManifestModel>().As<IAssetManifestModelDataProvider>().As<IAssetManifestModelDataManipulator>();
        // AsSelf names the three classes that work on the concrete status model; they are bound to
        // interfaces of their own below.
        Model<AssetDownloadStatusModel>().AsSelf(
            typeof(AssetDownloadStatusModelManipulator), typeof(AssetDownloadStatusModelDataProvider),
            typeof(QuorAssetDownloadConfig));
        Model<AssetDownloadStatusModelManipulator>().As<IAssetDownloadStatusModelManipulator>();
        Model<AssetDownloadStatusModelDataProvider>().As<IAssetDownloadStatusDataProvider>();
        Model<QuorAssetDownloadConfig>().As<IQuorAssetDownloadConfig>();
        Model<DownloadedFilesModel>().As<IDownloadedFilesDataProvider>().As<IDownloadedFilesModelSetters>();
        Model<DownloadDataProvider>().As<IDownloadDataProvider>();
        Model<AllDownloadStrategiesHandler>().As<IDownloadStrategyHandler>();
        // AllAssetsProvider asks this provider before the included bundles.
        Model<DownloadedAssetBundleAssetsProvider>().As<IDownloadedAssetBundleAssetsProvider>();
        Model<CityEntityDownloadStrategyHandler>().As<ICityEntityDownloadStrategyHandler>();
    }

    protected override void BindControllers()
    {
        LazyController<QuorAssetController>().As<IQuorAssetDownloadManager>();
        LazyController<QuorManifestDownloader>().As<IQuorManifestDownloader>();
        LazyController<QuorAssetDownloader>().As<IQuorAssetDownloader>();
        LazyController<QuorAssetDownloaderLoop>();
        // AssetProviderConfiguration names this class in onlyFor for the setters of the included
        // assets, so replacing it means changing that binding too.
        Controller<DownloadedAssetsController>();
        Controller<UnusedAssetsCleanupController>();
        Controller<EmptyAssetsCleanupController>();
    }
}
