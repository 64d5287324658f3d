using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueManipulator
{
    /// <summary>
    /// Stores the player's points and the minimum points of each league. If there are no minimum points, reports an error and
    /// stores nothing.
    /// </summary>
    void SetProgress(EventLeagueProgressVO? progress);
}

public sealed class EventLeagueManipulator(IEventLeagueSetter model, EventLeagueUpdatedSignal.Trigger updated)
    : IEventLeagueManipulator
{
    public void SetProgress(EventLeagueProgressVO? progress)
    {
        if (progress?.minimumPoints is not { } minimumPoints)
        {
            ErrorTracking.RecordException("LeagueProgressInvalid", "minPoints was null");
            return;
        }

        model.CurrentPoints = progress.currentPoints;
        model.SetMinimumPoints([.. minimumPoints.OrderDescending()]);
        updated.Fire();
    }
}
