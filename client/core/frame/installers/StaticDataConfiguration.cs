namespace Tessary.Client.Core.Frame.Installers;

/// <summary>The controllers of the static tables and their manager.</summary>
public sealed class StaticDataConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Container.Bind<InvalidatableModel>().ToFresh<StaticDataMissingInvalidateModel>();
}
