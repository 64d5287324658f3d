using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>Replaces the game server during the tutorial.</summary>
public interface IFakeBackendService
{
    /// <summary>Whether the simulation is running. If so, the real server's answers to requests are not published.</summary>
    bool IsActive { get; }

    /// <summary>
    /// Whether this service answers the request, in place of the real server. While active, it answers all requests except those
    /// of "LogService" and "TutorialService".
    /// </summary>
    bool IsEnabled(ServerRequest request);

    /// <summary>Publishes the simulated responses before it returns.</summary>
    void FakeRequest(ServerRequest request);
}
