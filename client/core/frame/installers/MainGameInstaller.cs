using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Socket;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Every feature of the client. The order is fixed, since a mapping may rely on those before it.</summary>
public sealed class MainGameInstaller : QuorInstaller
{
    // The numbers are places in the whole order; a feature joins at its own.
    protected override IEnumerable<QuorConfigurationMapping> SetupConfigurations() =>
    [
        new ServerExceptionConfiguration(), // 2
        new CommunicationConfiguration(), // 18
        new SocketConnectionConfiguration(), // 97
    ];
}
