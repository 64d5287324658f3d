using Tessary.Client.Core.Content.StaticData.Cache;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Content.StaticData.Download;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Core.Content.StaticData;

[Place(83)]
public sealed class StaticDataModelConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<StaticDataDownloadedSignal>().FiredBy<StaticDataManager>();

    protected override void BindCommands()
    {
        Command<RedownloadAndApplyStaticDataCommand>().To((StaticDataManager c) => c.ReApplyStaticData);
        Command<TrackStaticDataCachedCommand>().To((StaticDataManager c) => c.OnStaticDataCached);
    }

    protected override void BindModels()
    {
        Model<ComponentBasedStaticDataManifestFactory>().As<IComponentBasedStaticDataManifestFactory>();
        Model<StaticDataModel>().As<IStaticDataDataProvider>().As<IStaticDataManipulator>(onlyFor: typeof(StaticDataManager));
        Model<StaticDataNetserializerCacheProvider>().As<IStaticDataCache>();
        Model<UnusedStaticDataInvalidatableModel>().As<InvalidatableModel>(onlyFor: typeof(SeasonalEventStaticDataController));
    }

    protected override void BindControllers() => LazyController<StaticDataBackendController>();
}
