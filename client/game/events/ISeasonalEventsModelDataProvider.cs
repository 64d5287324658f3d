namespace Tessary.Client.Game.Events;

public interface ISeasonalEventsModelDataProvider
{
    ISeasonalEvent? GetActiveSeasonalEventByType(string type);

    IReadOnlyList<ISeasonalEvent> GetSeasonalEvents();
}
