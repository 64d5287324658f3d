/*
 * Connects the spire beside the city to the state of the spire. Initialize subscribes to event,
 * data, startup and game state signals, which lead to UpdateView; that method sets the lock, the
 * animation and the click action. A click resets the city mode and opens the spire.
 */
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Spire.City;

/// <summary>The spire that stands beside the city. While the spire is open, the player can enter it with a click.</summary>
public sealed class SpireCityMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SpireCityView view = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ICurrentCityDataProvider currentCity = null!;
    [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    /// <summary>
    /// Set by the first UpdateView, so that the startup handler does not repeat work another signal
    /// has already caused.
    /// </summary>
    private bool isUpdated;
    private GameStateId gameState;

    [Inject]
    private void Initialize(
        IHUDModelSetter hud, IStartupModelDataProvider startup, IGameStateModelDataProvider states,
        SpireEventStartedSignal started,
        SpireEventFinishedSignal finished, SpireDataUpdatedSignal dataUpdated, SeasonalEventsUpdatedSignal eventsUpdated,
        CityStartupProcessedSignal startupProcessed, GameStateChangedSignal stateChanged)
    {
        hud.SpireOnCityMap = Node;
        // Takes the starting value from the model; OnStateChanged keeps it current afterwards.
        gameState = states.CurrentGameStateId;
        Subscribe(started, UpdateView);
        Subscribe(finished, UpdateView);
        Subscribe(dataUpdated, UpdateView);
        Subscribe(eventsUpdated, UpdateView);
        Subscribe(stateChanged, OnStateChanged);
        Subscribe(startupProcessed, () =>
        {
            if (!isUpdated)
                UpdateView();
        });
        // If startup was processed before this object subscribed, the signal may already have
        // passed.
        if (startup.IsStartupProcessed)
            UpdateView();
    }

    private void OnStateChanged(GameStateId state)
    {
        gameState = state;
        var isShown = state is GameStateId.City or GameStateId.Visiting;
        view.Node.SetActive(isShown);
        if (isShown)
            UpdateView();
    }

    private void UpdateView()
    {
        isUpdated = true;
        // While the player visits another city, even an open spire is inactive and has no click
        // action. The lock still follows the spire state.
        var isActive = spire.IsOpen() && !currentCity.IsVisiting();
        view.SetSpireLocked(spire.GetSpireState().IsSpireLocked());
        view.SetSpireActive(isActive);
        view.SetSpireClickedAction(isActive ? OnClick : null);
    }

    private void OnClick()
    {
        // The spire is also visible in the Visiting state, but only the City state may lead into
        // it.
        if (gameState != GameStateId.City)
            return;
        changeMode.Fire(CityActionState.DEFAULT);
        openGameState.Execute(GameStateId.Spire);
    }
}
