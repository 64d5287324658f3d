namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>Replaces one game state with another. Each transition is executed only once.</summary>
public interface ITransition
{
    IEnumerator Execute();

    IGameState GetNewGameState();

    IGameState? GetOldGameState();

    /// <summary>Stops opening the new state. The current step, such as loading, still runs to its end.</summary>
    void Abort(bool keepShowingLoadingScreen);
}
