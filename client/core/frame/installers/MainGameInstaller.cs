namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Every feature of the client. The order is fixed, since a mapping may rely on those before it.</summary>
public sealed class MainGameInstaller : QuorInstaller
{
    // The numbers are places in the whole order; a feature joins at its own.
    protected override IEnumerable<QuorConfigurationMapping> SetupConfigurations() =>
    [
    ];
}
