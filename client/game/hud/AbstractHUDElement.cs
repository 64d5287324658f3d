/*
 * Connects a HUD element to the state of the game. Injection stores three state providers and
 * subscribes the virtual On... handlers to signals. The handlers are empty here, and subclasses
 * override those they need, often to call ShowHudDependingOnState, which asks ShouldShowHud and
 * then calls Show or Hide. GameState, CityMode and IsWindowOpen work only after injection, because
 * their providers are null until then.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Hud;

/// <summary>A part of the HUD that can appear and disappear, for example when a window opens.</summary>
public abstract class AbstractHUDElement : SceneObjectWithSignalSubscriber
{
    private IGameStateModelDataProvider gameStateModel = null!;
    private ICityActionStateDataProvider cityActionState = null!;
    private IDialogModelDataProvider dialogs = null!;

    /// <summary>The sorting order of the element's canvas. Not used if the element has no canvas.</summary>
    public abstract int ZOrdering { get; }

    protected GameStateId GameState => gameStateModel.CurrentGameStateId;

    /// <summary>
    /// Can be null. Comparing it with a mode then gives false, so IsCityAtRest is false as well.
    /// </summary>
    protected CityActionState? CityMode => cityActionState.CurrentState;

    protected bool IsWindowOpen => dialogs.HasOpenDialogs;

    /// <summary>Whether the player is in their own city, and not editing it or casting a spell.</summary>
    protected bool IsCityAtRest =>
        GameState == GameStateId.City && (CityMode == CityActionState.DEFAULT || CityMode == CityActionState.AUTO_COLLECT);

    public virtual void Show() => Node.SetActive(true);

    public virtual void Hide() => Node.SetActive(false);

    /// <summary>
    /// Does not look at open windows. A subclass that must stay hidden behind them checks
    /// IsWindowOpen first, as AbstractCityButtonsMediator does.
    /// </summary>
    public void ShowHudDependingOnState()
    {
        if (ShouldShowHud())
            Show();
        else
            Hide();
    }

    protected virtual bool ShouldShowHud() => true;

    /// <summary>
    /// Passes the current state to the handler once, because an element created after the last
    /// state change has received no signal for it.
    /// </summary>
    protected override void OnStart() => OnGameStateChanged(GameState);

    protected virtual void OnGameStateChanged(GameStateId gameStateId)
    {
    }

    protected virtual void OnGameStateUnloaded(GameStateId unloadedGameStateId, GameStateId newGameStateId)
    {
    }

    protected virtual void OnCityModeChanged(CityActionState cityActionState)
    {
    }

    protected virtual void OnWindowOpened(OpenedDialogData openedDialogData)
    {
    }

    protected virtual void OnAllWindowsClosed()
    {
    }

    [Inject]
    private void Initialize(
        IGameStateModelDataProvider gameStates,
        ICityActionStateDataProvider cityModes,
        IDialogModelDataProvider windows,
        GameStateChangedSignal stateChanged,
        GameStateUnloadingSignal stateUnloading,
        CityModeUpdatedSignal modeUpdated,
        AllDialogClosedSignal allClosed,
        DialogOpenedSignal opened)
    {
        // The providers are stored before the subscriptions, so that a handler finds them set
        // whenever it runs.
        gameStateModel = gameStates;
        cityActionState = cityModes;
        dialogs = windows;
        Subscribe(stateChanged, OnGameStateChanged);
        Subscribe(stateUnloading, OnGameStateUnloaded);
        Subscribe(modeUpdated, OnCityModeChanged);
        Subscribe(allClosed, OnAllWindowsClosed);
        Subscribe(opened, OnWindowOpened);
        // Reads ZOrdering only here, so a value that changes later would not reach the canvas.
        Node.Get<Canvas>()?.SortingOrder = ZOrdering;
    }
}
