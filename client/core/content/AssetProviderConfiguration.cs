/*
 * Registers the models of server assets, included assets and start-up progress, and the
 * AllAssetsProvider that serves assets. Two of the setter interfaces are bound with onlyFor, which
 * names the one class that is meant to change the model.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Content;

public sealed class AssetProviderConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<ServerAssetsModel>().As<IServerAssetsModel>().As<IServerAssetsModelSetter>();
        Model<IncludedAssetsModel>().As<IIncludedAssetsModel>()
            .As<IIncludedAssetsModelSetters>(onlyFor: typeof(DownloadedAssetsController));
        Model<StartupModel>().As<IStartupModelDataProvider>().As<IStartupModelSetters>(onlyFor: typeof(StartupDataController));
    }

    protected override void BindControllers() => Controller<AllAssetsProvider>().As<IAllAssetsProvider>();
}
