/*
 * Declares the flag that tells whether static data is ready, and wires the static data classes
 * into the container. StaticDataManager is at the centre: it fires the signal, runs both commands
 * and sets the flag through IStaticDataManipulator. Other code reads the same flag through
 * IStaticDataDataProvider, and Invalidate clears it.
 */
using Tessary.Client.Core.Content.StaticData.Cache;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Content.StaticData.Download;
using Tessary.Client.Core.Frame.ServerLog;

namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataManipulator
{
    void SetStaticDataDownloaded(bool isDownloaded);
}

public interface IStaticDataDataProvider
{
    /// <summary>True after all static data has been loaded and applied, until logout.</summary>
    bool IsStaticDataDownloaded { get; }
}

public sealed class StaticDataModel : InvalidatableModel, IStaticDataDataProvider, IStaticDataManipulator
{
    public bool IsStaticDataDownloaded { get; private set; }

    public void SetStaticDataDownloaded(bool isDownloaded) => IsStaticDataDownloaded = isDownloaded;

    /// <summary>
    /// Until SetStaticDataDownloaded(true) is called again, readers see the data as not loaded.
    /// </summary>
    public override void Invalidate() => IsStaticDataDownloaded = false;
}

/// <summary>An empty model for controllers without a model of their own, as every controller needs a model to clear.</summary>
public sealed class UnusedStaticDataInvalidatableModel : InvalidatableModel
{
    public override void Invalidate()
    {
    }
}

public sealed class StaticDataModelConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<StaticDataDownloadedSignal>().FiredBy<StaticDataManager>();

    protected override void BindCommands()
    {
        // The lambda picks the method of StaticDataManager that runs the command; it does not call
        // it here.
        Command<RedownloadAndApplyStaticDataCommand>().To((StaticDataManager c) => c.ReApplyStaticData);
        Command<TrackStaticDataCachedCommand>().To((StaticDataManager c) => c.OnStaticDataCached);
    }

    protected override void BindModels()
    {
        Model<ComponentBasedStaticDataManifestFactory>().As<IComponentBasedStaticDataManifestFactory>();
        // The reading interface has no restriction, while onlyFor reserves the writing one for
        // StaticDataManager, so that other classes cannot get it injected and change the flag.
        Model<StaticDataModel>().As<IStaticDataDataProvider>().As<IStaticDataManipulator>(onlyFor: typeof(StaticDataManager));
        Model<StaticDataNetserializerCacheProvider>().As<IStaticDataCache>();
    }

    protected override void BindControllers() => LazyController<StaticDataBackendController>();
}
