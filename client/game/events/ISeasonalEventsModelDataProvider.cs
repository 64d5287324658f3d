using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events;

public interface ISeasonalEventsModelDataProvider
{
    ISeasonalEvent? GetActiveSeasonalEventByType(string type);

    IReadOnlyList<ISeasonalEvent> GetSeasonalEvents();

    bool IsSeasonalEventQuest(IQuest quest);
}
