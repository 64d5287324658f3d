namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>
/// Reports how a request for a game state has ended. If the request is replaced while it is still waiting, neither method is
/// called.
/// </summary>
public interface IGameStateCallback
{
    /// <summary>The state was entered, and is now the current one.</summary>
    void GameStateLoaded();

    /// <summary>The transition has begun, but the state was never entered.</summary>
    void LoadingAborted();
}
