/*
 * Leads on to the next state once a world login is reported. The handler is subscribed from Load
 * to Unload, and derived states run base.Load first, so it is in place before they start a login.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>A game state before the login to a world. When the player has logged into a world, opens the next state.</summary>
public abstract class AbstractLoginGameState(GameStateId id) : GameState(id)
{
    private IGameStateMachine gameStateMachine = null!;
    private PlayerLoggedIntoWorldSignal worldLoginSignal = null!;

    public override IEnumerator Load()
    {
        yield return base.Load();
        // Removes an earlier subscription, so that loading twice without an unload in between does
        // not make one login switch states twice.
        Unsubscribe(worldLoginSignal, OnLoggedIntoWorld);
        Subscribe(worldLoginSignal, OnLoggedIntoWorld);
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return base.Unload(nextState);
        Unsubscribe(worldLoginSignal, OnLoggedIntoWorld);
    }

    protected void OnLoginError() => gameStateMachine.GotoState(GameStateId.Login);

    /// <summary>
    /// After a race selection, a further login signal whose world no longer needs one leads to
    /// Startup.
    /// </summary>
    private void OnLoggedIntoWorld(ICurrentWorld world) =>
        gameStateMachine.GotoState(world.NeedsRaceSelection ? GameStateId.RaceSelection : GameStateId.Startup);

    [Inject]
    private void Initialize(IGameStateMachine machine, PlayerLoggedIntoWorldSignal loggedIn) =>
        (gameStateMachine, worldLoginSignal) = (machine, loggedIn);
}
