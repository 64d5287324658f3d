/*
 * Creates one interaction for each mode once the city's scenes have loaded, and starts in the
 * hidden mode. Signals that request a mode go through `OnChangeMode` to `SwitchCityActionState`,
 * which leaves the old interaction and enters the new one. Input events go to `CurrentInteraction`
 * together with the entity under the finger, but only if the press began on the map and not on the
 * UI. When the game state changes, the map view is handed to the mediator of the player's own or
 * the visited city.
 */
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Interactions.Placing;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>Switches the city's mode, and hands every gesture on the map to the interaction of that mode.</summary>
public sealed class CityMapInteractionController : SceneObjectWithSignalSubscriber
{
    // In pixels. Longer movements of the finger are split into steps, so that no cells are skipped.
    private const float LongestStep = 8;

    /// <summary>
    /// Filled once by `RegisterInteractions`. The interactions are reused, so they must reset their
    /// own state in `Enter` or `Exit`.
    /// </summary>
    private readonly Dictionary<CityActionState, ICityMapInteraction> interactionsMap = [];

    [Wired] private readonly OwnCityMapMediator ownCityMapMediator = null!;
    [Wired] private readonly VisitedCityMediator visitedCityMediator = null!;
    [Wired] private readonly CityMapView cityMapView = null!;
    [Wired] private readonly CityGrid cityGrid = null!;
    [Wired] private readonly Node uiContainer = null!;
    [Wired] private readonly CityTapholdSlider slider = null!;
    [Wired] private readonly Template streetsTemplate = null!;

    [Inject] private readonly ICityActionStateModelSetter actionState = null!;
    [Inject] private readonly ICityMapCameraController camera = null!;

    private IInputController? input;
    /// <summary>
    /// `isListening` is false while the game is in, or changing to, a state outside the city.
    /// `isPressed` is true from an accepted press until the finger is lifted.
    /// </summary>
    private bool isListening = true, isPressed;

    /// <summary>Null until the city's scenes have loaded.</summary>
    public ICityMapInteraction? CurrentInteraction { get; private set; }

    /// <summary>Restricts what can be selected until the mode changes.</summary>
    public void SetSelectionRestrictions(CityMapUserInteractionConstraints constraints) =>
        CurrentInteraction?.SetSelectionRestrictions(constraints);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Calls `Destroy` and not `Exit`, because the objects of the scene must no longer be used.
        CurrentInteraction?.Destroy();
        CurrentInteraction = null;
        // `input` is still null if `Initialize` has not run.
        input?.OnJustPressed -= OnJustPressed;
        input?.OnHeld -= OnHeld;
        input?.OnPanning -= OnPanning;
        input?.OnJustReleased -= OnJustReleased;
    }

    [Inject]
    private void Initialize(
        IInputController inputController, CityChangeModeSignal changeMode, CityChangeModeSignalExpansion changeToExpansionMode,
        ChangeToCastSpellModeSignal changeToSpellMode, CityChangeModeSignalVisit changeToVisitMode,
        CancelCityModeSignal cancelMode, CityScenesLoadingFinishedSignal scenesLoaded, GameStateWillChangeSignal willChange,
        GameStateUnloadingSignal unloading)
    {
        Subscribe(changeMode, OnChangeMode);
        Subscribe(changeToExpansionMode, OnChangeMode);
        // The spell mode needs only one argument, so `default` fills the second.
        Subscribe(changeToSpellMode, spell => OnChangeMode(CityActionState.SPELL, spell, default));
        Subscribe(changeToVisitMode, () => OnChangeMode(CityActionState.VISITING, null, null));
        // The interaction decides what going back means. In the base class, it is a change to the
        // default mode.
        Subscribe(cancelMode, () => CurrentInteraction?.Cancel());
        Subscribe(scenesLoaded, isFirstLoading =>
        {
            // Gives the city its map view back if another screen failed to open. Otherwise, `OnGameStateUnload` has done so.
            if (!isFirstLoading)
                ownCityMapMediator.SetCityMapView(cityMapView);
            RegisterInteractions();
        });
        Subscribe(willChange, OnGameStateWillChange);
        Subscribe(unloading, OnGameStateUnload);
        ownCityMapMediator.SetCityMapView(cityMapView);
        input = inputController;
        input.OnJustPressed += OnJustPressed;
        input.OnHeld += OnHeld;
        input.OnPanning += OnPanning;
        input.OnJustReleased += OnJustReleased;
    }

    private void RegisterInteractions()
    {
        // The scenes can finish loading more than once. Later calls must neither replace the
        // interactions nor force the hidden mode again.
        if (interactionsMap.Count > 0)
            return;
        Register<CityMapInteractionDefault>(CityActionState.DEFAULT);
        Register<CityMapInteractionPlaceStreet>(CityActionState.PLACE_STREET).SetStreetsTemplate(streetsTemplate);
        Register<CityMapInteractionPlaceStreetFromInventory>(CityActionState.PLACE_STREET_FROM_INVENTORY)
            .SetStreetsTemplate(streetsTemplate);
        Register<CityMapInteractionSellMode>(CityActionState.SELL_ENTITY);
        Register<CityMapInteractionMove>(CityActionState.MOVE_ENTITY);
        Register<CityMapInteractionCreateEntity>(CityActionState.CREATE_ENTITY);
        Register<CityMapInteractionPlaceItem>(CityActionState.PLACE_ITEM);
        Register<CityMapInteractionUpgradeAndMove>(CityActionState.UPGRADE_AND_MOVE);
        Register<CityMapInteractionAutoCollect>(CityActionState.AUTO_COLLECT);
        Register<CityMapInteractionExpansion>(CityActionState.EXPANSION);
        Register<CityMapInteractionCastSpell>(CityActionState.SPELL);
        Register<CityMapInteractionVisit>(CityActionState.VISITING);
        Register<CityMapHiddenInteraction>(CityActionState.HIDDEN);
        // Has to follow the registrations, because the switch looks the mode up in the map. From
        // here on, `CurrentInteraction` is set.
        SwitchCityActionState(CityActionState.HIDDEN, null, null);
    }

    private T Register<T>(CityActionState state) where T : class, ICityMapInteraction
    {
        var interaction = Container.Resolve<T>();
        // The views must be there before the first `Enter`, which may already use the camera, the
        // grid or the map view.
        interaction.SetCityViews(cityMapView, cityGrid, uiContainer, slider);
        interactionsMap[state] = interaction;
        return interaction;
    }

    private void OnChangeMode<T1, T2>(CityActionState<T1, T2> state, T1 first, T2 second)
    {
        if (isListening)
            SwitchCityActionState(state, first, second);
    }

    // Updates the model and the buildings before `Enter`, so that both are already in the new mode when the interaction starts.
    private void SwitchCityActionState<T1, T2>(CityActionState<T1, T2> state, T1 first, T2 second)
    {
        // Fails if the mode is not registered, and also if its interaction takes arguments of
        // other types. The current mode then stays active.
        if (interactionsMap.GetValueOrDefault(state) is not AbstractCityMapInteraction<T1, T2> next)
        {
            ErrorTracking.Log($"No interaction for city action state {state}");
            return;
        }

        ErrorTracking.Log($"Switching to city action state {state}");
        // The old mode must undo its changes first. Otherwise, its `Exit` could overwrite what the
        // new mode sets up, such as `Camera.IsInputAllowed`.
        CurrentInteraction?.Exit();
        CurrentInteraction = next;
        actionState.UpdateState(state);
        cityMapView.UpdateBehaviors(state);
        // The interaction may still hold restrictions from its last use. Callers must therefore
        // set new ones after the switch, not before.
        next.SetSelectionRestrictions(CityMapUserInteractionConstraints.Default);
        next.Enter(first, second);
    }

    private void OnGameStateWillChange(GameStateId next)
    {
        isListening = next.IsCityBased();
        // Switches directly, so this works even if `isListening` has just become false.
        if (next == GameStateId.Download)
            SwitchCityActionState(CityActionState.DEFAULT, null, null);
    }

    private void OnGameStateUnload(GameStateId unloaded, GameStateId next)
    {
        if (unloaded.IsCityBased())
        {
            // Takes the view from both cities before one of them gets it below. In the opposite
            // order, the dummy would replace the real view when the player goes from one city to
            // the other.
            ownCityMapMediator.SetCityMapView(DummyCityMapView.SINGLE_INSTANCE);
            visitedCityMediator.SetCityMapView(DummyCityMapView.SINGLE_INSTANCE);
            // Bypasses `OnChangeMode`, which would ignore the request if `isListening` is already
            // false.
            SwitchCityActionState(CityActionState.HIDDEN, null, null);
        }

        if (next == GameStateId.City)
            ownCityMapMediator.SetCityMapView(cityMapView);
        else if (next == GameStateId.Visiting)
            visitedCityMediator.SetCityMapView(cityMapView);
    }

    private void OnJustPressed(Vector2 position, bool isOverUI)
    {
        // Decides for the whole gesture. A finger that goes down on a button and then slides onto
        // the map does nothing.
        isPressed = isListening && !isOverUI;
        if (!isPressed)
            return;

        // A click on a bubble removes the bubble. A second click must not hit the building behind the bubble.
        var bubble = cityMapView.GetBubbleAt(position)?.CityEntity;
        var building = EntityAt(position);
        if (bubble is not null && bubble != building)
            Stage.Get<EventSystem>().IgnoreRepeatedClicks();
        // The bubble comes first, because it may cover a building other than its own.
        CurrentInteraction?.HandleJustPressed(bubble ?? building, position);
    }

    private void OnHeld(Vector2 position, float timeHeld, bool isOverUI)
    {
        // Bubbles do not count here, unlike for panning and releasing.
        if (isPressed && !isOverUI)
            CurrentInteraction?.HandleHeld(EntityAt(position), position, timeHeld);
    }

    private void OnPanning(Vector2 lastPosition, Vector2 position, Vector2 delta, bool isOverUI)
    {
        if (!isPressed || isOverUI)
            return;
        // One step is enough while a drag may move the camera. Otherwise, 20 pixels give (int)2.5
        // + 1 = 3 steps of about 6.7 pixels. The added 1 keeps each step shorter than
        // `LongestStep`, and gives one step for a distance of 0.
        var steps = camera.IsInputAllowed ? 1 : (int)(Vector2.Distance(lastPosition, position) / LongestStep) + 1;
        for (var step = 1; step <= steps; step++)
        {
            // Each step starts where the previous one ended. For 3 steps, the starts are at 0, 1/3
            // and 2/3 of the way, and the last end is exactly `position`.
            var from = Vector2.Lerp(lastPosition, position, (step - 1f) / steps);
            var to = Vector2.Lerp(lastPosition, position, (float)step / steps);
            // Reads `CurrentInteraction` anew in each step, since a step may switch the mode.
            CurrentInteraction?.HandlePanning(EntityOfBubbleOrAt(to), from, to);
        }
    }

    private void OnJustReleased(Vector2 position, bool isOverUI)
    {
        if (!isPressed)
            return;
        // Reset before the handlers run, so the gesture is over even if they switch the mode.
        isPressed = false;
        // The interaction has seen the press, so it must be able to clean up, but this release
        // must not count as a tap.
        if (isOverUI || !isListening)
            CurrentInteraction?.HandleInterrupted();
        else
            CurrentInteraction?.HandleJustReleased(EntityOfBubbleOrAt(position));
    }

    private ICityEntity? EntityOfBubbleOrAt(Vector2 position) =>
        cityMapView.GetBubbleAt(position)?.CityEntity ?? EntityAt(position);

    private ICityEntity? EntityAt(Vector2 position)
    {
        // Only the visiting mode looks in the visited city. All other modes use the player's own.
        var onCell = CurrentInteraction is CityMapInteractionVisit
            ? visitedCityMediator.GetEntityAtMousePosition(position)
            : ownCityMapMediator.GetEntityAtMousePosition(position);
        // The interaction decides, based on the entity on the cell, whether the picture matters.
        // If no building's picture is hit, the entity on the cell is used.
        return (CurrentInteraction?.PicksByPicture(onCell) == true ? cityMapView.GetBuildingAt(position) : null) ?? onCell;
    }
}
