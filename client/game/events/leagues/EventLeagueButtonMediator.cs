/*
 * Shows or hides a button according to whether the league window has the data it needs.
 * UpdateButton runs at the start and again on each EventLeagueUpdatedSignal, and relies on
 * CanOpenWindow, which reports the first thing that is missing. A click requests fresh progress
 * and opens the window at once, without waiting for the answer.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Events.Leagues;

/// <summary>Shows the name of the player's league. A click opens a window with all leagues.</summary>
public sealed class EventLeagueButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text leagueText = null!;
    [Wired] private readonly Button button = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IEventLeagueDataProvider leagues = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IEventLeagueConfigDataProvider configs = null!;
    [Inject] private readonly GetEventLeagueUpdateCommand getUpdate = null!;

    protected override void OnStart()
    {
        button.Clicked += OnEventLeagueButtonPressed;
        UpdateButton();
    }

    [Inject]
    private void Listen(EventLeagueUpdatedSignal updated) => Subscribe(updated, UpdateButton);

    private void UpdateButton()
    {
        var canOpen = CanOpenWindow();
        button.Node.SetActive(canOpen);
        // The button can be visible with an empty text: GetCurrentEventLeague returns null if the
        // numbers of leagues and minimum points differ.
        if (canOpen)
            leagueText.Text = leagues.GetCurrentEventLeague()?.Name ?? "";
    }

    private bool CanOpenWindow()
    {
        // Comes first because the config lookup below reports an error of its own when there is no
        // active event.
        if (!currencyEvent.IsEventActive())
        {
            ErrorTracking.RecordException("NoEventRunning", "League window cannot be opened without a running event");
            return false;
        }

        if (configs.GetCurrentEventLeagueConfigs().Count == 0)
        {
            ErrorTracking.RecordException("EventLeagueDataMissing", "No event league data found to build window with");
            return false;
        }

        if (leagues.GetMinimumPointsForEventLeagues().Count > 0)
            return true;
        ErrorTracking.RecordException("EventLeagueMissingMinPoints", "No minimum points available");
        return false;
    }

    private void OnEventLeagueButtonPressed()
    {
        // The answer comes later and fires EventLeagueUpdatedSignal, which refreshes both this
        // button and the window.
        getUpdate.Execute();
        openDialog.Execute(DialogConstants.EventLeaguesWindow);
    }
}
