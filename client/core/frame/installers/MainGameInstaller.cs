namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Every feature of the client, each at its <see cref="PlaceAttribute">place</see>.</summary>
public sealed class MainGameInstaller : QuorInstaller
{
    protected override IEnumerable<QuorConfigurationMapping> SetupConfigurations() =>
        PlaceAttribute.Find<QuorConfigurationMapping>().Select(type => (QuorConfigurationMapping)Activator.CreateInstance(type)!);
}
