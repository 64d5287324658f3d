using Tessary.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>Plays the game server while the tutorial runs.</summary>
public interface IFakeBackendService
{
    /// <summary>While it is, nothing that the real server replies is published.</summary>
    bool IsActive { get; }

    /// <summary>Whether the request stays here: while active, all do but those of "LogService" and "TutorialService".</summary>
    bool IsEnabled(ServerRequest request);

    /// <summary>Publishes the invented responses, if there are any, before it returns.</summary>
    void FakeRequest(ServerRequest request);
}
