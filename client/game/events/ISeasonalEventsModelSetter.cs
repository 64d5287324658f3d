namespace Tessary.Client.Game.Events;

public interface ISeasonalEventsModelSetter
{
    void SetSeasonalEvents(List<ISeasonalEvent> events);
}
