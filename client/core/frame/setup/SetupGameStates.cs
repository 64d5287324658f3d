/*
 * Registers the game states with the state machine at start-up, by looking up the GameState types
 * instead of listing them here.
 */
namespace Tessary.Client.Core.Frame.Setup;

public sealed class SetupGameStates(IGameStateMachine gameStateMachine, Container container) : IStartupSetup
{
    public void Setup()
    {
        // The container creates each state, so it can supply the constructor's arguments. A type
        // that does not implement IGameState makes the cast throw, which stops the set-up.
        foreach (var state in FeatureParts.Find<GameState>())
            gameStateMachine.RegisterGameState((IGameState)container.Create(state));
    }
}
