using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>
/// A placeholder for the model of a static-data controller, used if no model was bound with
/// <see cref="SharedBinding.FilledBy{TController}"/>. Only logs the mistake.
/// </summary>
public sealed class StaticDataMissingInvalidateModel : InvalidatableModel
{
    public StaticDataMissingInvalidateModel() =>
        Log.Error("A static-data controller lacks its own model: bind the model with FilledBy<ThatController>().");

    public override void Invalidate()
    {
    }
}

/// <summary>Binds the classes that all features share for loading their static data.</summary>
public sealed class StaticDataConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Container.Bind<InvalidatableModel>().ToFresh<StaticDataMissingInvalidateModel>();

    protected override void BindControllers()
    {
        Model<StaticDataControllerFactory>().As<IStaticDataControllerFactory>();
        Model<StaticDataManifestLoader>().As<IStaticDataManifestLoader>();
        Controller<StaticDataManager>().As<IStaticDataManager>();
    }
}
