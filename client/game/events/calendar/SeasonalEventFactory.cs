/*
 * Turns the server's event records into SeasonalEvent objects and passes their extra data through
 * the property converter. It also folds the four board variants into one event type.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Calendar;

public interface ISeasonalEventFactory
{
    ISeasonalEvent CreateSeasonalEvent(AbstractSeasonalEventVO vo);

    /// <summary>Returns an empty list if the argument is null.</summary>
    List<ISeasonalEvent> CreateSeasonalEvents(IEnumerable<AbstractSeasonalEventVO>? vos);
}

public sealed class SeasonalEventFactory(ISeasonalEventPropertyConverter converter) : ISeasonalEventFactory
{
    public ISeasonalEvent CreateSeasonalEvent(AbstractSeasonalEventVO vo)
    {
        // Any other subclass of the abstract record makes this cast throw.
        var record = (SeasonalEventVO)vo;
        // "mergeEvent" becomes type "currencyEvent" with MERGE, while "tournament" gives DEFAULT
        // and keeps its own type. Code that looks for currency events thus finds the variants too.
        var board = record.type switch
        {
            SeasonalEventType.THEATER_EVENT => CurrencyEventType.THEATER,
            SeasonalEventType.SHUFFLE_EVENT => CurrencyEventType.SHUFFLE,
            SeasonalEventType.TILE_EVENT => CurrencyEventType.TILE,
            SeasonalEventType.MERGE_EVENT => CurrencyEventType.MERGE,
            _ => CurrencyEventType.DEFAULT,
        };
        // Null properties count as an empty list, and OfType drops the nulls that the converter
        // returns for unknown data.
        return new SeasonalEvent(
            record.remainingTime, [.. (record.properties ?? []).Select(converter.Convert).OfType<ISeasonalEventProperty>()])
        {
            EventId = record.eventId,
            Type = board == CurrencyEventType.DEFAULT ? record.type : SeasonalEventType.CURRENCY_EVENT,
            CurrencyEventType = board,
            SubType = record.subType,
            State = record.state,
            Name = record.name,
        };
    }

    public List<ISeasonalEvent> CreateSeasonalEvents(IEnumerable<AbstractSeasonalEventVO>? vos) =>
        [.. (vos ?? []).Select(CreateSeasonalEvent)];
}
