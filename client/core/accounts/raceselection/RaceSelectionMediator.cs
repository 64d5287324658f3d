/*
 * Lets the player page between the two races, pick one, or go back. Initialize subscribes to the
 * signals and builds foundCity, which picks the command that fits the player's login; OnStart
 * wires the buttons. Picking and going back both pass through Begin, which disarms the screen, so
 * only one of them can be under way. A failed login or a newly selected market arms the screen
 * again.
 */
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Accounts.Screen;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Core.Phones.Apple;
using Tessary.Client.Core.Phones.Facebook;
using Tessary.Client.Core.Phones.Social;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Core.Accounts.RaceSelection;

/// <summary>The screen where a new player chooses a race.</summary>
public sealed class RaceSelectionMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// Page indexes in scrollSnap. Elves are page 0, so the left arrow leads to them and the right
    /// arrow leads to page 1.
    /// </summary>
    private const int PAGE_ELVES = 0, PAGE_HUMANS = 1;

    [Wired] private readonly ButtonComponent buttonSelectHumans = null!, buttonSelectElves = null!;
    [Wired] private readonly Button backButton = null!, leftButton = null!, rightButton = null!;
    [Wired] private readonly PageView scrollSnap = null!;
    [Wired] private readonly MarketChooser marketChooser = null!;

    [Inject] private readonly IAccountModelDataProvider account = null!;
    [Inject] private readonly IAccountModelSetter accountSetter = null!;
    [Inject] private readonly IMarketModelDataProvider markets = null!;
    [Inject] private readonly ISingleSignOnDataProvider signOn = null!;
    [Inject] private readonly TrackStartupStepCommand trackStep = null!;
    [Inject] private readonly ManualLogoutCommand manualLogout = null!;

    private Action<Race> foundCity = null!;
    /// <summary>
    /// True while the screen accepts a choice. Change it through SetArmed, which keeps the two race
    /// buttons in step with it.
    /// </summary>
    private bool isArmed;

    protected override void OnStart()
    {
        buttonSelectHumans.AddOnClickListener(() => SelectRace(Race.Humans));
        buttonSelectElves.AddOnClickListener(() => SelectRace(Race.Elves));
        backButton.Clicked += GoBack;
        leftButton.Clicked += () => scrollSnap.GoToPage(PAGE_ELVES);
        rightButton.Clicked += () => scrollSnap.GoToPage(PAGE_HUMANS);
        scrollSnap.MoveStarted += UpdateVisibility;
        scrollSnap.MoveEnded += UpdateVisibility;
        SetArmed(true);
        UpdateVisibility();

        // A player who is logged into a world has already chosen a market.
        marketChooser.Node.SetActive(!markets.IsLoggedIntoWorld());
    }

    protected override void OnUpdate()
    {
        var input = Stage.Get<InputState>();
        // Left wins if both keys were pressed in the same update. With neither, arrow is null, and
        // the Click below relies on the check being false for it.
        var arrow = input.WasPressed(Key.Left) ? leftButton : input.WasPressed(Key.Right) ? rightButton : null;
        if (UIRaycastCheckHelper.IsButtonInteractableAndOnTop(arrow))
            arrow!.Click();
    }

    [Inject]
    private void Initialize(
        DoRaceSelectionCommand doRaceSelection,
        DoPlayNowCommand doPlayNow,
        RegisterWithFacebookCommand registerWithFacebook,
        RegisterWithAppleCommand registerWithApple,
        FacebookErrorPopup facebookError,
        BackButtonPressedWithoutOpenDialogsSignal backPressed,
        LoginFailedSignal loginFailed,
        PlayerMarketSelectedSignal marketSelected)
    {
        // The order of the tests matters. A Facebook player who is already in a world only sends
        // the race; the same player outside a world registers with Facebook. Whoever matches no
        // test starts through DoPlayNowCommand.
        foundCity = race =>
        {
            if (markets.IsLoggedIntoWorld())
                doRaceSelection.Execute(race);
            else if (account.IsAuthenticatedWithFacebook())
                registerWithFacebook.Execute(error => facebookError.Open("FacebookLoginErrorOnRaceSelection", error), race);
            else if (account.IsAuthenticatedWithApple())
                registerWithApple.Execute(race);
            else
                doPlayNow.Execute(race);
        };
        Subscribe(backPressed, () =>
        {
            if (marketChooser.IsOpen)
                marketChooser.SetOpen(false);
            else
                GoBack();
        });
        // Begin disarmed the screen when the race was picked. Without this, a failed login would
        // leave both race buttons and the way back dead.
        Subscribe(loginFailed, () => SetArmed(true));

        // Choosing another market cancels a login that has begun, so the player must choose a race again.
        Subscribe(marketSelected, _ => SetArmed(true));
        trackStep.Execute(StartupTrackingStep.OpenedRaceSelectionScreen);
    }

    private void SetArmed(bool armed)
    {
        isArmed = armed;
        buttonSelectHumans.SetButtonActive(armed);
        buttonSelectElves.SetButtonActive(armed);
    }

    private void UpdateVisibility()
    {
        // While the view is moving, -1 matches neither page, so both arrows and both race buttons
        // are hidden until MoveEnded calls this again.
        var page = scrollSnap.IsMoving ? -1 : scrollSnap.CurrentPage;
        leftButton.Node.SetActive(page == PAGE_HUMANS);
        buttonSelectHumans.Node.SetActive(page == PAGE_HUMANS);
        rightButton.Node.SetActive(page == PAGE_ELVES);
        buttonSelectElves.Node.SetActive(page == PAGE_ELVES);
    }

    /// <summary>
    /// Claims the screen for one action and tracks it. On a quick double tap, the first call
    /// disarms and returns true; the second finds isArmed false, returns false and tracks nothing.
    /// </summary>
    private bool Begin(StartupTrackingStep action)
    {
        if (!isArmed)
            return false;
        SetArmed(false);
        trackStep.Execute(action);
        return true;
    }

    private void SelectRace(Race race)
    {
        if (Begin(StartupTrackingStep.ClickSelectRace))
            foundCity(race);
    }

    /// <summary>
    /// Reached from the back button and from the device's back signal. SetArmed does not switch
    /// backButton off, so the check in Begin is what ignores it while a choice is being processed.
    /// </summary>
    private void GoBack()
    {
        if (!Begin(StartupTrackingStep.ClickRaceSelectionBackButton))
            return;
        // Read before the logout, so that the answer describes the player who is leaving. The name
        // is cleared only afterwards, and stays for a player who logged in with a name and
        // password.
        var forgetsName = account.IsAuthenticatedWithFacebook() || signOn.IsLoggedInViaSSO() || account.IsGuest();
        manualLogout.Execute();
        if (forgetsName)
            accountSetter.SetAccountName("");
    }
}
