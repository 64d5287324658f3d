/*
 * UpdateUIWithData passes the waypoint to the background, info and contributor views and gives
 * each chest a pay-in row. It also keeps the waypoint, so that OnWaypointsUpdated can compare it
 * with the provider's current one after each WaypointsUpdatedSignal. The end of the seasonal event
 * closes the window as well.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>
/// The window of a waypoint and its chests. The window closes when the waypoint is completed or gets new chests.
/// </summary>
public sealed class FellowshipAdventureWaypointContent : AbstractContent<IWaypoint>
{
    [Wired] private readonly WaypointInfoView infoView = null!;
    [Wired] private readonly WaypointBackgroundView backgroundView = null!;
    [Wired] private readonly PayInProgressMediator[] payInRows = [];
    [Wired] private readonly FellowshipAdventureWaypointContributorsView contributorsView = null!;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;

    private IWaypoint? waypoint;

    protected override void UpdateUIWithData(IWaypoint data)
    {
        waypoint = data;
        backgroundView.SetupBackground(data);
        infoView.Setup(data);
        contributorsView.Setup(data);
        foreach (var (index, row) in payInRows.Index())
        {
            // With two chests and three rows, the third row is hidden and not set up, as there is
            // no chest at its index.
            row.Node.SetActive(index < data.Chests.Count);
            if (index < data.Chests.Count)
                row.Setup(data.Chests[index].Id);
        }
    }

    [Inject]
    private void Listen(WaypointsUpdatedSignal updated, SeasonalEventFinishedSignal finished)
    {
        Subscribe(updated, OnWaypointsUpdated);
        this.CloseWithEvent(finished, SeasonalEventType.FELLOWSHIP_ADVENTURE);
    }

    private void OnWaypointsUpdated()
    {
        if (waypoint is null)
            return;
        if (adventure.GetWaypoint(waypoint.Id) is { } current)
        {
            // Only the change to COMPLETED closes the window, so one opened on a completed
            // waypoint stays open. Chest ids are compared in order, so a new order counts as new
            // chests.
            if ((current.State == WaypointState.COMPLETED && waypoint.State != WaypointState.COMPLETED)
                || !current.Chests.Select(chest => chest.Id).SequenceEqual(waypoint.Chests.Select(chest => chest.Id)))
                Close();
        }
        else if (adventure.IsEndlessMode)
        {
            // In endless mode the waypoint can be gone from the provider; the spend buttons are
            // deactivated before the window closes.
            Array.ForEach(payInRows, row => row.Lock());
            Close();
        }
    }
}
