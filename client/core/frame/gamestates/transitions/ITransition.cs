namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>Carries the client from one game state to the next. Used once.</summary>
public interface ITransition
{
    IEnumerator Execute();

    IGameState GetNewGameState();

    IGameState? GetOldGameState();

    /// <summary>The running step goes on to its end; the new state is brought no further.</summary>
    void Abort(bool keepShowingLoadingScreen);
}
