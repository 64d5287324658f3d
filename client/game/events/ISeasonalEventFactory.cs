using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events;

public interface ISeasonalEventFactory
{
    List<ISeasonalEvent> CreateSeasonalEvents(List<SeasonalEventVO>? events);
}
