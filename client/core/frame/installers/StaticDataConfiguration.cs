using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>What a table's controller gets when no mapping gave it the model it fills.</summary>
public sealed class StaticDataMissingInvalidateModel : InvalidatableModel
{
    public StaticDataMissingInvalidateModel() =>
        Log.Error("A static-data controller lacks its own model: bind the model with FilledBy<ThatController>().");

    public override void Invalidate()
    {
    }
}

/// <summary>The manager of the static tables. A table's controller joins in its own feature's mapping, with FilledBy.</summary>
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
