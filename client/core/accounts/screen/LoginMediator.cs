/*
 * Drives the login screen as a stack of states, where each state decides which areas are visible.
 * Initialize stores the services, subscribes to the signals and pushes the first state; OnStart
 * relies on this when it wires the buttons and resumes a saved login. SetState pushes a state and
 * GoBack pops one, and both redraw through ShowState. The buttons hand their work to LoginActions,
 * and the results come back as signals: a market login fills the world list and may enter a world
 * at once.
 */
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>The login screen. Switches between its areas and handles its buttons.</summary>
public sealed class LoginMediator : SceneObjectWithSignalSubscriber
{
    private const string FORGOT_PASSWORD_ENDPOINT = "/?no_redirect=1#/glps/forgotpassword?show_forgot_password=true";
    private const float DISABLE_BUTTON_TIME = 2;

    /// <summary>
    /// The visited states, with the visible one on top. GoBack pops it to return to the one before.
    /// </summary>
    private readonly Stack<LoginState> lastStates = [];

    [Wired]
    private readonly Node areaStartButtons = null!, areaLogin = null!, areaRegister = null!, areaBackbutton = null!,
        marketSelectionClosedPanel = null!, marketSelectionOpenPanel = null!;

    [Wired] private readonly WorldListView worldSelection = null!;

    [Wired]
    private readonly Button openMarketSelectionButton = null!, selectMarketButton = null!, buttonChoseAccount = null!,
        buttonGotoRegister = null!, buttonRegister = null!, forgotPassword = null!, facebookRegisterButton = null!,
        facebookLoginButton = null!, appleButtonBig = null!, appleButtonSmall = null!;

    [Wired]
    private readonly ButtonComponent buttonChosePlayNow = null!, buttonBack = null!, buttonLogin = null!,
        selectWorldButton = null!;

    [Wired] private readonly InputField textLoginUserName = null!, textLoginPassword = null!;

    [Inject] private readonly PlayerClickedRegisterButtonSignal.Trigger registerClicked = null!;

    private LoginActions actions = null!;
    private IAccountModelDataProvider account = null!;
    private IAccountController accountController = null!;
    private IMarketModelDataProvider markets = null!;
    private TrackStartupStepCommand trackStep = null!;
    /// <summary>
    /// backLogsOut is true after a saved login was resumed in OnStart, and lasts until the next
    /// GoBack; it also turns the back button's label into "Logout". isUpdateDemanded limits the
    /// update popup to one per screen.
    /// </summary>
    private bool backLogsOut, isUpdateDemanded;

    /// <summary>
    /// An empty stack counts as START, so popping the last state leads to the start buttons.
    /// </summary>
    public LoginState State => lastStates.TryPeek(out var state) ? state : LoginState.START;

    protected override void OnStart()
    {
        WireButtons();
        // Resumes a login to a market that is already in place when the screen opens, for example
        // after leaving a world. The state tested here is the one that Initialize pushed.
        if (State == LoginState.LOGIN && markets.GetCurrentMarket() is { } market && !markets.IsLoggedIntoWorld()
            && account.IsAllLoginDataSaved())
        {
            // Set before ShowAccount runs below, because UpdateTexts reads it for the back
            // button's label.
            backLogsOut = true;
            OnLoggedIntoMarket(market);

            // After a registration, the client knows only the assigned world. Another login loads the full list of worlds.
            if (market.AvailableWorlds.Count == 1)
                accountController.MasterLogin(account.GetAccountName(), account.GetPassword(), continuePlaying: false);
        }

        ShowAccount();
        // The connection may have been made before this screen subscribed to its signal, so the
        // current one is checked by hand.
        if (markets.GetMarketConnectionInfo() is { } info)
            OnConnectedToMarket(info);
    }

    [Inject]
    private void Initialize(
        LoginActions loginActions,
        IAccountModelDataProvider accountModel,
        IAccountController controller,
        IMarketModelDataProvider marketModel,
        IGameStateModelDataProvider gameState,
        TrackStartupStepCommand track,
        PlayerLoggedIntoMarketSignal loggedIntoMarket,
        AccountUserChangedSignal userChanged,
        LoginFailedSignal loginFailed,
        LocalizationUpdatedSignal localizationUpdated,
        ConnectedToMarketSignal connectedToMarket,
        BackButtonPressedWithoutOpenDialogsSignal backPressed,
        ShowExitGamePromptCommand showExitPrompt)
    {
        actions = loginActions;
        account = accountModel;
        accountController = controller;
        markets = marketModel;
        trackStep = track;
        Subscribe(loggedIntoMarket, OnLoggedIntoMarket);
        Subscribe(userChanged, _ => ShowAccount());
        Subscribe(loginFailed, UpdateTexts);
        Subscribe(localizationUpdated, UpdateTexts);
        Subscribe(connectedToMarket, OnConnectedToMarket);
        // The device's back button acts like the one on the screen while that is visible.
        // Otherwise it offers to leave the game.
        Subscribe(backPressed, () => (areaBackbutton.IsActiveInHierarchy ? (Action)GoBack : showExitPrompt.Execute)());
        trackStep.Execute(StartupTrackingStep.OpenedLoginScene);
        // The screen is still loading, so the current game state is that of the previous screen.
        SetState(ShowsSavedCredentials(gameState.CurrentGameStateId) ? LoginState.LOGIN : LoginState.START);
    }

    /// <summary>
    /// Decides whether the screen opens on the login form. Without authentication data the answer
    /// is false, whatever the previous screen was. Coming from the city, a named player who logged
    /// out by hand gets the form, while a guest gets the start buttons.
    /// </summary>
    private bool ShowsSavedCredentials(GameStateId cameFrom) => account.HasAuthenticationData() && cameFrom switch
    {
        GameStateId.Unknown => account.IsAllLoginDataSaved(),
        GameStateId.City => account.DidManuallyLogout() && !account.IsGuest(),
        _ => false,
    };

    private void WireButtons()
    {
        buttonChoseAccount.Clicked += () =>
        {
            trackStep.Execute(StartupTrackingStep.ClickGotoLogin);
            actions.WarnGuest(() => SetState(LoginState.LOGIN));
        };
        buttonGotoRegister.Clicked += () => SetState(LoginState.REGISTER);
        buttonRegister.Clicked += registerClicked.Fire;
        // Runs after the signal above has fired. The signal therefore goes out even if a guest
        // then cancels the warning in StartNewPlayer.
        buttonRegister.Clicked += actions.StartNewPlayer;
        openMarketSelectionButton.Clicked += () => SetState(LoginState.MARKET_SELECTION);
        selectMarketButton.Clicked += GoBack;
        buttonBack.AddOnClickListener(GoBack);
        forgotPassword.Clicked += () =>
            Stage.Get<HostDevice>().OpenAddress(markets.GetSelectedMarket().ServerBaseUrl + FORGOT_PASSWORD_ENDPOINT);
        WireWithPause(buttonChosePlayNow, actions.PlayNow);
        WireWithPause(buttonLogin, () => actions.LogInWithPassword(textLoginUserName.Text, textLoginPassword.Text));
        WireWithPause(selectWorldButton, worldSelection.EnterChosenWorld);
        WireIfAvailable(actions.HasFacebook, actions.LogInWithFacebook, facebookLoginButton, facebookRegisterButton);
        WireIfAvailable(actions.HasApple, actions.LogInWithApple, appleButtonBig, appleButtonSmall);
    }

    /// <summary>
    /// The buttons of an unavailable provider are hidden, not left unwired. Availability is read
    /// once, while the screen starts.
    /// </summary>
    private static void WireIfAvailable(bool isAvailable, Action action, params Button[] buttons)
    {
        foreach (var button in buttons)
        {
            button.Node.SetActive(isAvailable);
            button.Clicked += action;
        }
    }

    /// <summary>
    /// Turns the button off for DISABLE_BUTTON_TIME seconds after a click, so that a second tap
    /// cannot repeat a login that is under way. The button comes back after that time whether or
    /// not the action has finished.
    /// </summary>
    private void WireWithPause(ButtonComponent button, Action action)
    {
        button.AddOnClickListener(() => StartRoutine(Pause()));
        button.AddOnClickListener(action);

        IEnumerator Pause()
        {
            button.DeactivateButton();
            yield return new WaitForSeconds(DISABLE_BUTTON_TIME);
            button.ActivateButton();
        }
    }

    private void SetState(LoginState state)
    {
        // A state that is already on top is not pushed again, or GoBack would pop it and show the
        // same area. The count is tested as well because State reports START for an empty stack,
        // which would keep START from being pushed first.
        if (lastStates.Count == 0 || state != State)
            lastStates.Push(state);
        ShowState();
    }

    /// <summary>
    /// A state is a combination of view flags, so one state can show several areas, and a new state
    /// needs only the right flags.
    /// </summary>
    private void ShowState()
    {
        areaLogin.SetActive(State.HasFlag(LoginState.LOGIN_VIEW));
        areaRegister.SetActive(State.HasFlag(LoginState.REGISTER_VIEW));
        areaStartButtons.SetActive(State.HasFlag(LoginState.START_VIEW));
        marketSelectionClosedPanel.SetActive(State.HasFlag(LoginState.MARKET_SELECTION_CLOSED_VIEW));
        marketSelectionOpenPanel.SetActive(State.HasFlag(LoginState.MARKET_SELECTION_OPEN_VIEW));
        worldSelection.Node.SetActive(State.HasFlag(LoginState.WORLD_SELECTION_VIEW));
        areaBackbutton.SetActive(State.HasFlag(LoginState.BACK_BUTTON_VIEW));
        // Compares the whole state, not a flag. The tracking step is therefore sent whenever LOGIN
        // is shown, also when GoBack returns to it.
        if (State != LoginState.LOGIN)
            return;
        trackStep.Execute(StartupTrackingStep.OpenedLoginArea);
        if (textLoginUserName.Text == "")
            textLoginUserName.Select();
    }

    private void GoBack()
    {
        // Checked before the pop, since State names the previous screen afterwards.
        if (State == LoginState.LOGIN)
            trackStep.Execute(StartupTrackingStep.ClickLoginBackButton);
        lastStates.TryPop(out _);
        // State is now the state being returned to. From START then LOGIN, the pop leaves START
        // and logs out; with LOGIN alone the stack is empty, which also reads as START. From LOGIN
        // then WORLD_SELECTION, the pop leaves LOGIN, and the player is logged out only if a saved
        // login was resumed after a manual logout.
        if (State == LoginState.START || (backLogsOut && account.DidManuallyLogout()))
            actions.LogOutCompletely();
        // Reset after the test above and before UpdateTexts, so the label changes from "Logout"
        // back to "Back".
        backLogsOut = false;
        ShowState();
        UpdateTexts();
    }

    private void ShowAccount()
    {
        // Facebook and Apple accounts leave both fields empty, so their stored credentials are not
        // offered as a name and password to type.
        var hasPassword = !account.IsAuthenticatedWithFacebook() && !account.IsAuthenticatedWithApple();
        textLoginUserName.Text = hasPassword ? account.GetAccountName() : "";
        textLoginPassword.Text = hasPassword ? account.GetPassword() : "";
        UpdateTexts();
    }

    private void UpdateTexts()
    {
        buttonChosePlayNow.SetText(actions.CanContinue ? this._("Continue") : this._("MOBILE_29|New player"));
        buttonBack.SetText(backLogsOut ? this._("Logout") : this._("Back"));
    }

    /// <summary>
    /// Reacts to a market login, from the signal or from OnStart. Nothing happens if the market has
    /// no worlds or the player is already in one. A guest only gets the list filled. Other players
    /// enter the play-now world if there is one, and otherwise choose from the list.
    /// </summary>
    private void OnLoggedIntoMarket(CurrentMarket market)
    {
        if (market.AvailableWorlds.Count == 0 || markets.IsLoggedIntoWorld())
            return;
        worldSelection.Show(market);
        if (account.IsGuest())
            return;
        if (market.GetPlayNowWorld() is { } world)
            accountController.WorldLogin(world);
        else
            SetState(LoginState.WORLD_SELECTION);
    }

    /// <summary>
    /// Called for the existing connection and for each later signal, so the flag is set before the
    /// popup opens to keep a second one from appearing.
    /// </summary>
    private void OnConnectedToMarket(IMarketConnectionInfo info)
    {
        if (!info.ShouldForceUpdate || isUpdateDemanded)
            return;
        isUpdateDemanded = true;
        actions.DemandUpdate();
    }
}
