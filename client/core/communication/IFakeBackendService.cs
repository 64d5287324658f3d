using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>Plays the game server while the tutorial runs.</summary>
public interface IFakeBackendService
{
    /// <summary>While this is true, the real server's responses are not published.</summary>
    bool IsActive { get; }

    /// <summary>
    /// Whether this service answers the request, in place of the real server. While active, it answers all requests except those
    /// of "LogService" and "TutorialService".
    /// </summary>
    bool IsEnabled(ServerRequest request);

    /// <summary>Publishes the invented responses, if there are any, before it returns.</summary>
    void FakeRequest(ServerRequest request);
}
