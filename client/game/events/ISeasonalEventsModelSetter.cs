namespace Tessary.Client.Game.Events;

public interface ISeasonalEventsModelSetter
{
    /// <summary>Events that are not in the list stay.</summary>
    void SetSeasonalEvents(IReadOnlyList<ISeasonalEvent> events);

    void SetSeasonalEvent(ISeasonalEvent seasonalEvent);

    void RemoveSeasonalEvent(ISeasonalEvent seasonalEvent);

    /// <summary>The player has been, or is about to be, shown its start.</summary>
    void SetAnnounced(int eventId);
}
