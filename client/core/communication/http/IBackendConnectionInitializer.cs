namespace Tessary.Client.Core.Communication.Http;

/// <summary>Points the game-server transport at a world.</summary>
public interface IBackendConnectionInitializer
{
    /// <summary>Begins a session. Replies that are still due from an earlier one will be dropped.</summary>
    /// <param name="backendURL">The world's address followed by "/game/json".</param>
    void Initialize(string backendURL, string csfrToken, string gameSessionId, Locale locale);

    bool IsInitialized();

    /// <summary>Nothing is sent or published any more until the next session begins. Happens by itself at logout.</summary>
    void EndSession();
}
