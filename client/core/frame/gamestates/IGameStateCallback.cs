namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>Travels with a request for a game state. If the request is replaced before its turn, it hears nothing.</summary>
public interface IGameStateCallback
{
    /// <summary>The state was entered and its signals have fired.</summary>
    void GameStateLoaded();

    /// <summary>The transition began but the state was never entered.</summary>
    void LoadingAborted();
}
