/*
 * Runs one routine for as long as the servers are busy: count down, ask, and start again. SetupUI
 * starts WaitForServers, which waits for CountDown before each check. The field secondsLeft
 * connects the retry button with the countdown, since a click only sets it to zero. When the loop
 * ends, the player either goes on from the same screen or is sent through a new login.
 */
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Frame.Web;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Core.Accounts.Maintenance;

/// <summary>
/// Appears while the servers are being updated. Asks them every 30 seconds whether the update is over, and then lets the player
/// continue.
/// </summary>
public sealed class ServerUpdatePopupContentMediator : AbstractContent
{
    private const int COUNTDOWN_TIME = 30, COUNTDOWN_INTERVAL = 1, CheckTimeout = 15;
    private const string UPDATE_CHECK_ENDPOINT = "/update-in-progress";

    [Wired] private readonly Text timerText = null!;
    [Wired] private readonly ButtonComponent retryButton = null!;

    private IMarketModelDataProvider markets = null!;
    private IGameStateModelDataProvider gameState = null!;
    private RelogCommand relog = null!;
    private CloseAllDialogsCommand closeAllDialogs = null!;
    private int secondsLeft;

    protected override void SetupUI()
    {
        retryButton.AddOnClickListener(() => secondsLeft = 0);
        StartRoutine(WaitForServers());
    }

    private static WebRequestOperation Ask(IServer server) =>
        new HttpRequestMessage(HttpMethod.Get, server.Url + UPDATE_CHECK_ENDPOINT).SendWithTimeout(CheckTimeout);

    private IEnumerator WaitForServers()
    {
        WebRequestOperation check;
        do
        {
            // The countdown comes before the first check too, so the popup stays for 30 seconds
            // unless the player clicks.
            yield return CountDown();
            yield return check = Ask(markets.GetSelectedMarket());
            // The world is asked only if the market is ready. Its answer then replaces the
            // market's, so both must be ready for the loop to end with OK. A "not found" from
            // either one also ends the loop, but always leads to a new login.
            if (check.StatusCode == BackendStatusCodes.OK_CODE && markets.GetCurrentWorld() is { } world)
                yield return check = Ask(world);
        }
        while (check.StatusCode is not (BackendStatusCodes.OK_CODE or BackendStatusCodes.NOT_FOUND));

        // While logging in or choosing a race, the player can simply try again. Everywhere else, the client has to log in again.
        var isOnScreen =
            !markets.IsLoggedIntoWorld() && gameState.CurrentGameStateId is GameStateId.Login or GameStateId.RaceSelection;
        if (isOnScreen && check.StatusCode == BackendStatusCodes.OK_CODE)
            closeAllDialogs.Execute();
        else
            relog.Execute();
    }

    private IEnumerator CountDown()
    {
        retryButton.ActivateButton();
        // A click at 20 sets the field to 0. The inner loop stops at the next frame, the decrement
        // makes it -1, and the outer loop ends as well.
        for (secondsLeft = COUNTDOWN_TIME; secondsLeft > 0; secondsLeft--)
        {
            ShowSeconds(secondsLeft);
            // Measures real time and yields every frame, so that a click takes effect at once and
            // not only after the full second.
            for (var due = Time.Real + COUNTDOWN_INTERVAL; Time.Real < due && secondsLeft > 0;)
                yield return null;
        }

        ShowSeconds(0);
        // Stays inactive during the check, until the next countdown activates it again.
        retryButton.DeactivateButton();
    }

    private void ShowSeconds(int seconds) => timerText.Text = this._("You can wait for %d seconds or retry now.", seconds);

    [Inject]
    private void Initialize(
        IMarketModelDataProvider marketModel,
        IGameStateModelDataProvider state,
        RelogCommand relogCommand,
        CloseAllDialogsCommand closeAll) =>
        (markets, gameState, relog, closeAllDialogs) = (marketModel, state, relogCommand, closeAll);
}
